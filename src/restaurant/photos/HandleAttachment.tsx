import { useState } from 'react';

import { useUploads } from '@/compose/useUploads';
import { viewer } from '@/core/session/viewer';
import { showDialog } from '@/platform/dialogs/dialogs';
import type { MediaFile, MediaSource } from '@/ui/media/mediaFile';
import { MediaSelection } from '@/ui/media/MediaSelection';
import { openPicker } from '@/ui/media/openPicker';
import { showOversizeAlert } from '@/ui/media/showOversizeAlert';

import { addMediaToRestaurant } from '../api';
import { useContribute } from '../contributions/contribute';
import { triggerRestaurantEvent } from '../restaurantEvents';
import type { RestaurantSocialDetails } from '../types';

interface Props {
  restaurant: RestaurantSocialDetails;
  isMediaSelectionModalVisible: boolean;
  /** On a choice as on a dismissal. */
  onClose: () => void;
}

/** Adds one photo or video to a restaurant's page. Who leaves the page calls it off. */
export function HandleAttachment({ restaurant, isMediaSelectionModalVisible, onClose }: Props) {
  const { id, name, merchant_id = null } = restaurant;
  const contribute = useContribute();
  const [files, setFiles] = useState<MediaFile[]>([]);
  const uploads = useUploads(files);

  const report = () => {
    const person = viewer();
    triggerRestaurantEvent('restaurant_photo_uploaded', {
      Restaurant_ID: id,
      // Another restaurant may be in view by now.
      Restaurant_name: name,
      Merchant_ID: merchant_id,
      Merchant_name: name,
      Uploader_ID: person?.id,
      Uploader_username: person?.profile?.username,
    });
  };

  const add = async (file: MediaFile): Promise<string | null> => {
    const media_type = file.type ?? 'image';
    try {
      const [media_url] = await uploads.send([file]);
      if (!(await addMediaToRestaurant(id, { media_url: media_url!, media_type }))) return null;
    } catch {
      return null;
    }
    report();
    return `${media_type === 'image' ? 'Photo' : 'Video'} uploaded successfully`;
  };

  const take = (picked: MediaFile[]) => {
    const file = picked.at(-1)!;
    if (file.isExceedingSize) return showOversizeAlert(() => undefined);
    setFiles([file]);
    void contribute(() => add(file));
  };

  const choose = (sourceType: MediaSource) => {
    onClose();
    openPicker({
      sourceType,
      config: { multiple: false, maxFiles: 1 },
      onMediaSelection: take,
      onError: (title, message) => showDialog({ title, message }),
    });
  };

  return (
    <MediaSelection
      isVisible={isMediaSelectionModalVisible}
      dismissModel={onClose}
      selectImageSelectionType={choose}
    />
  );
}

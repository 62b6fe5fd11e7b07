/*
 * Leads a photo or video from the choice of its source through the picker to the restaurant's
 * page. The picked file goes into useNewMedia, whose send is then run by contribute. Files still
 * waiting there are drawn with a way to retry, which runs the same send, and a way to give them
 * up.
 */
import { useNavigation } from '@react-navigation/native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { showDialog } from '@/platform/dialogs/dialogs';
import type { MediaFile, MediaSource } from '@/ui/media/mediaFile';
import { MediaSelection } from '@/ui/media/MediaSelection';
import { openPicker } from '@/ui/media/openPicker';
import { showOversizeAlert } from '@/ui/media/showOversizeAlert';

import { useContribute } from '../contributions/contribute';
import type { RestaurantSocialDetails } from '../types';
import { useNewMedia } from './useNewMedia';
import { WaitingMedia } from './WaitingMedia';

interface Props {
  restaurant: RestaurantSocialDetails;
  isMediaSelectionModalVisible: boolean;
  /** On a choice as on a dismissal. */
  onClose: () => void;
  /** Nothing is left to be sent. The next photos need a new one of these. */
  onDone: () => void;
}

/** Adds a photo or video to a restaurant's page, and shows what could not be sent. */
export function HandleAttachment({
  restaurant,
  isMediaSelectionModalVisible,
  onClose,
  onDone,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  const contribute = useContribute();
  const { waiting, add, send, giveUp } = useNewMedia(restaurant, onDone);

  const take = (picked: MediaFile[]) => {
    // The picker is told to return a single file, and has to call back with at least one.
    const file = picked.at(-1)!;
    // A file that is too large is never added, so it doesn't wait for a retry either.
    if (file.isExceedingSize) return showOversizeAlert(() => undefined);
    add(file);
    // send is handed over without a file, so add has to come first.
    void contribute(send);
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
    <>
      {waiting.length > 0 && (
        <WaitingMedia
          files={waiting}
          onRetry={() => {
            // The session may have ended while the file waited, so the gate is asked again.
            if (mayTakePart(navigation, 'page')) void contribute(send);
          }}
          onGiveUp={giveUp}
        />
      )}
      <MediaSelection
        isVisible={isMediaSelectionModalVisible}
        dismissModel={onClose}
        selectImageSelectionType={choose}
      />
    </>
  );
}

import { Dimensions, Platform } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { strings } from '@/core/tables/strings';
import { openCamera, openGallery } from '@/platform/mediaPicker/mediaPicker';
import { NO_CAMERA_PERMISSION, PickerError, type PickOptions } from '@/platform/mediaPicker/types';

import { MEDIA_SOURCE_TYPE, toMediaFile, type MediaFile, type MediaSource } from './mediaFile';

interface Request {
  sourceType: MediaSource;
  /** Over the defaults of both. */
  config?: PickOptions;
  onMediaSelection: (files: MediaFile[]) => void;
  onError?: (title: string, subtitle: string) => void;
}

/** iOS refuses to open the picker while the sheet that asked for it still slides out. */
const SHEET_GONE_MS = 500;

const getGalleryConfig = (config?: PickOptions): PickOptions => ({
  mediaType: 'any',
  multiple: true,
  compressImageMaxHeight: Dimensions.get('screen').height,
  ...config,
});

/** Opens the camera or the gallery. A cancelled pick calls nothing back. */
export function openPicker({ sourceType, config, onMediaSelection, onError }: Request): void {
  const pick = async () => {
    try {
      const picked =
        sourceType === MEDIA_SOURCE_TYPE.CAMERA
          ? await openCamera({ mediaType: 'any', ...config })
          : await openGallery(getGalleryConfig(config));
      if (picked.length > 0) onMediaSelection(picked.map(toMediaFile));
    } catch (failure) {
      const isRefused = failure instanceof PickerError && failure.code === NO_CAMERA_PERMISSION;
      // Android's own question has just told the person the same.
      if (isRefused && Platform.OS === 'ios') onError?.('Error', strings.msgAllowPermission);
    }
  };
  setTimeout(() => afterInteractions(pick), SHEET_GONE_MS);
}

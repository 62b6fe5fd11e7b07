import { Dimensions } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { strings } from '@/core/tables/strings';
import { joinNames } from '@/core/util/nameLists';
import { openCamera, openGallery } from '@/platform/mediaPicker/mediaPicker';
import {
  NO_CAMERA_PERMISSION,
  PickerError,
  type PickedFile,
  type PickOptions,
} from '@/platform/mediaPicker/types';

import { MEDIA_SOURCE_TYPE, toMediaFile, type MediaFile, type MediaSource } from './mediaFile';

interface Handlers {
  onMediaSelection: (files: MediaFile[]) => void;
  onError?: (title: string, subtitle: string) => void;
  /** In place of `onError`, where there is more to say to somebody without the permission. */
  onCameraRefused?: () => void;
  /** True from the choice until its files are at hand. */
  onReading?: (isReading: boolean) => void;
}

interface Request extends Handlers {
  sourceType: MediaSource;
  /** Over what both begin with. */
  config?: PickOptions;
}

/** iOS refuses to open the picker while the sheet that asked for it still slides out. */
const SHEET_GONE_MS = 500;

function whyRefused(picked: PickedFile[]): string | undefined {
  const unreadable = picked.filter(({ problem }) => problem === 'unreadable');
  if (unreadable.length > 0) {
    const names = unreadable.map(({ name }) => `“${name}”`);
    return `This browser can’t show ${joinNames(names, names.length)}. Photos saved as JPEG or PNG can be added.`;
  }
  return picked.some(({ problem }) => problem) ? 'Only photos and videos can be added.' : undefined;
}

/** Hands on what was picked. A cancelled pick calls nothing back. */
export async function takePicked(
  picking: Promise<PickedFile[]>,
  { onMediaSelection, onError, onCameraRefused, onReading }: Handlers,
): Promise<void> {
  try {
    const picked = await picking;
    const taken = picked.filter(({ problem }) => !problem);
    if (taken.length > 0) onMediaSelection(taken.map(toMediaFile));
    const refusal = whyRefused(picked);
    if (refusal) onError?.('Error', refusal);
  } catch (failure) {
    const { code, isTold } = failure instanceof PickerError ? failure : {};
    if (code === NO_CAMERA_PERMISSION) {
      if (onCameraRefused) onCameraRefused();
      else if (!isTold) onError?.('Error', strings.msgAllowPermission);
    } else {
      // As with a photo that lies in the cloud, out of reach.
      onError?.('Error', strings.lblSomethingWent);
    }
  } finally {
    onReading?.(false);
  }
}

let waiting: ReturnType<typeof setTimeout> | undefined;

/** Opens the camera or the gallery: once, however often it was pressed. */
export function openPicker({ sourceType, config, ...handlers }: Request): void {
  const options: PickOptions = {
    mediaType: 'any',
    ...config,
    onChosen: () => handlers.onReading?.(true),
  };
  const pick = () =>
    sourceType === MEDIA_SOURCE_TYPE.CAMERA
      ? openCamera(options)
      : openGallery({
          multiple: true,
          compressImageMaxHeight: Dimensions.get('screen').height,
          ...options,
        });
  clearTimeout(waiting);
  waiting = setTimeout(
    () => afterInteractions(() => void takePicked(pick(), handlers)),
    SHEET_GONE_MS,
  );
}

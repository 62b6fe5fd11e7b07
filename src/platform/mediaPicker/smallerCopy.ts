import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';

import { scaledDown } from './scale';
import {
  mayHoldNotes,
  PickerError,
  UNREADABLE_PICTURE,
  type PickedFile,
  type SendOptions,
} from './types';

const JPEG_QUALITY = 0.8;

interface Picture {
  uri: string;
  width: number;
  height: number;
}

/** Phones take photos in it that many browsers and other phones can't show. */
const isHeic = (mime: string) => /^image\/hei[cf]/.test(mime);

/** Moving pictures stay as they are: a copy would stand still. */
export async function smallerCopy(
  picture: Picture,
  mime: string,
  options: SendOptions,
): Promise<Partial<PickedFile>> {
  const size = scaledDown(picture, options);
  const { includeBase64 = false, withoutNotes = false } = options;
  const isFine = !size && !isHeic(mime) && !(withoutNotes && mayHoldNotes(mime));
  if (!includeBase64 && (isFine || mime === 'image/gif')) return {};

  // By one side only: a size that was reported wrongly must not squash the picture.
  const resize =
    size && (size.width < size.height ? { height: size.height } : { width: size.width });
  const keepsHoles = mime === 'image/png' && !includeBase64;
  try {
    const copy = await manipulateAsync(picture.uri, resize ? [{ resize }] : [], {
      compress: JPEG_QUALITY,
      format: keepsHoles ? SaveFormat.PNG : SaveFormat.JPEG,
      base64: includeBase64,
    });
    return {
      path: copy.uri,
      mime: keepsHoles ? 'image/png' : 'image/jpeg',
      width: copy.width,
      height: copy.height,
      data: copy.base64,
    };
  } catch {
    if (includeBase64) throw new PickerError(UNREADABLE_PICTURE);
    return {};
  }
}

import { File } from 'expo-file-system';
import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';

import { onDevice } from '../files/onDevice';
import { planCopy } from './planCopy';
import { NoCopy, type PickedFile, type SendOptions } from './types';

const JPEG_QUALITY = 0.8;

interface Picture {
  uri: string;
  width: number;
  height: number;
}

/** Reads as little as it can: a photo may be large. */
function planFor(picture: Picture, options: SendOptions) {
  try {
    const content = onDevice(new File(picture.uri)).open('r');
    try {
      const read = (start: number, length: number) => {
        content.offset = start;
        return content.readBytes(length);
      };
      return planCopy(picture, read, options);
    } finally {
      content.close();
    }
  } catch {
    // What can't be looked into is copied.
    return planCopy(picture, () => new Uint8Array(), options);
  }
}

/** Nothing where the picture can go as it is. */
export async function smallerCopy(
  picture: Picture,
  options: SendOptions,
): Promise<Partial<PickedFile>> {
  const plan = planFor(picture, options);
  if (!plan) return {};
  const { size, mime, isNeeded } = plan;
  // By one side only: a size that was reported wrongly must not squash the picture.
  const resize =
    size && (size.width < size.height ? { height: size.height } : { width: size.width });
  try {
    const copy = await manipulateAsync(picture.uri, resize ? [{ resize }] : [], {
      compress: JPEG_QUALITY,
      format: mime === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG,
      base64: options.includeBase64,
    });
    return { path: copy.uri, mime, width: copy.width, height: copy.height, data: copy.base64 };
  } catch {
    if (isNeeded) throw new NoCopy();
    return {};
  }
}

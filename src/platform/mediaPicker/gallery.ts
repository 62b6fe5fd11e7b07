import { File } from 'expo-file-system';
import {
  AssetField,
  getPermissionsAsync,
  MediaType,
  Query,
  requestPermissionsAsync,
  type Asset,
  type GranularPermission,
  type PermissionResponse,
} from 'expo-media-library';

import { onDevice } from '../files/onDevice';
import { within } from '../within';
import type { Gallery, GalleryAccess, PickedFile } from './types';

const KINDS: GranularPermission[] = ['photo', 'video'];

function toAccess({ granted, canAskAgain, accessPrivileges }: PermissionResponse): GalleryAccess {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

const denied = (): GalleryAccess => 'denied';

/** An iPhone fetches the original of a photo that lies in the cloud, however long it takes. */
const LONGEST_FETCH_MS = 2000;

/**
 * Every photo that was edited on an iPhone lies in a folder of its own as "FullSizeRender.jpg", and
 * the others are sent as JPEG.
 */
function nameOf({ id }: Asset, path: string): string {
  const name = id.replace(/^\w+:\/+/, '').replace(/\W+/g, '-');
  const ending = path
    .split('.')
    .at(-1)!
    .replace(/^hei[cf]$/i, 'jpg');
  return `${name}.${ending}`;
}

async function describe(photo: Asset): Promise<PickedFile[]> {
  try {
    const { uri: path, width, height } = await photo.getInfo();
    const { size, type } = onDevice(new File(path));
    const name = nameOf(photo, path);
    return size ? [{ path, name, mime: type || 'image/jpeg', size, width, height }] : [];
  } catch {
    // It may lie in the cloud only, out of reach.
    return [];
  }
}

export const gallery: Gallery = {
  checkAccess: () => getPermissionsAsync(false, KINDS).then(toAccess, denied),
  requestAccess: () => requestPermissionsAsync(false, KINDS).then(toAccess, denied),
  async recentPhotos(count) {
    try {
      const photos = await new Query()
        .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
        .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
        .limit(count)
        .exe();
      return (
        await Promise.all(photos.map((photo) => within(LONGEST_FETCH_MS, describe(photo), [])))
      ).flat();
    } catch {
      return [];
    }
  },
};

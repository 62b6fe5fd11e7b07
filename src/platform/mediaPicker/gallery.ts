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

import type { Gallery, GalleryAccess, PickedFile } from './types';
import { onDevice } from '../files/onDevice';

const KINDS: GranularPermission[] = ['photo', 'video'];

function toAccess({ granted, canAskAgain, accessPrivileges }: PermissionResponse): GalleryAccess {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

const denied = (): GalleryAccess => 'denied';

async function describe(photo: Asset): Promise<PickedFile[]> {
  try {
    const { uri: path, width, height } = await photo.getInfo();
    const { size, type } = onDevice(new File(path));
    return size ? [{ path, mime: type || 'image/jpeg', size, width, height }] : [];
  } catch {
    // It may lie in the cloud only.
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
      return (await Promise.all(photos.map(describe))).flat();
    } catch {
      return [];
    }
  },
};

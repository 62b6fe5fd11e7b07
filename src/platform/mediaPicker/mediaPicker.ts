import {
  getCameraPermissionsAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type MediaType,
} from 'expo-image-picker';
import { Platform } from 'react-native';

import { discardFile } from '../files/files';
import { smallerCopy } from './smallerCopy';
import {
  NO_CAMERA_PERMISSION,
  PickerError,
  type PickedFile,
  type PickMedia,
  type PickOptions,
} from './types';

const KINDS: Record<NonNullable<PickOptions['mediaType']>, MediaType[]> = {
  any: ['images', 'videos'],
  photo: ['images'],
  video: ['videos'],
};

const common = ({ mediaType = 'any' }: PickOptions): ImagePickerOptions => ({
  mediaTypes: KINDS[mediaType],
  // The file as it is: its size decides whether it may be sent.
  quality: 1,
});

/** Android's camera takes photos only, unless videos alone are asked for. */
export const openCamera: PickMedia = async (options = {}) => {
  const { canAskAgain } = await getCameraPermissionsAsync();
  const { granted } = await requestCameraPermissionsAsync();
  // Android asks until it was refused twice, and from then on says nothing.
  if (!granted)
    throw new PickerError(NO_CAMERA_PERMISSION, Platform.OS === 'android' && canAskAgain);
  const { assets } = await launchCameraAsync(common(options));
  return describeAll(assets, options);
};

/** The system's own gallery: the app sees only what is picked, so it needs no permission. */
export const openGallery: PickMedia = async (options = {}) => {
  const { multiple = false, maxFiles = 0 } = options;
  const { assets } = await launchImageLibraryAsync({
    ...common(options),
    allowsMultipleSelection: multiple && maxFiles !== 1,
    selectionLimit: maxFiles,
    orderedSelection: true,
    shouldDownloadFromNetwork: true,
  });
  return describeAll(assets, options);
};

function describeAll(assets: ImagePickerAsset[] | null, options: PickOptions) {
  if (!assets) return [];
  options.onChosen?.();
  return Promise.all(assets.map((asset) => describe(asset, options)));
}

async function describe(asset: ImagePickerAsset, options: PickOptions): Promise<PickedFile> {
  const isVideo = asset.type === 'video' || !!asset.mimeType?.startsWith('video/');
  const file: PickedFile = {
    path: asset.uri,
    mime: asset.mimeType ?? (isVideo ? 'video/mp4' : 'image/jpeg'),
    size: asset.fileSize ?? 0,
    width: asset.width,
    height: asset.height,
  };
  if (isVideo) return { ...file, duration: asset.duration ?? undefined };
  const copy = await smallerCopy(asset, options);
  // The picker's own copy, several megabytes that nobody needs any more.
  if (copy.path) discardFile(asset.uri);
  return { ...file, ...copy };
}

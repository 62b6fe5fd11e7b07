import { Image } from 'expo-image';
import type { ImageRequireSource } from 'react-native';

import { imageRegistry } from '@/core/tables/images';

import { RemoteImage } from './RemoteImage';
import type { RemoteImageProps } from './remoteImageProps';

/** Width and height of the style, when they are numbers, decide the size of the copy to fetch. */
interface Props extends Omit<RemoteImageProps, 'address' | 'placeholder'> {
  /** Anything without an address draws the placeholder. */
  source?: { uri?: string | null } | number | null;
  placeHolderImageType?: 'post' | (string & {});
  /** A packaged picture that stands in while loading and after a failure. */
  defaultSource?: ImageRequireSource;
}

/** A remote picture, fetched at the size of its box and kept in the cache. */
export function GumletScaledImage({
  source,
  placeHolderImageType,
  defaultSource,
  seenAt,
  onReady,
  ...props
}: Props) {
  const address = source && typeof source === 'object' ? source.uri : undefined;
  const placeholder =
    placeHolderImageType === 'post'
      ? imageRegistry.imgPlaceHolderPost
      : imageRegistry.imgPlaceHolder;

  if (!address) return <Image {...props} source={placeholder} />;
  return (
    <RemoteImage
      {...props}
      address={address}
      placeholder={defaultSource ?? placeholder}
      seenAt={seenAt}
      onReady={onReady}
    />
  );
}

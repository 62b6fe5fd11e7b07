import { Image, type ImageProps, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { Platform, StyleSheet, type ImageRequireSource, type StyleProp } from 'react-native';

import { imageRegistry } from '@/core/tables/images';

import { scaledAddress } from './imageAddress';

interface Props extends Omit<
  ImageProps,
  'source' | 'style' | 'placeholder' | 'defaultSource' | 'resizeMode'
> {
  /** Anything without an address draws the placeholder. */
  source?: { uri?: string | null } | number | null;
  /** The box. Its width and height, when they are numbers, decide the size of the copy to fetch. */
  style?: StyleProp<ImageStyle>;
  placeHolderImageType?: 'post' | (string & {});
  /** A packaged picture that stands in while loading and after a failure. */
  defaultSource?: ImageRequireSource;
}

/** Browsers send this header by themselves; naming it would make them load pictures by script. */
const HEADERS = Platform.OS === 'web' ? undefined : { Accept: '*/*' };
const FADE = { duration: 150 };

/** A remote picture, fetched at the size of its box and kept in the cache. */
export function GumletScaledImage({
  source,
  placeHolderImageType,
  defaultSource,
  ...props
}: Props) {
  const address = source && typeof source === 'object' ? source.uri : undefined;
  const placeholder =
    placeHolderImageType === 'post'
      ? imageRegistry.imgPlaceHolderPost
      : imageRegistry.imgPlaceHolder;

  if (!address) return <Image {...props} source={placeholder} />;
  return <RemoteImage {...props} address={address} placeholder={defaultSource ?? placeholder} />;
}

interface RemoteProps extends Omit<Props, 'source' | 'defaultSource'> {
  address: string;
  placeholder: ImageRequireSource;
}

function RemoteImage({ address, placeholder, style, onError, ...props }: RemoteProps) {
  const box: ImageStyle = StyleSheet.flatten(style) ?? {};
  // The picture keeps the size of its first drawing, so that it doesn't jump while its box changes.
  const [drawnSize] = useState(() => sizeOf(box));
  const [failed, setFailed] = useState<string>();

  if (failed === address) return <Image {...props} source={placeholder} style={[box, drawnSize]} />;
  return (
    <Image
      transition={FADE}
      placeholderContentFit="cover"
      {...props}
      source={{ uri: scaledAddress(address, box), headers: HEADERS }}
      placeholder={placeholder}
      // A reused row shows the placeholder rather than the picture of the row before.
      recyclingKey={address}
      style={[box, drawnSize]}
      onError={(event) => {
        setFailed(address);
        onError?.(event);
      }}
    />
  );
}

const sizeOf = ({ width, height }: ImageStyle): ImageStyle => ({
  ...(width !== undefined && { width }),
  ...(height !== undefined && { height }),
});

import { Asset } from 'expo-asset';
import type { SyntheticEvent } from 'react';
import {
  StyleSheet,
  unstable_createElement as createElement,
  type ImageRequireSource,
  type ImageStyle,
} from 'react-native';

import { useSteadyBox, type RemoteImageProps } from './remoteImageProps';
import { scaledAddress } from './scaledAddress';
import { useFailedPicture } from './useFailedPicture';

/** Where the packaged pictures lie, asked for once. */
const standIns = new Map<ImageRequireSource, { uri: string; style: ImageStyle }>();

function standInOf(picture: ImageRequireSource) {
  const known = standIns.get(picture);
  if (known) return known;
  const { uri } = Asset.fromModule(picture);
  const { style } = StyleSheet.create({
    style: {
      // Like all views: else it would lie under those before it, and have no border.
      position: 'relative',
      boxSizing: 'border-box',
      borderWidth: 0,
      borderStyle: 'solid',
      backgroundImage: `url("${uri}")`,
      backgroundPosition: 'center',
      backgroundSize: 'cover',
    } as ImageStyle,
  });
  const standIn = { uri, style };
  standIns.set(picture, standIn);
  return standIn;
}

/** What has been seen of a picture before, in its place. */
const copyBehind = (
  address: string,
  seenAt: NonNullable<RemoteImageProps['seenAt']> | null,
  fit: string,
) =>
  ({
    backgroundImage: seenAt ? `url("${scaledAddress(address, seenAt)}")` : 'none',
    backgroundSize: fit,
    backgroundRepeat: 'no-repeat',
  }) as ImageStyle;

/**
 * One element for each picture. The package's own component draws five and each again four times
 * while it loads, which a list of pictures can't afford.
 */
export function RemoteImage({
  address,
  placeholder,
  seenAt,
  style,
  contentFit = 'cover',
  accessibilityLabel,
  testID,
  onReady,
  onError,
}: RemoteImageProps) {
  const [box, drawnSize] = useSteadyBox(style);
  const [hasFailed, noteFailure] = useFailedPicture(address);
  const standIn = standInOf(placeholder);

  return createElement('img', {
    // A reused row shows the placeholder rather than the picture of the row before.
    key: address,
    src: hasFailed ? standIn.uri : scaledAddress(address, box),
    alt: accessibilityLabel ?? '',
    testID,
    draggable: false,
    decoding: 'async',
    style: [
      standIn.style,
      seenAt !== undefined && !hasFailed && copyBehind(address, seenAt, contentFit),
      box,
      drawnSize,
      { objectFit: contentFit },
    ],
    onLoad: ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
      // Some pictures have see-through places. What is the same picture may stay behind them.
      if (!seenAt) currentTarget.style.backgroundImage = 'none';
      onReady?.(currentTarget.naturalWidth / currentTarget.naturalHeight);
    },
    onError: () => {
      if (hasFailed) return;
      noteFailure();
      onError?.({ error: 'The picture could not be loaded.' });
    },
  });
}

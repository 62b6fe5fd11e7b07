import { Asset } from 'expo-asset';
import { StyleSheet, unstable_createElement as createElement } from 'react-native';

import type { SmallPictureProps } from './smallPictureProps';

/** One element, where the package's component needs five. */
export const SmallPicture = ({ source, isWhite = false, style }: SmallPictureProps) =>
  createElement('img', {
    src: Asset.fromModule(source).uri,
    alt: '',
    draggable: false,
    style: [styles.picture, isWhite && styles.white, style],
  });

const styles = StyleSheet.create({
  // Like all views: else it would lie under those before it.
  picture: { position: 'relative', objectFit: 'contain' },
  white: { filter: 'brightness(0) invert(1)' },
});

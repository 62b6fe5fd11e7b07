import type { ImageProps, ImageStyle } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, type ImageRequireSource, type StyleProp } from 'react-native';

export interface RemoteImageProps extends Pick<
  ImageProps,
  'accessibilityLabel' | 'contentFit' | 'onError' | 'testID'
> {
  address: string;
  /** Stands in while the picture loads, and after a failure. */
  placeholder: ImageRequireSource;
  /**
   * For a dark ground, on which the placeholder would glare while the picture loads: the size of a
   * copy that has been seen elsewhere and stands in for it, or null where there is none.
   */
  seenAt?: { width: number; height: number } | null;
  /** The picture is there, with its width over its height. After a failure the placeholder's. */
  onReady?: (shape: number) => void;
  style?: StyleProp<ImageStyle>;
}

/** The picture keeps the size of its first drawing, so that it doesn't jump while its box changes. */
export function useSteadyBox(style: StyleProp<ImageStyle>): [box: ImageStyle, size: ImageStyle] {
  const box: ImageStyle = StyleSheet.flatten(style) ?? {};
  const [drawnSize] = useState(() => sizeOf(box));
  return [box, drawnSize];
}

const sizeOf = ({ width, height }: ImageStyle): ImageStyle => ({
  ...(width !== undefined && { width }),
  ...(height !== undefined && { height }),
});

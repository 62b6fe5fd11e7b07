/*
 * Draws the coupon tag on the web as the background image of a single view. The SVG text is put
 * together once, when the module loads, and all tags share it.
 */
import {
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { colorPalette } from '@/core/tables/colors';

import { TAG, TAG_HEIGHT, TAG_WIDTH } from './zigZagTag';

interface Props {
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

/** The tag with its jagged edge as one picture: lists show many, and shapes are slow to mount. */
export const ZigZagIcon = ({ width = TAG_WIDTH, height = TAG_HEIGHT, style }: Props) => (
  <View aria-hidden style={[styles.tag, { width, height }, style]} />
);

/**
 * The shadow is the same path moved by 3 and 2, drawn first so that the tag covers it.
 */
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${TAG_WIDTH} ${TAG_HEIGHT}" preserveAspectRatio="none"><path d="${TAG}" fill="${colorPalette.darkBlack}" transform="translate(3 2)"/><path d="${TAG}" fill="${colorPalette.offerColor}"/></svg>`;

/**
 * Encoding is needed because a raw # would end the data URL and a raw double quote would close
 * url("..."). The cast lets the CSS background keys pass as a ViewStyle.
 */
const styles = StyleSheet.create({
  tag: {
    backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(drawing)}")`,
    backgroundSize: '100% 100%',
  } as ViewStyle,
});

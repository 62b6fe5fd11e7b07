/*
 * Holds the timing and props that both versions of the rotating text share.
 */
import type { DimensionValue, StyleProp, TextStyle } from 'react-native';

export const FADE_MS = 500;
export const HOLD_MS = 3000;

export interface AnimatedTextProps {
  strings?: readonly string[];
  textStyles?: StyleProp<TextStyle>;
  height?: DimensionValue;
}

/*
 * Draws a hexagon with its shadow in a square of the given size and lays the children over the
 * middle of its face.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';

import type { HexagonColors } from './hexagon';
import { HexagonDrawing } from './HexagonDrawing';

interface Props extends Partial<HexagonColors> {
  /** Of the square that it fills. */
  size: number;
  /** Stands in the middle of the face. */
  children: ReactNode;
}

export const HexagonWithShadow = ({
  size,
  backgroundColor = colorPalette.pureWhite,
  shadowColor = colorPalette.black,
  children,
}: Props) => (
  <View style={[styles.square, { width: size, height: size }]}>
    <HexagonDrawing backgroundColor={backgroundColor} shadowColor={shadowColor} />
    {children}
  </View>
);

/**
 * The face is centred at 16 of the 34 units across, since its shadow takes room on the right.
 * Padding shifts only the children, as the drawing is positioned absolutely.
 */
const SHADOW = fontRatio(2);

const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingRight: SHADOW,
    paddingBottom: SHADOW,
  },
});

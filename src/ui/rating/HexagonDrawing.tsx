import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { HEXAGON, HEXAGON_BOX, type HexagonColors } from './hexagon';

/** Fills its parent. */
export const HexagonDrawing = ({ backgroundColor, shadowColor }: HexagonColors) => (
  <Svg viewBox={HEXAGON_BOX} width="100%" height="100%" style={[StyleSheet.absoluteFill]}>
    <Path d={HEXAGON} fill={shadowColor} transform="translate(2 2)" />
    <Path d={HEXAGON} fill={backgroundColor} stroke={shadowColor} strokeWidth={1} />
  </Svg>
);

import { StyleSheet, View, type ViewStyle } from 'react-native';

import { HEXAGON, HEXAGON_BOX, type HexagonColors } from './hexagon';

/** The hexagon as one picture, which fills its parent: lists show many, and shapes are slow to mount. */
export const HexagonDrawing = ({ backgroundColor, shadowColor }: HexagonColors) => {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${HEXAGON_BOX}"><path d="${HEXAGON}" fill="${shadowColor}" transform="translate(2 2)"/><path d="${HEXAGON}" fill="${backgroundColor}" stroke="${shadowColor}"/></svg>`;
  const backgroundImage = `url("data:image/svg+xml,${encodeURIComponent(drawing)}")`;
  return <View style={[styles.picture, { backgroundImage } as ViewStyle]} />;
};

const styles = StyleSheet.create({
  picture: {
    ...StyleSheet.absoluteFill,
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
    backgroundSize: 'contain',
  } as ViewStyle,
});

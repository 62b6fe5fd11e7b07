import { StyleSheet, View, type ColorValue } from 'react-native';

import { colorPalette } from '@/core/tables/colors';

interface Props {
  width: number;
  height: number;
  color?: ColorValue;
}

const SHADOW = 2;

/** The face of a stepper, with the hard shadow at its foot. What stands on it lies over it. */
export const ButtonBackground = ({ width, height, color = colorPalette.eggPlant }: Props) => (
  <View style={[styles.shadow, { width: width - SHADOW, height: height - SHADOW }]}>
    <View style={[styles.face, { backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  shadow: {
    position: 'absolute',
    left: SHADOW,
    top: SHADOW,
    borderRadius: 4,
    backgroundColor: colorPalette.darkBlack,
  },
  face: {
    position: 'absolute',
    left: -SHADOW,
    top: -SHADOW,
    width: '100%',
    height: '100%',
    borderWidth: 1,
    borderColor: colorPalette.darkBlack,
    borderRadius: 4,
  },
});

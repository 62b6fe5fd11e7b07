import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';

/** The thumb of the app's sliders: a yellow pill on its own black shadow. */
export const CustomThumb = () => (
  <View style={styles.box}>
    <View style={styles.shadow} />
    <View style={styles.pill} />
  </View>
);

const styles = StyleSheet.create({
  box: { width: 21, height: 10 },
  shadow: {
    position: 'absolute',
    left: 1,
    top: 1,
    width: 20,
    height: 9,
    borderRadius: 4.5,
    backgroundColor: colorPalette.darkBlack,
  },
  pill: {
    position: 'absolute',
    width: 20,
    height: 9,
    borderRadius: 4.5,
    borderWidth: 0.5,
    borderColor: colorPalette.darkBlack,
    backgroundColor: colorPalette.newYellow,
  },
});

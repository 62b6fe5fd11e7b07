import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';

/** The thumb of the app's sliders: a yellow pill on its own black shadow. */
export const CustomThumb = () => <View style={styles.pill} />;

const styles = StyleSheet.create({
  pill: {
    width: 20,
    height: 9,
    // With the shadow it is 21 by 10.
    marginRight: 1,
    marginBottom: 1,
    borderRadius: 4.5,
    borderWidth: 0.5,
    borderColor: colorPalette.darkBlack,
    backgroundColor: colorPalette.newYellow,
    boxShadow: `1px 1px 0 ${colorPalette.darkBlack}`,
  },
});

/*
 * Draws one of two pictures, ticked or empty, and keeps no state; only the ticked one is tinted
 * green, as an undefined tintColor leaves the empty one in its own colours.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';

/** Shows whether a row is picked. The row takes the presses. */
export const CheckBox = ({ isOn }: { isOn: boolean }) => (
  <Image
    source={isOn ? imageRegistry.imgCheckBox : imageRegistry.imgBox}
    tintColor={isOn ? colorPalette.green : undefined}
    style={styles.box}
    contentFit="contain"
  />
);

const styles = StyleSheet.create({ box: { width: fontRatio(22), height: fontRatio(22) } });

/*
 * Draws a bank as a radio button: its name, then a mark for whether it is picked. It holds no
 * state, so the parent decides what is picked and has to react to the tap.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  name: string;
  isPicked: boolean;
  onPress: () => void;
}

/**
 * The checked state is also given in words for screen readers, which can't tell it from the image.
 */
export const BankRow = ({ name, isPicked, onPress }: Props) => (
  <Press
    accessibilityRole="radio"
    aria-checked={isPicked}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={styles.name}>{name}</Text>
    <Image
      source={isPicked ? imageRegistry.radio_checked : imageRegistry.radio_unchecked}
      style={styles.mark}
    />
  </Press>
);

/**
 * The name takes all the width the mark leaves, which lines the marks up at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    paddingVertical: fontRatio(12),
    paddingHorizontal: percentOfWidth(5),
  },
  pressed: { backgroundColor: colorPalette.accent },
  name: { ...textStyles.strongBody, flex: 1 },
  mark: { width: fontRatio(18), height: fontRatio(18) },
});

/*
 * A small bordered button that puts something off; what happens on a press is left to whoever
 * renders it.
 */
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

/**
 * The hit slop lets touches up to 10 outside the border count as well, without taking up room in
 * the layout.
 */
export const DoItLaterButton = ({ onPress }: { onPress: () => void }) => (
  <Press hitSlop={10} onPress={onPress} style={styles.button}>
    <Text style={textStyles.link}>{strings.doItLater}</Text>
  </Press>
);

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: fontRatio(10),
    paddingVertical: fontRatio(4),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.pureWhite,
  },
});

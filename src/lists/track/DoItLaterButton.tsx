import { Pressable, StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';

export const DoItLaterButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={10}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={textStyles.link}>{strings.doItLater}</Text>
  </Pressable>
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
  pressed: { opacity: 0.7 },
});

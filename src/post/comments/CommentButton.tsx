import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';

interface Props {
  label: string;
  icon: ReactNode;
  onPress: () => void;
  /** Of a button that stays pressed. */
  isOn?: boolean;
}

/** An icon and a word below a comment. */
export const CommentButton = ({ label, icon, onPress, isOn }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ selected: isOn }}
    aria-pressed={isOn}
    onPress={() => onPress()}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    {icon}
    <Text style={[styles.label, isOn && styles.on]}>{label}</Text>
  </Pressable>
);

/** Counts as part of the button, though the texts around come nearer. Browsers know no hit slop. */
const REACH = fontRatio(8);
const HEIGHT = 44;
const SEEN_HEIGHT = fontRatio(34);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(4),
    height: HEIGHT,
    marginHorizontal: -REACH,
    marginVertical: (SEEN_HEIGHT - HEIGHT) / 2,
    paddingHorizontal: REACH,
  },
  pressed: { opacity: 0.5 },
  label: { ...textStyles.detail },
  on: { color: colorPalette.eggPlant },
});

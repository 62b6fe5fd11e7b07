import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

interface Props {
  label: string;
  icon: ReactNode;
  onPress: () => void;
  /** Of a button that stays pressed. */
  isOn?: boolean;
}

/** An icon and a word below a comment. */
export const CommentButton = ({ label, icon, onPress, isOn }: Props) => (
  <Press aria-pressed={isOn} onPress={() => onPress()} style={styles.button}>
    {icon}
    <Text style={[styles.label, isOn && styles.on]}>{label}</Text>
  </Press>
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
  label: { ...textStyles.detail },
  on: { color: colorPalette.eggPlant },
});

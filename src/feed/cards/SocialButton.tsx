import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  label: string;
  icon: ReactNode;
  onPress: () => void;
  /** Of a button that stays pressed. */
  isOn?: boolean;
  /** The name stands out a little. */
  isRaised?: boolean;
}

/** An icon over its name, in the bar below a post. */
export const SocialButton = ({ label, icon, onPress, isOn, isRaised = false }: Props) => (
  <Press aria-pressed={isOn} onPress={() => onPress()} style={styles.button}>
    {icon}
    <Text style={[styles.label, isOn && styles.on, isRaised && styles.raised]}>{label}</Text>
  </Press>
);

/** Counts as part of the button. Browsers know no hit slop. */
const REACH = 10;

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: fontRatio(3), padding: REACH, margin: -REACH },
  raised: { transform: [{ translateY: -percentOfWidth(1.5) }] },
  label: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(14),
    color: colorPalette.silver,
  },
  on: { color: colorPalette.eggPlant },
});

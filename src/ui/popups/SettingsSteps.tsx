/*
 * Draws a heading and, below it, one numbered line for each pair of strings.
 */
import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';

/**
 * Numbers follow the position, so `['Open ', 'Settings']` in first place reads "1. Open Settings".
 * No space is put between the halves: the first must bring it. The second is also the React key,
 * so no two steps may share it.
 */
interface Props {
  /** The second half of each stands out. */
  steps: readonly (readonly [string, string])[];
}

/** The way through the system's settings to a permission. */
export const SettingsSteps = ({ steps }: Props) => (
  <>
    <Text accessibilityRole="header" style={styles.heading}>
      Follow these steps
    </Text>
    {steps.map(([plain, bold], index) => (
      <Text key={bold} style={styles.step}>
        {`${index + 1}. ${plain}`}
        <Text style={styles.bold}>{bold}</Text>
      </Text>
    ))}
  </>
);

const styles = StyleSheet.create({
  heading: { ...textStyles.label, marginTop: fontRatio(18) },
  step: { ...textStyles.body, marginTop: fontRatio(6) },
  bold: { fontFamily: fontFamilies.secondaryBold },
});

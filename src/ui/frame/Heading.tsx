/*
 * Draws a section's heading, marked as a header for screen readers, and a second line where there
 * is one.
 */
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';

/** The heading of a section, with an optional grey line under it. */
export function Heading({ heading, subHeading }: { heading: string; subHeading?: string }) {
  // The fragment adds no view of its own, so the parent lays out both texts. A subheading of
  // nothing but spaces counts as none and leaves no gap.
  return (
    <>
      <Text accessibilityRole="header" style={styles.heading}>
        {heading}
      </Text>
      {!!subHeading?.trim() && <Text style={styles.subHeading}>{subHeading}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  heading: {
    color: colorPalette.black,
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(16),
  },
  subHeading: {
    marginTop: fontRatio(4),
    color: colorPalette.silver,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
  },
});

/*
 * Puts a heading in capitals over the rows it is given and closes the section with a broad band.
 * The heading has the header role, so screen readers can jump from section to section.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  title: string;
  children: ReactNode;
}

/** A section of the account menu. */
export const SidebarMenuContainer = ({ title, children }: Props) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={textStyles.cardTitle}>
      {title.toUpperCase()}
    </Text>
    {children}
  </View>
);

/**
 * The band is the bottom border of the section itself, so the last section ends with one too.
 */
const styles = StyleSheet.create({
  section: {
    paddingTop: fontRatio(16),
    paddingHorizontal: percentOfWidth(5),
    borderBottomWidth: 10,
    borderBottomColor: colorPalette.borderSilver,
  },
});

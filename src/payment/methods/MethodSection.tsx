/*
 * Provides the frame for the groups of the payment page: a titled section around whatever rows it
 * is given, and the band that callers place between such sections.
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

/** Ways to pay that belong together. */
export const MethodSection = ({ title, children }: Props) => (
  <View accessibilityLabel={title} style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/** The grey band between two sections. */
export const Separator = () => <View style={styles.band} />;

/**
 * The section pads only vertically; the title brings its own 5% at the sides, as `MethodRow` does,
 * so a pressed row's background can reach both edges.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: fontRatio(10) },
  title: {
    ...textStyles.label,
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(6),
  },
  band: { height: fontRatio(8), backgroundColor: colorPalette.ligthGrey },
});

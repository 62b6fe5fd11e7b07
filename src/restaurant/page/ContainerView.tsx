/*
 * Frames a section of the page: a title, the contents beneath it, an optional action at the right
 * and a band below. The band belongs to the section, so a section that isn't rendered leaves no
 * stray band behind.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  title: string;
  /** At the right end. */
  action?: ReactNode;
  /**
   * They get no side margins here, unlike the title, so a strip can run to the edges; other
   * contents bring their own.
   */
  children: ReactNode;
}

/** A section of a restaurant's page, with a band that separates it from the next one. */
export const ContainerView = ({ title, action, children }: Props) => (
  <View>
    <View style={styles.row}>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
      {action && <View style={styles.action}>{action}</View>}
    </View>
    <View style={styles.band} />
  </View>
);

/**
 * The action is centred against title and contents together, not against the title alone.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1, gap: percentOfWidth(2) },
  title: { ...textStyles.cardTitle, marginHorizontal: percentOfWidth(5) },
  action: { marginRight: percentOfWidth(5) },
  band: { height: 8, marginTop: percentOfWidth(5), backgroundColor: colorPalette.borderSilver },
});

/*
 * Draws the grey picture and two text bars that the search skeletons share. Callers choose the
 * picture's size, its corners and its distance from the text; the bars keep their own sizes.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';

import { skeletonStyles } from './skeletonStyles';

interface Props {
  /** Of the picture. */
  side: number;
  /**
   * Half of side gives a circle, as with 36 and 18 for people.
   */
  corner: number;
  gap: number;
}

/** A search result that loads: its picture, its title and what stands under it. */
export function ResultSkeleton({ side, corner, gap }: Props) {
  const picture: ViewStyle = { width: side, height: side, borderRadius: corner };
  return (
    <View style={[styles.row, { gap }]}>
      <View style={[skeletonStyles.block, picture]} />
      <View style={styles.texts}>
        <View style={[skeletonStyles.block, styles.title]} />
        <View style={[skeletonStyles.block, styles.detail]} />
      </View>
    </View>
  );
}

/**
 * The bars and their gap add up to 12 + 2 + 8 = 22, so beside a picture of 20 the texts set the
 * row's height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: fontRatio(16) },
  texts: { flex: 1, justifyContent: 'center', gap: fontRatio(2) },
  title: { height: fontRatio(12), borderRadius: percentOfWidth(1) },
  detail: { height: fontRatio(8), borderRadius: percentOfWidth(1) },
});

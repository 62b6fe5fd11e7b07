/*
 * Draws four grey bars that divide the row as 1 : 3 : 2 : 1, so the second gets three sevenths of
 * what the gaps leave.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** A line of a cart that isn't there yet. */
export const CartItem = () => (
  <View style={styles.row}>
    {[1, 3, 2, 1].map((share, place) => (
      <View key={place} style={[styles.bar, { flex: share }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: percentOfWidth(3) },
  bar: { height: percentOfHeight(3), borderRadius: 4, backgroundColor: colorPalette.ligthGrey },
});

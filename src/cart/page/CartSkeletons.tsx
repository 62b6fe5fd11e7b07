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

/** The pay button of a cart without its price. */
export const CartPaymentBtn = () => <View style={styles.button} />;

const block = { borderRadius: 4, backgroundColor: colorPalette.ligthGrey };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: percentOfWidth(3) },
  bar: { ...block, height: percentOfHeight(3) },
  button: { ...block, height: percentOfHeight(6), marginVertical: percentOfHeight(1) },
});

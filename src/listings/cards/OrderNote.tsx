/*
 * Turns an order state into small labels, with an optional line for the opening time below them.
 * It keeps no state of its own: the labels are built first, then placed according to whether one
 * or both are there.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';

import type { OrderState } from '../orderState';

/** Why a restaurant can't take the order, until when, and whether it takes one for later. */
export function OrderNote({ state }: { state: OrderState }) {
  const { canOrder, note, opensAt, takesPreOrders } = state;
  // An opening time alone shows nothing, since `opensAt` is only a second line to the labels.
  if (!note && !takesPreOrders) return null;
  // With `canOrder` the note turns yellow: `hint` comes last in the style list, so its background
  // replaces that of `label`.
  const labels = (
    <>
      {note && (
        <Text numberOfLines={2} style={[styles.text, styles.label, canOrder && styles.hint]}>
          {note}
        </Text>
      )}
      {takesPreOrders && (
        <Text style={[styles.text, styles.label, styles.hint]}>{strings.lblPreOrder}</Text>
      )}
    </>
  );
  // Two labels share a row that wraps when they don't fit side by side; a single one stands
  // directly in the parent.
  return (
    <>
      {note && takesPreOrders ? <View style={styles.labels}>{labels}</View> : labels}
      {opensAt && (
        <Text numberOfLines={1} style={[styles.text, styles.opensAt]}>
          {opensAt}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', flexWrap: 'wrap', columnGap: fontRatio(4) },
  text: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(14),
    color: colorPalette.black,
  },
  label: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: fontRatio(6),
    overflow: 'hidden',
    paddingHorizontal: fontRatio(7),
    paddingVertical: fontRatio(3),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.antiWhite,
  },
  hint: { backgroundColor: colorPalette.newLightYellow },
  opensAt: { marginTop: fontRatio(4) },
});

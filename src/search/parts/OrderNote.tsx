/*
 * Turns an OrderState into small boxes under a restaurant: one for the note, with the opening time
 * if there is one, and one for orders ahead.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';

import type { OrderState } from '../orderState';

/** Why a restaurant can't take the order, and whether it takes one for later. */
export function OrderNote({ state }: { state: OrderState }) {
  // `opensAt` is drawn only inside the note's box, so without a note it doesn't show.
  const { canOrder, note, opensAt, takesPreOrders } = state;
  // Returning early also spares the row an empty View, whose top margin would leave a gap.
  if (!note && !takesPreOrders) return null;
  // A note on a restaurant that can still take the order gets the yellow of a hint; otherwise the
  // box keeps its plain background. `hint` has to follow `box` in the array, as later styles win.
  return (
    <View style={styles.notes}>
      {note && (
        <View style={[styles.box, canOrder && styles.hint]}>
          <Text numberOfLines={2} style={styles.text}>
            {note}
          </Text>
          {opensAt && (
            <Text numberOfLines={1} style={[styles.text, styles.opensAt]}>
              {opensAt}
            </Text>
          )}
        </View>
      )}
      {takesPreOrders && (
        <View style={[styles.box, styles.hint]}>
          <Text style={[styles.text, styles.label]}>{strings.lblPreOrder}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    marginTop: fontRatio(6),
    gap: fontRatio(4),
  },
  box: {
    maxWidth: '100%',
    paddingHorizontal: fontRatio(7),
    paddingVertical: fontRatio(3),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.antiWhite,
  },
  hint: { backgroundColor: colorPalette.newLightYellow },
  text: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(14),
    color: colorPalette.black,
  },
  opensAt: { fontFamily: fontFamilies.secondaryPoppinsRegular },
  label: { fontSize: fontRatio(9) },
});

/*
 * Turns up to three values of an outlet into one row of coloured texts with dots between them. The
 * values that exist are first gathered in a list, in the order time, distance, spend, and the row
 * is drawn from that list. So a missing value leaves neither a gap nor a dot too many.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { getNumberFromString, getTimeDistanceColor } from '@/listings/cards/deliveryColors';

interface Props {
  restaurantData: MerchantDetail;
  deliveryMethod: OrderingType | '';
}

/** How long a delivery takes, how far the outlet is, and what two people spend there. */
export function OutletFacts({
  restaurantData: { delivery_time: time, delivery_distance: distance, average_spend: spend },
  deliveryMethod,
}: Props) {
  // The text is also the React key of its entry, so no two facts may read the same.
  const facts: { text: string; color: string }[] = [];
  // An empty time is left out like a missing one, and an empty `deliveryMethod` still shows the
  // time.
  if (time && deliveryMethod !== 'take_away') {
    facts.push({ text: time.toLowerCase(), color: getTimeDistanceColor(time, 'Mins', 'time') });
  }
  if (distance !== undefined) {
    const text = `${getNumberFromString(distance, 'Kms')}km`.toLowerCase();
    facts.push({ text, color: getTimeDistanceColor(distance, 'Kms', 'distance') });
  }
  // Only `undefined` is left out: a spend of 0 reads "₹0 for Two".
  if (spend !== undefined) facts.push({ text: `₹${spend} for Two`, color: colorPalette.slate });
  return (
    <View style={styles.row}>
      {facts.map(({ text, color }, index) => (
        <Fragment key={text}>
          {index > 0 && <View style={styles.dot} />}
          <Text style={[textStyles.strongBody, { color }]}>{text}</Text>
        </Fragment>
      ))}
    </View>
  );
}

const DOT = percentOfHeight(0.5);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: {
    width: DOT,
    height: DOT,
    marginHorizontal: percentOfWidth(1.5),
    borderRadius: DOT / 2,
    backgroundColor: colorPalette.silver,
  },
});

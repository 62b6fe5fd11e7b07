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
  const isDelivery = deliveryMethod !== 'take_away';
  return (
    <View style={styles.row}>
      {isDelivery && !!time && (
        <Text
          style={[textStyles.strongBody, { color: getTimeDistanceColor(time, 'Mins', 'time') }]}
        >
          {time.toLowerCase()}
        </Text>
      )}
      {distance !== undefined && (
        <>
          {isDelivery && !!time && <View style={styles.dot} />}
          <Text
            style={[
              textStyles.strongBody,
              { color: getTimeDistanceColor(distance, 'Kms', 'distance') },
            ]}
          >
            {`${getNumberFromString(distance, 'Kms')}km`.toLowerCase()}
          </Text>
        </>
      )}
      {spend !== undefined && (
        <>
          <View style={styles.dot} />
          <Text style={[textStyles.strongBody, styles.grey]}>₹{spend} for Two</Text>
        </>
      )}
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
  grey: { color: colorPalette.slate },
});

/*
 * Draws the bill of a tracked order: its number, a row for each item, the total and how it is
 * paid. It holds no state and computes no sums; the total is shown as the backend sent it. Prices
 * and the total are left out only when undefined, so an amount of 0 still appears as ₹0.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { OrderTrackingStatus } from '../trackingTypes';

interface Props {
  orderId: Id;
  /**
   * Rows are keyed by their position, so the same dish may appear twice.
   */
  items: OrderTrackingStatus['item_details']['items'];
  /**
   * Only the gateway "offline" reads as cash on delivery; any other value, even a missing one,
   * reads as online.
   */
  payment: OrderTrackingStatus['order_details'];
}

/**
 * Whatever is neither "veg" nor "non-veg" gets the egg icon, undefined included. The caller draws
 * it only for items with an item_attribute.
 */
const dietIcon = (type: string | undefined) => {
  if (type === 'veg') return imageRegistry.imgVeg;
  return type === 'non-veg' ? imageRegistry.imgNonVeg : imageRegistry.imgEgg;
};

/** What was ordered, and for how much. */
export const OrderedItems = ({ orderId, items, payment }: Props) => (
  <View style={styles.bill}>
    <DashBorder />
    <Text style={textStyles.label}>Order #{orderId}</Text>
    {items.map(({ name, quantity, price, type, item_attribute }, index) => (
      <View key={index} style={styles.row}>
        {!!item_attribute && <Image source={dietIcon(type)} style={styles.diet} />}
        <Text style={[textStyles.body, styles.name]}>
          {name} x {quantity}
        </Text>
        {price !== undefined && <Text style={textStyles.body}>₹{price}</Text>}
      </View>
    ))}
    <DashBorder />
    {payment.order_total !== undefined && (
      <View style={styles.row}>
        <Text style={[styles.total, styles.name]}>{strings.lblTotal}</Text>
        <Text style={styles.total}>₹{payment.order_total}</Text>
      </View>
    )}
    <View style={styles.row}>
      <Text style={[textStyles.body, styles.name]}>Payment mode</Text>
      <Text style={textStyles.body}>
        {payment.order_payment_gateway === 'offline' ? 'Cash on delivery' : 'Online'}
      </Text>
    </View>
  </View>
);

/**
 * The name takes the free width and so pushes amounts to the right edge.
 */
const styles = StyleSheet.create({
  bill: { gap: fontRatio(10) },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: fontRatio(8) },
  diet: { width: fontRatio(12), height: fontRatio(12), marginTop: fontRatio(3) },
  name: { flex: 1 },
  total: { ...textStyles.body, fontFamily: fontFamilies.secondarySemiBold },
});

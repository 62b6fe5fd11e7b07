/*
 * Draws where an order comes from and, for a delivery, where it goes, as two places joined by a
 * thin line. The second place and the line appear together or not at all.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';

import type { OrderSummary } from '../summaryTypes';

/** From which restaurant, and for a delivery to which address. */
export function OrderRoute({ order }: { order: OrderSummary }) {
  // Both conditions are needed for the second place: a pickup shows no address even when one was
  // sent, and a delivery may lack one. An address with an empty name is headed 'Other'.
  const { visit_type, restaurant_details: restaurant, user_address: address } = order;
  return (
    <View style={styles.box}>
      <Place
        icon={imageRegistry.orderStoreYellow}
        name={restaurant.name}
        address={restaurant.address}
      />
      {visit_type === 'delivery' && address && (
        <>
          <View style={styles.connector} />
          <Place
            icon={imageRegistry.orderHome}
            name={address.name || 'Other'}
            address={address.description}
          />
        </>
      )}
    </View>
  );
}

/**
 * The second line is drawn only for an address that is there and not empty, so a restaurant
 * without one shows just its name.
 */
const Place = ({ icon, name, address }: { icon: number; name: string; address?: string }) => (
  <View style={styles.place}>
    <Image source={icon} style={styles.icon} contentFit="contain" />
    <View style={styles.texts}>
      <Text style={textStyles.cardTitle}>{name}</Text>
      {!!address && <Text style={textStyles.detail}>{address}</Text>}
    </View>
  </View>
);

/**
 * The connector takes half of this as its left margin, which puts it under the middle of the
 * icons. Both follow when the size changes.
 */
const ICON = fontRatio(24);

const styles = StyleSheet.create({
  box: {
    padding: fontRatio(14),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(12),
  },
  place: { flexDirection: 'row', gap: fontRatio(12) },
  icon: { width: ICON, height: ICON },
  texts: { flex: 1, gap: fontRatio(2) },
  connector: {
    width: 1,
    height: fontRatio(16),
    marginVertical: fontRatio(4),
    marginLeft: ICON / 2,
    backgroundColor: colorPalette.newSilver,
  },
});

/*
 * Shows where the cart's order goes: the restaurant's name and location for a pickup, the active
 * address for a delivery, and nothing for another order type or when no address is active.
 * `AddressSection` picks the branch from the store and hands an icon, a label and its own lines of
 * text to `Block`. `Block` reads the cart once more to add the scheduled time, so both branches
 * get that line without passing it on.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getTimeDistanceColor } from '@/listings/cards/deliveryColors';
import { isSavedAddress } from '@/location/activeLocation';
import { placeText } from '@/location/placeText';

import { scheduleTimeFormat } from '../scheduleTimeFormat';

/**
 * Matches the name exactly: 'Home' and 'Work' have pictures of their own, while 'home', a custom
 * name or undefined falls to the general one.
 */
const iconOf = (name: string | undefined): ImageRequireSource => {
  if (name === 'Home') return imageRegistry.homeAddress;
  return name === 'Work' ? imageRegistry.workAddress : imageRegistry.otherAddress;
};

/** Where the order goes, or where it is fetched. */
export function AddressSection() {
  const { cart, activeRestaurant } = useAppSelector(({ cartReducer }) => cartReducer);
  // Only the first element of `activeLocation` is used here, and it may be missing, which the
  // delivery branch checks before it reads any field.
  const [place] = useAppSelector(({ addressReducer }) => addressReducer.activeLocation);

  // Pickup is decided before `place` is looked at, so the restaurant shows even while no address
  // is active.
  if (cart.order_type === 'take_away') {
    return (
      <Block icon={imageRegistry.cartDelivery} label={`${strings.lblPickupFrom}: `}>
        <Text numberOfLines={1} style={textStyles.label}>
          {activeRestaurant.name}
        </Text>
        <Text style={textStyles.detail}>{activeRestaurant.location}</Text>
      </Block>
    );
  }
  if (cart.order_type !== 'delivery' || !place) return null;

  // An empty name reads as 'Other', because `||` replaces it as well as undefined. The time is
  // tested against undefined alone, so a time of 0 would still be printed.
  const { address_name: name, delivery_time: time } = place;
  return (
    <Block icon={iconOf(name)} label={strings.lblDeliveringTo}>
      <Text numberOfLines={1} style={textStyles.label}>
        {name || 'Other'}
        {time !== undefined && (
          <Text
            style={[
              textStyles.strongBody,
              { color: getTimeDistanceColor(time, 'Minutes', 'time') },
            ]}
          >
            {` • ${time}`}
          </Text>
        )}
      </Text>
      <Text style={textStyles.detail}>
        {isSavedAddress(place) ? placeText(place) : place.address}
      </Text>
    </Block>
  );
}

interface BlockProps {
  icon: ImageRequireSource;
  label: string;
  children: ReactNode;
}

/**
 * The frame that both kinds of order share. The caller's lines stand between the label and the
 * schedule, which is left out altogether while the cart has no `schedule_time`.
 */
function Block({ icon, label, children }: BlockProps) {
  const cart = useAppSelector(({ cartReducer }) => cartReducer.cart);
  return (
    <View style={styles.block}>
      <Image source={icon} style={styles.icon} contentFit="contain" />
      <View style={styles.texts}>
        <Text style={textStyles.detail}>{label}</Text>
        {children}
        {cart.schedule_time !== undefined && (
          <Text style={styles.schedule}>
            <Text style={styles.scheduled}>Scheduled for</Text>
            {` : ${scheduleTimeFormat(cart)}`}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    gap: fontRatio(12),
    paddingVertical: fontRatio(14),
    paddingHorizontal: percentOfWidth(5),
  },
  icon: { width: fontRatio(24), height: fontRatio(24), marginTop: fontRatio(2) },
  texts: { flex: 1, gap: fontRatio(2) },
  schedule: { ...textStyles.strongBody, marginTop: fontRatio(2) },
  scheduled: { fontFamily: fontFamilies.secondaryBold, color: colorPalette.eggPlant },
});

/*
 * Shows one of three things at the top of the cart, chosen from the cart in the store. A scheduled
 * order gets a band with its time, and below it the address if it is a delivery. An unscheduled
 * order that isn't a delivery names the outlet and links to the map app, and an unscheduled
 * delivery shows the address with the expected time. Changing the address is left to the parent
 * through onChange.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getTimeDistanceColor } from '@/listings/cards/deliveryColors';
import { scheduleTimeFormat } from '@/payment/scheduleTimeFormat';
import { Press } from '@/ui/buttons/Press';

import { openOnMapApp } from './openOnMapApp';

/** Where the order goes or is fetched, and when, if that isn't now. */
export function CartSelectedAddress({ onChange }: { onChange: () => void }) {
  const { cart, activeRestaurant } = useAppSelector(({ cartReducer }) => cartReducer);

  // Has to come first, since both kinds of order can be scheduled. A scheduled pickup ends with
  // the band alone, without the outlet or the map link.
  if (cart.schedule_time !== undefined) {
    return (
      <>
        <View style={styles.band}>
          <Text style={styles.schedule}>
            <Text style={styles.scheduled}>Scheduled for</Text>
            {` : ${scheduleTimeFormat(cart)}`}
          </Text>
        </View>
        {cart.order_type === 'delivery' && <Destination onChange={onChange} />}
      </>
    );
  }

  // Whatever isn't a delivery counts as a pickup here, including a cart that has no order type
  // yet.
  if (cart.order_type !== 'delivery') {
    return (
      <View style={styles.bar}>
        <Pin />
        <Text style={styles.text}>
          <Text style={styles.quiet}>Pickup from </Text>
          {[activeRestaurant.name, activeRestaurant.outlet_address].filter(Boolean).join(', ')}
        </Text>
        <Press
          accessibilityRole="link"
          hitSlop={16}
          onPress={() => void openOnMapApp(activeRestaurant)}
        >
          <Text style={textStyles.link}>NAVIGATE</Text>
        </Press>
      </View>
    );
  }

  // isNow lets the delivery time show; the scheduled branch leaves it out, because minutes from
  // now would contradict the chosen time.
  return <Destination isNow onChange={onChange} />;
}

/** The address, which can be changed until the order is paid. */
function Destination({ isNow = false, onChange }: { isNow?: boolean; onChange: () => void }) {
  // The list of active locations may be empty, so place can be undefined and each read below
  // allows for that.
  const [place] = useAppSelector(({ addressReducer }) => addressReducer.activeLocation);
  // Undefined leads to the plain word "Delivery". Otherwise only what stands before the first
  // space is kept: "35 Minutes" becomes "35 mins".
  const time = isNow ? place?.delivery_time : undefined;
  // Only a saved address has an id. Any other place shows its plain address without the word
  // CHANGE, though pressing the bar calls onChange all the same.
  const isSaved = place?.id !== undefined;
  const saved = [place?.house, place?.building_name, place?.delivery_area];
  return (
    <Press onPress={onChange} style={styles.bar}>
      <Pin />
      <Text numberOfLines={2} style={styles.text}>
        {time === undefined ? (
          <Text style={styles.quiet}>Delivery</Text>
        ) : (
          <Text style={[styles.time, { color: getTimeDistanceColor(time, ' ', 'time') }]}>
            {`${time.split(' ', 1)[0]} mins`}
          </Text>
        )}
        <Text style={styles.quiet}> to </Text>
        {isSaved ? saved.filter(Boolean).join(' ') : place?.address}
      </Text>
      {isSaved && <Text style={textStyles.link}>CHANGE</Text>}
    </Press>
  );
}

const Pin = () => (
  <Image source={imageRegistry.cartLocationPin} style={styles.pin} contentFit="contain" />
);

const styles = StyleSheet.create({
  band: {
    paddingVertical: fontRatio(10),
    borderTopLeftRadius: fontRatio(12),
    borderTopRightRadius: fontRatio(12),
    backgroundColor: colorPalette.newLightYellow,
  },
  schedule: { ...textStyles.strongBody, textAlign: 'center' },
  scheduled: { fontFamily: fontFamilies.secondaryBold, color: colorPalette.eggPlant },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    paddingTop: fontRatio(12),
    paddingBottom: fontRatio(4),
    paddingHorizontal: percentOfWidth(5),
  },
  pin: { width: fontRatio(18), height: fontRatio(18) },
  text: { ...textStyles.strongBody, flex: 1 },
  quiet: { color: colorPalette.slate },
  time: { fontFamily: fontFamilies.secondarySemiBold },
});

/*
 * Turns a tracking status into the markers of the map: the door, the restaurant and the rider. A
 * marker is joined from a look, made from the names and icons, and a point, read from map_data;
 * one without a complete point is left out at the end. The restaurant's row uses pointOf too, for
 * the same check before it offers the way there.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import type { MapMarker, MapPoint } from '@/platform/map/types';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { OrderTrackingStatus } from '../trackingTypes';

/**
 * The part of a marker that doesn't depend on where it stands; trackingMarkers adds the id, the
 * point and the anchor.
 */
type Look = Pick<MapMarker, 'view' | 'label'>;

/** A restaurant or a door, with its name under the sign. */
const namedPlace = (name: string, icon: ImageRequireSource): Look => ({
  view: (
    <View style={styles.place}>
      <Image source={icon} contentFit="contain" style={styles.icon} />
      {!!name && (
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      )}
    </View>
  ),
  label: name,
});

/**
 * Falls back to the pin while there is no picture. The name goes into the label alone, as nothing
 * is written under this sign. When delivery_details is missing, a rider with coordinates still
 * gets a pin, without a label.
 */
const rider = ({ icon, name }: NonNullable<OrderTrackingStatus['delivery_details']>): Look => ({
  view: icon ? (
    <GumletScaledImage source={{ uri: icon }} contentFit="contain" style={styles.icon} />
  ) : (
    <Image source={imageRegistry.orderLocationPin} contentFit="contain" style={styles.icon} />
  ),
  label: name,
});

/** Nothing for half a place. */
export const pointOf = (place: { lat?: number; lon?: number } | undefined): MapPoint | undefined =>
  place?.lat === undefined || place.lon === undefined
    ? undefined
    : { latitude: place.lat, longitude: place.lon };

/** What stands on the map: as much of it as has a place. */
export function trackingMarkers({
  map_data: map,
  merchant_details: merchant,
  delivery_details: delivery = {},
  destination_details: destination,
}: OrderTrackingStatus): MapMarker[] {
  const { orderHome, orderStoreYellow } = imageRegistry;
  const door = namedPlace(destination?.address_name || strings.lblOther, orderHome);
  const restaurant = namedPlace(merchant?.name ?? '', orderStoreYellow);
  // Filters and reshapes in one pass: an entry without a point becomes an empty array and
  // vanishes, the others get latitude and longitude spread in. If just the restaurant has
  // coordinates, three entries give one marker. The ids don't depend on the status, so a place
  // keeps its id from one answer to the next.
  return [
    { id: 'door', point: pointOf(map?.delivery_coordinates), ...door },
    { id: 'restaurant', point: pointOf(map?.merchant_coordinates), ...restaurant },
    { id: 'rider', point: pointOf(map?.rider_coordinates), ...rider(delivery) },
  ].flatMap(({ point, ...marker }) => (point ? [{ ...marker, ...point, anchor: 'center' }] : []));
}

const WIDTH = fontRatio(110);
const ICON = fontRatio(32);
/**
 * Room for the name at its longest, before scaling: two lines of 14 and the margin of 2 make 30.
 * Change it together with numberOfLines, lineHeight or marginTop.
 */
const NAME = fontRatio(30);

/**
 * In unscaled numbers a place is 32 + 2 × 30 = 92 high and its icon reaches from 30 to 62, so the
 * icon's middle is at 46, half the height, where the centre anchor needs it.
 */
const styles = StyleSheet.create({
  // As much room above the sign as the name takes below it: the place lies under the sign's middle.
  place: { width: WIDTH, height: ICON + 2 * NAME, paddingTop: NAME, alignItems: 'center' },
  icon: { width: ICON, height: ICON },
  name: {
    maxWidth: WIDTH,
    marginTop: fontRatio(2),
    paddingHorizontal: fontRatio(6),
    overflow: 'hidden',
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.whiteWithOpacity,
    textAlign: 'center',
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(14),
    color: colorPalette.black,
  },
});

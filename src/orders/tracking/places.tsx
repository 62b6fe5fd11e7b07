/*
 * Draws the rows for the rider, the destination and the restaurant of a tracked order. They get
 * their data from the tracking status through props and keep no state, so a new status simply
 * redraws them. The fields end up in a PlaceRow, and where there is something to press, round
 * signs go in as its children: a call, the rider's page in the browser, or the way to the
 * restaurant.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { openAddress } from '@/platform/links/openAddress';
import { callNumber } from '@/restaurant/callNumber';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { OrderTrackingStatus } from '../trackingTypes';
import { detectCurrentLocation } from './detectCurrentLocation';
import { PlaceRow, RoundSign } from './PlaceRow';
import { StarredText } from './StarredText';
import { pointOf } from './trackingMarkers';

/**
 * Takes null and undefined out of a section of the status, so a caller has to check that the
 * section is there before rendering its row.
 */
type Part<Name extends keyof OrderTrackingStatus> = NonNullable<OrderTrackingStatus[Name]>;

export const Rider = ({
  rider: { name = '', icon, message, number },
  map,
}: {
  rider: Part<'delivery_details'>;
  map: OrderTrackingStatus['map_data'];
}) => (
  <PlaceRow
    icon={!!icon && <GumletScaledImage source={{ uri: icon }} style={styles.icon} />}
    name={name}
    detail={message}
  >
    {map?.show_tracker_url_popup && (
      <RoundSign
        icon={imageRegistry.orderLocationPin}
        label="Follow the rider in the browser"
        onPress={() => void openAddress(map.tracker_url ?? '')}
      />
    )}
    {number && <Call whom={name} number={number} />}
  </PlaceRow>
);

/**
 * An empty address name falls back to strings.lblOther just like a missing one, because of ||
 * instead of ??.
 */
export const Destination = ({
  place: { address_name, full_address, message },
}: {
  place: Part<'destination_details'>;
}) => (
  <>
    {!!message && <StarredText text={message} style={textStyles.detail} />}
    <PlaceRow
      icon={<Image source={imageRegistry.orderHome} style={styles.icon} />}
      name={address_name || strings.lblOther}
      detail={full_address}
    />
  </>
);

export const Restaurant = ({
  status: { merchant_details: merchant = {}, map_data: map, order_details: order },
}: {
  status: OrderTrackingStatus;
}) => {
  // Without merchant_details the default {} leaves the optional fields undefined: the row is still
  // drawn, with an empty name and no call sign.
  const { name = '', full_address, message, outlet_contact: number } = merchant;
  // Undefined unless both coordinates are known, so a take-away order with just a latitude shows
  // no sign for the way.
  const point = pointOf(map?.merchant_coordinates);
  return (
    <>
      {!!message && <StarredText text={message} style={textStyles.detail} />}
      <PlaceRow name={name} detail={full_address}>
        {order.order_type === 'take_away' && point && (
          <RoundSign
            icon={imageRegistry.orderLocationPin}
            label="Show the way to the restaurant"
            onPress={() => detectCurrentLocation(point)}
          />
        )}
        {number && <Call whom={name} number={number} />}
      </PlaceRow>
    </>
  );
};

/**
 * Declared below the rows that use it, which works because they look it up when they render, not
 * when the module loads.
 */
const Call = ({ whom, number }: { whom: string; number: string }) => (
  <RoundSign
    icon={imageRegistry.orderCall}
    label={`Call ${whom}`}
    onPress={() => void callNumber(number)}
  />
);

const ICON = fontRatio(24);

const styles = StyleSheet.create({ icon: { width: ICON, height: ICON, borderRadius: ICON / 2 } });

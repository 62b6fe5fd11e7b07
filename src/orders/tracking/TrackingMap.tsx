/*
 * Shows an order's markers on a street map and brings them all into view, a moment after new map
 * data or at once by a button. The markers are worked out from the status at each render, while
 * the opening region is fixed at the first one. After that, this component moves the view only
 * through `fit`. Where the status asks for it, a veil with a link to the browser covers the map.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { openAddress } from '@/platform/links/openAddress';
import { regionAround } from '@/platform/map/regionAround';
import { StreetMap } from '@/platform/map/StreetMap';
import type { MapPoint } from '@/platform/map/types';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';

import type { OrderTrackingStatus } from '../trackingTypes';
import { trackingMarkers } from './trackingMarkers';

/** Where the map opens for a restaurant that nobody has placed. */
const MUMBAI: MapPoint = { latitude: 19.075985, longitude: 72.877333 };
/**
 * Map data that changes again within this time starts the wait anew: two answers 400 ms apart lead
 * to one fit, 1400 ms after the first.
 */
const FITS_AFTER_MS = 1000;

/** The restaurant, the rider and the door. */
export function TrackingMap({ status }: { status: OrderTrackingStatus }) {
  const { map_data: map } = status;
  // Turned, the map gets 0.6 of the height instead of half and is told to hold still.
  const { isTurned, height } = useRoom();
  // Has to come before the region, whose first value is looked up among these markers.
  const markers = trackingMarkers(status);
  // Where it opens. Later answers move the markers, not the map.
  const [region] = useState(() =>
    regionAround(markers.find(({ id }) => id === 'restaurant') ?? MUMBAI),
  );
  // Undefined until the first fit, and until then the map has only its opening region to go by.
  const [fit, setFit] = useState<readonly MapPoint[]>();

  // The copy makes a new array at each call. React skips a state that is set to the same array, so
  // without it a second press could do nothing after somebody has moved the map by hand.
  const showAllMarkers = () => setFit([...markers]);
  // Lets the timer use the markers of the latest render without making them a dependency, which
  // could restart the wait at renders that bring no new map data.
  const fitAfterAnswer = useEffectEvent(showAllMarkers);
  useEffect(() => {
    const timer = setTimeout(() => fitAfterAnswer(), FITS_AFTER_MS);
    // Runs before the next wait begins and when the map goes away, so no more than one timer is
    // pending and none sets state afterwards.
    return () => clearTimeout(timer);
  }, [map]);

  return (
    <View style={{ height: height * (isTurned ? 0.6 : 0.5) }}>
      <StreetMap
        showsDevice
        isInPage
        // It fills the window: whoever wants to scroll past it has nowhere else to touch.
        isStill={isTurned}
        region={region}
        fit={fit}
        covered={ROUND + GAP}
        markers={markers}
      />
      <IconButton
        label="Show the whole way"
        icon={imageRegistry.newCurrentLocation}
        size={fontRatio(22)}
        box={ROUND}
        onPress={showAllMarkers}
        style={styles.whole}
      />
      {map?.show_tracker_url_popup && (
        <View style={styles.veil}>
          <View style={styles.box}>
            <Text style={styles.text}>
              Live tracking for this order is not available within the app. You can track this order
              in your browser.
            </Text>
            <Press
              accessibilityRole="link"
              onPress={() => void openAddress(map.tracker_url ?? '')}
              style={styles.button}
            >
              <Text style={styles.buttonText}>Track Order {'>'}</Text>
            </Press>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * Side of the round button; half of it as radius makes the circle. Together with GAP it also tells
 * StreetMap how wide a strip is covered: with 40 and 16 that would be 56. The button's style uses
 * the same two values, so strip and button stay in step.
 */
const ROUND = fontRatio(40);
const GAP = percentOfWidth(4);

/**
 * The veil comes last among the children and fills the box, so it lies over the map and over the
 * round button too.
 */
const styles = StyleSheet.create({
  whole: {
    position: 'absolute',
    right: GAP,
    bottom: GAP,
    borderRadius: ROUND / 2,
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000066',
  },
  box: {
    width: percentOfWidth(80),
    alignItems: 'center',
    gap: fontRatio(14),
    padding: percentOfWidth(5),
    borderRadius: fontRatio(10),
    backgroundColor: colorPalette.pureWhite,
  },
  text: { ...textStyles.body, textAlign: 'center' },
  button: {
    paddingVertical: fontRatio(10),
    paddingHorizontal: fontRatio(20),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.black,
  },
  buttonText: {
    ...textStyles.body,
    fontFamily: fontFamilies.secondarySemiBold,
    color: colorPalette.pureWhite,
  },
});

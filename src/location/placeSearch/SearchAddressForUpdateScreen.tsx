/*
 * Finds a point for an entry in the address book and opens the map for it. A place chosen from the
 * search passes its coordinates on, whereas the device's position opens the map without any. When
 * the position can't be had, either a notice appears on the page or a popup explains the steps,
 * depending on the reason. The only thing written to the store is that location is enabled.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { RouteParams } from '@/core/navigation/routeParams';
import type { ScreenProps } from '@/core/navigation/screens';
import { setLocationEnable } from '@/core/store/addressSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';

import { LocationStepsPopup } from '../detection/LocationStepsPopup';
import { usePositionAccess } from '../detection/usePositionAccess';
import { isOverForm } from './isOverForm';
import { PlaceSearchPage } from './PlaceSearchPage';
import { usePlaceSearch } from './usePlaceSearch';

/**
 * A longer pause than the 300 of the search for an order's place.
 */
const SEARCH_AFTER_MS = 500;

/** Finds the place of an address in the address book. Where the person orders for stays as it is. */
export default function SearchAddressForUpdateScreen({
  navigation,
  route,
}: ScreenProps<'SearchAddressForUpdate'>) {
  const dispatch = useAppDispatch();
  // The route can be opened without parameters, which counts as an address that exists already.
  const isForNewAddress = Boolean(route.params?.isForNewAddress);
  const [areStepsShown, setStepsShown] = useState(false);
  const [isLost, setLost] = useState(false);

  // Over the form the map is pushed, which adds a screen in any case, while navigate may return to
  // one that is there. Both ways to the map go through here, so they treat the stack alike.
  const openMap = (params: RouteParams['AddressOnMapForUpdate']) => {
    if (isOverForm(navigation)) navigation.push('AddressOnMapForUpdate', params);
    else navigation.navigate('AddressOnMapForUpdate', params);
  };

  const search = usePlaceSearch({
    pauseMs: SEARCH_AFTER_MS,
    // Sent with the text when the search answers, not when a place is opened.
    onAnswer: (text) => void combinedEvents('location_search_success', { Locality: text }),
    onPlace({ lat, lon }) {
      // A place that is found after the screen was left is dropped, so that no map opens over what
      // came next.
      if (!navigation.isFocused()) return;
      const coordinates = { lat, long: lon };
      openMap({ coordinates, isForNewAddress });
    },
  });

  const access = usePositionAccess({
    onReady() {
      setStepsShown(false);
      dispatch(setLocationEnable(true));
      openMap(isForNewAddress ? { isForNewAddress } : {});
    },
    onRefused(permission) {
      // Steps in the settings would not help here, so the notice is shown instead, and neither
      // event is sent.
      if (permission === 'impossible') return setLost(true);
      // Reached by every other refusal, a blocked permission or not.
      setStepsShown(true);
      void combinedEvents('location_failed', {
        Reason: 'Permission Denied',
        Location_source: 'Search Location',
      });
      void combinedEvents('pop_up_shown', {
        Pop_up_type: 'Location permission - popup',
        Pop_up_page: 'Search Address Screeen',
      });
    },
    onSwitchedOff: () => setLost(true),
  });

  useEffect(() => {
    void combinedEvents('location_search_initiated');
    // Leaving the screen takes the notice away, so it is not still there on return. The listener's
    // own remover is returned as the effect's cleanup.
    return navigation.addListener('blur', () => setLost(false));
  }, [navigation]);

  return (
    <>
      <ScreenStatusBar backgroundColor={colorPalette.white} />
      <PlaceSearchPage
        search={search}
        onBack={navigation.goBack}
        onDetect={() => {
          void combinedEvents('location_initiated', { Location_source: 'Location Search' });
          // The old notice goes before the new request, so one that shows up later belongs to this
          // try.
          setLost(false);
          void access.request();
        }}
        notice={
          isLost && (
            <View accessibilityRole="alert" style={styles.notice}>
              <Text style={styles.noticeText}>{strings.LBLLOCATIONDETECTIONERROR}</Text>
            </View>
          )
        }
      />
      {areStepsShown && <LocationStepsPopup onClose={() => setStepsShown(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  notice: {
    marginHorizontal: percentOfWidth(5),
    padding: fontRatio(12),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.accentRed,
  },
  noticeText: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.meatRed,
  },
});

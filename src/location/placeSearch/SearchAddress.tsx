/*
 * Brings three ways of naming a place to one of two ends: a suggestion or the device's position
 * leads to the map through onMap, while a saved address becomes the active location and leads to
 * onPicked. The place search and the position access do the asking and call back into this
 * component. Choosing a place or an address first gives up the position request, which may still
 * be open, and does nothing once the screen has lost focus. Analytics events are sent along the
 * way and never awaited, so they hold nobody up.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { CTLocationNameUpdate } from '@/core/analytics/profiles';
import { setLocationEnable } from '@/core/store/addressSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { UserAddress } from '@/core/store/types';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';

import { changeActiveLocation, untilNextChoice } from '../activeLocation';
import { isServed } from '../api';
import { cityOfArea } from '../detection/cityOfArea';
import { LocationStepsPopup } from '../detection/LocationStepsPopup';
import { sayToSearch } from '../detection/sayToSearch';
import { usePositionAccess } from '../detection/usePositionAccess';
import { SavedAddressRows } from '../saved/SavedAddressRows';
import { refreshSavedAddresses } from '../savedAddresses';
import type { MapCoordinates, PlaceLocation } from '../types';
import { PlaceSearchPage } from './PlaceSearchPage';
import { usePlaceSearch } from './usePlaceSearch';

/**
 * Handed to usePlaceSearch as its pause, in milliseconds.
 */
const SEARCH_AFTER_MS = 300;

interface Props {
  onBack: () => void;
  /** A place was found, or the device's own position is wanted: the pin comes next. */
  onMap: (coordinates?: MapCoordinates) => void;
  /** A saved address has become the active location. */
  onPicked: () => void;
  /** Before the app is entered, the next screens need to know at once whether a place is served. */
  isBeforeApp?: boolean;
  /** It stands in a sheet over another screen. */
  isInSheet?: boolean;
  /** Wanted is a new address: those that are saved already stand in the cart. */
  isForCart?: boolean;
}

/** Lets the person say where to order for: a place by name, the own position or a saved address. */
export function SearchAddress({
  onBack,
  onMap,
  onPicked,
  isBeforeApp = false,
  isInSheet = false,
  isForCart = false,
}: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(({ addressReducer }) => addressReducer.savedAddressList);
  const [areStepsShown, setStepsShown] = useState(false);
  // The saved address whose service check is running, or undefined. It puts the spinner on that
  // row and also blocks further picks.
  const [busyId, setBusyId] = useState<number>();
  // Keeps location_initiated to the first press on detect for as long as the component is mounted.
  // A ref is enough, as nothing drawn depends on it.
  const isAnnounced = useRef(false);

  const access = usePositionAccess({
    onReady() {
      // The steps may still be open from an earlier refusal, and would otherwise lie over the way
      // to the map.
      setStepsShown(false);
      dispatch(setLocationEnable(true));
      onMap();
    },
    onRefused(permission) {
      // A blocked permission shows the steps for the settings, and an impossible one points to the
      // search. Any other refusal shows nothing here, but all of them are reported as
      // location_failed.
      if (permission === 'blocked') {
        setStepsShown(true);
        void combinedEvents('pop_up_shown', {
          Pop_up_type: 'Location permission - popup',
          Pop_up_page: 'Search Address Screeen',
        });
      } else if (permission === 'impossible') sayToSearch();
      void combinedEvents('location_failed', {
        Reason: 'Permission Denied',
        Location_source: 'Search Address',
      });
    },
  });

  const openPlace = ({ lat, lon, Locality }: PlaceLocation) => {
    // The answer for a place can arrive after the person has left, and a map must not open over
    // another screen then.
    if (!navigation.isFocused()) return;
    access.giveUp();
    const where = { Locality, Latitude: lat, Longitude: lon };
    void combinedEvents('location_search_success', where);
    void combinedEvents('location_updated', {
      Location_type: 'Manual',
      Location_source: 'Location Search Page',
      ...where,
    });
    // The map's parameters say "long" where the place says "lon": a place at lat 19.1, lon 72.82
    // goes on as lat 19.1, long 72.82.
    onMap({ lat, long: lon });
  };
  const search = usePlaceSearch({ pauseMs: SEARCH_AFTER_MS, onPlace: openPlace });

  const detect = () => {
    if (!isAnnounced.current) {
      void combinedEvents('location_initiated', { Location_source: 'Search Address' });
    }
    isAnnounced.current = true;
    dismissKeyboard();
    void access.request();
  };

  // An effect event reads the current addresses without making them a dependency. The effect below
  // thus runs on mount alone and does not load again whenever the list changes. Addresses that are
  // in the store already are not fetched anew.
  const loadAddresses = useEffectEvent(() => {
    if (addresses.length === 0) void refreshSavedAddresses();
  });
  useEffect(() => {
    void combinedEvents('location_search_initiated');
    loadAddresses();
  }, []);

  const pick = async (address: UserAddress) => {
    // A second tap can come while the screen slides out.
    if (busyId !== undefined || !navigation.isFocused()) return;
    dismissKeyboard();
    access.giveUp();
    // Comes before the service check, so the events tell of the press and not of its outcome.
    announcePick(address);
    if (isBeforeApp) {
      setBusyId(address.id);
      // Taken before the wait and asked after it. If the choice no longer stands by then, the
      // active location is left alone and onPicked is not called.
      const isStillWanted = untilNextChoice();
      const serviceable = await isServed(address);
      // Cleared before the check below, so that the rows can be pressed again even when the answer
      // is dropped.
      setBusyId(undefined);
      if (!isStillWanted()) return;
      changeActiveLocation({ ...address, serviceable }, 'picked');
    } else {
      // Inside the app nothing is awaited: the address becomes active as it is, without a fresh
      // "serviceable", and the screen is left at once.
      CTLocationNameUpdate({ locationData: cityOfArea(address.delivery_area) });
      changeActiveLocation(address, 'picked');
    }
    onPicked();
  };

  return (
    <>
      <PlaceSearchPage search={search} onBack={onBack} onDetect={detect} isInSheet={isInSheet}>
        {addresses.length > 0 && !isForCart && (
          <SavedAddressRows
            addresses={addresses}
            busyId={busyId}
            onPick={(address) => void pick(address)}
          />
        )}
      </PlaceSearchPage>
      {areStepsShown && <LocationStepsPopup onClose={() => setStepsShown(false)} />}
    </>
  );
}

/**
 * A saved address has no separate locality here, so its delivery area stands for both Locality and
 * Full_address.
 */
function announcePick(address: UserAddress): void {
  const { id, address_type, pincode, delivery_area, lat, lon } = address;
  const where = { Locality: delivery_area, Latitude: lat, Longitude: lon };
  void combinedEvents('select_address', {
    Address_ID: id,
    Address_type: address_type,
    Pincode: pincode,
    Full_address: delivery_area,
    ...where,
  });
  void combinedEvents('location_updated', {
    Location_type: 'Manual',
    Location_source: 'Search Address Page',
    ...where,
  });
}

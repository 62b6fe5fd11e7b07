import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setPersistedLocation } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import { useDebounce } from '@/core/util/debounce';
import { position } from '@/platform/position/position';
import type { PositionPermission } from '@/platform/position/types';
import { Loader } from '@/ui/loader/Loader';

import { changeActiveLocation, isSavedAddress, untilNextChoice } from '../activeLocation';
import { findPlace } from './findPlace';
import { LocationStepsPopup } from './LocationStepsPopup';
import { sayToSearch } from './sayToSearch';
import { usePositionAccess } from './usePositionAccess';

/** Who hasn't pressed by then is looked for all the same. */
const BY_ITSELF_AFTER_MS = 2000;

/** The overlay keeps fingers away for no longer: nobody has to wait for a look-up that hangs. */
const LONGEST_LOCK_MS = 4000;

/** Several reasons to read the position, close together, make one reading. */
const READ_AFTER_MS = 1000;

const source = { Location_source: 'Zero State' };

/** Whether the app looks for the person without having been asked. */
function isWorthLooking(permission: PositionPermission): boolean {
  const { activeLocation, persistedLocation } = store.getState().addressReducer;
  const [place] = activeLocation;
  // A place chosen in this run is meant, also when nobody delivers there.
  if (place?.this_update) return false;
  // Who has a place already is not asked again, but may have moved on since the last run.
  return persistedLocation.lat === undefined ? !place : permission === 'granted';
}

interface LocationFinder {
  /** For the person's press: a refusal shows how to make it good, a failure says so. */
  detect: () => void;
  isFinding: boolean;
  /** To be drawn anywhere on the screen. */
  overlays: ReactNode;
}

/**
 * Finds the person and makes that place the active location, served or not. For screens that are
 * there because no place is known, or none that is served. `onUnserved`: the person asked to be found,
 * and nobody delivers where they are.
 */
export function useLocationFinder(onUnserved?: () => void): LocationFinder {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [stage, setStage] = useState<'idle' | 'reading' | 'placing'>('idle');
  const [isAboutToLook, setAboutToLook] = useState(false);
  const [areStepsShown, setStepsShown] = useState(false);
  const isForPerson = useRef(false);
  const isAnnounced = useRef(false);

  const find = async () => {
    const isStillWanted = untilNextChoice();
    const here = await position.read();
    if (here) {
      void combinedEvents('location_success', {
        Latitude: here.latitude,
        Longitude: here.longitude,
      });
      setStage('placing');
    }
    const unlock = setTimeout(() => setStage('reading'), LONGEST_LOCK_MS);
    const found = here && (await findPlace(here));
    clearTimeout(unlock);
    setStage('idle');
    // Who has gone on to the search, or chosen there, isn't called back.
    if (!isStillWanted() || !navigation.isFocused()) return;
    if (!found) {
      if (isForPerson.current) sayToSearch();
      return;
    }
    changeActiveLocation(found, 'located', {
      isCurrentLocationServiceable: found.serviceable === true,
    });
    if (isForPerson.current && !found.serviceable) onUnserved?.();
    if (isSavedAddress(found)) return;
    void combinedEvents('location_updated', {
      Location_type: 'Automatic',
      ...source,
      Latitude: found.lat,
      Longitude: found.lon,
    });
  };
  const findSoon = useDebounce(() => afterInteractions(() => void find()), READ_AFTER_MS);

  const access = usePositionAccess({
    onReady() {
      setStepsShown(false);
      setStage('reading');
      store.dispatch(setPersistedLocation({}));
      findSoon();
    },
    onRefused(permission) {
      if (!isForPerson.current) return;
      if (permission === 'impossible') sayToSearch();
      else setStepsShown(true);
    },
  });

  const request = async () => {
    if (!isAnnounced.current) void combinedEvents('location_initiated', source);
    isAnnounced.current = true;
    await access.request();
  };

  const lookByItself = useEffectEvent(async () => {
    if (!isForPerson.current && navigation.isFocused()) {
      if (isWorthLooking(await position.checkPermission())) await request();
    }
    setAboutToLook(false);
  });
  useEffect(() => {
    // Where nobody has to be asked first, the page shows from the start what is going on.
    void position
      .checkPermission()
      .then((permission) => setAboutToLook(permission === 'granted' && isWorthLooking(permission)));
    const timer = setTimeout(() => void lookByItself(), BY_ITSELF_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return {
    detect() {
      isForPerson.current = true;
      void request();
    },
    isFinding: isAboutToLook || stage !== 'idle',
    overlays: (
      <>
        {/* The overlay would lie over the search as well. */}
        <Loader loading={stage === 'placing' && isFocused} />
        {areStepsShown && <LocationStepsPopup onClose={() => setStepsShown(false)} />}
      </>
    ),
  };
}

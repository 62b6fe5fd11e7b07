import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setPersistedLocation } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { useDebounce } from '@/core/util/debounce';
import { showToastMessage } from '@/core/util/toast';
import { position } from '@/platform/position/position';
import { Loader } from '@/ui/loader/Loader';

import { changeActiveLocation, isSavedAddress, untilNextChoice } from './activeLocation';
import { findPlace } from './findPlace';
import { LocationStepsPopup } from './LocationStepsPopup';
import { usePositionAccess } from './usePositionAccess';

/** Who hasn't pressed by then is looked for all the same. */
const BY_ITSELF_AFTER_MS = 2000;

/** Several reasons to read the position, close together, make one reading. */
const READ_AFTER_MS = 1000;

const source = { Location_source: 'Zero State' };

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
    const found = here && (await findPlace(here));
    setStage('idle');
    // Who has gone on to the search, or chosen there, isn't called back.
    if (!isStillWanted() || !navigation.isFocused()) return;
    if (!found) {
      if (isForPerson.current) {
        showToastMessage({ type: AlertType.Error, title: strings.LBLLOCATIONDETECTIONERROR });
      }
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
    onRefused: () => setStepsShown(isForPerson.current),
  });

  const request = () => {
    if (!isAnnounced.current) void combinedEvents('location_initiated', source);
    isAnnounced.current = true;
    void access.request();
  };

  const lookByItself = useEffectEvent(async () => {
    if (isForPerson.current || !navigation.isFocused()) return;
    const { activeLocation, persistedLocation } = store.getState().addressReducer;
    // A place chosen in this run is meant, also when nobody delivers there.
    if (activeLocation[0]?.this_update) return;
    const isPlaceKnown = activeLocation.length > 0 || persistedLocation.lat !== undefined;
    // Who has a place already is not asked again, but may have moved on since the last run.
    const isWorthLooking =
      !isPlaceKnown ||
      (persistedLocation.lat !== undefined && (await position.checkPermission()) === 'granted');
    if (isWorthLooking) request();
  });
  useEffect(() => {
    const timer = setTimeout(() => void lookByItself(), BY_ITSELF_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return {
    detect() {
      isForPerson.current = true;
      request();
    },
    isFinding: stage !== 'idle',
    overlays: (
      <>
        {/* The overlay would lie over the search as well. */}
        <Loader loading={stage === 'placing' && isFocused} />
        {areStepsShown && <LocationStepsPopup onClose={() => setStepsShown(false)} />}
      </>
    ),
  };
}

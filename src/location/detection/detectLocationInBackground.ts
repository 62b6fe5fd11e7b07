import { Platform } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setLocationAttemptFailed } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import { position } from '@/platform/position/position';

import { changeActiveLocation, untilNextChoice } from '../activeLocation';
import { findPlace } from './findPlace';

/**
 * Looks where the person is, without asking or showing anything. A place that is served becomes the
 * active location; otherwise the last run's place stays, no longer taken for granted. Start-up calls
 * it once and doesn't wait.
 */
export async function detectLocationInBackground(): Promise<void> {
  const isStillWanted = untilNextChoice();
  const permission = await position.checkPermission();
  if (permission !== 'granted' || !(await position.isSwitchedOn())) {
    if (Platform.OS === 'ios' && permission === 'blocked') {
      void combinedEvents('location_failed', {
        Reason: 'Permission Denied',
        Location_source: 'Search Location Screen',
      });
    }
    store.dispatch(setLocationAttemptFailed(true));
    return;
  }

  void combinedEvents('location_initiated', { Location_source: 'Location Confirmation Page' });
  const here = await position.read();
  if (!here) return;
  void combinedEvents('location_success', { Latitude: here.latitude, Longitude: here.longitude });

  const found = await findPlace(here);
  if (!found || !isStillWanted()) return;
  const [previous] = store.getState().addressReducer.activeLocation;
  if (found.serviceable) {
    changeActiveLocation(found, 'detected', { isCurrentLocationServiceable: true });
  } else if (previous) {
    changeActiveLocation({ ...previous, isCurrentLocationServiceable: false }, 'detected');
  }
}

/*
 * Answers on phones whether the app may know the device's position, whether positions are switched
 * on, and where the device is. A permission call that fails counts as 'denied' and a failed
 * services check as false, so callers get plain values rather than errors. A reading has to come
 * within `READ_WITHIN_MS`.
 */
import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
  type LocationPermissionResponse,
} from 'expo-location';
import { AppState, Platform } from 'react-native';

import { within } from '../within';
import {
  OLDEST_MS,
  READ_WITHIN_MS,
  type Position,
  type PositionPermission,
  type PositionService,
} from './types';

/** Exact or approximate: either is enough to find restaurants. */
function toPermission({ granted, canAskAgain }: LocationPermissionResponse): PositionPermission {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

async function readNow(): Promise<Position> {
  // A known position at most 10 seconds old spares a new reading. One that is 12 seconds old gives
  // null here, and the device is read afresh.
  const recent = await getLastKnownPositionAsync({ maxAge: OLDEST_MS });
  const { coords } =
    recent ??
    (await getCurrentPositionAsync({
      accuracy: Accuracy.Balanced,
      mayShowUserSettingsDialog: false,
    }));
  return { latitude: coords.latitude, longitude: coords.longitude };
}

const isSwitchedOn = () => hasServicesEnabledAsync().catch(() => false);

export const position: PositionService = {
  checkPermission: () =>
    getForegroundPermissionsAsync().then(toPermission, (): PositionPermission => 'denied'),
  requestPermission: () =>
    requestForegroundPermissionsAsync().then(toPermission, (): PositionPermission => 'denied'),
  isSwitchedOn,
  async askToSwitchOn() {
    // iOS asks by itself as soon as a position is read.
    await enableNetworkProviderAsync().catch(() => undefined);
    // The setting is read again whatever became of the question, so a refusal gives false.
    return isSwitchedOn();
  },
  read: () => within(READ_WITHIN_MS, readNow(), null),
  onReturn(listener) {
    // Remembered so that only a step into 'active' reports: 'background' to 'active' does,
    // 'active' to 'active' doesn't.
    let before = AppState.currentState;
    const change = AppState.addEventListener('change', (state) => {
      if (state === 'active' && before !== 'active') listener();
      before = state;
    });
    // Android's quick settings lie over the app without sending it to the background.
    const focus =
      Platform.OS === 'android' ? AppState.addEventListener('focus', listener) : undefined;
    return () => {
      change.remove();
      focus?.remove();
    };
  },
};

import { Platform } from 'react-native';

import { keys } from '../services/keys';
import { outsideService } from '../services/outsideService';
import { within } from '../within';
import type { FetchPushToken } from './types';

/** Phones without their maker's push service may never answer. */
const LONGEST_WAIT_MS = 3000;

async function askSystem(): Promise<string> {
  const notifications = await import('expo-notifications');
  const { status } = await notifications.getPermissionsAsync();
  if (status === 'denied') return '';
  const { data } = await notifications.getDevicePushTokenAsync();
  return String(data ?? '');
}

export const fetchSystemToken: FetchPushToken = () => within(LONGEST_WAIT_MS, askSystem(), '');

/** Only its token is asked for: messages come and open as they do on Android. */
const withFirebase = outsideService(
  keys.GOOGLE_SERVICES_FILE,
  () => import('@react-native-firebase/messaging'),
);

/** The backend sends through Firebase, which on Android is the system's own service. */
export const fetchPushToken: FetchPushToken = async () => {
  const token = await fetchSystemToken();
  // Firebase makes its own of Apple's.
  if (Platform.OS !== 'ios' || !token) return token;
  const asked = withFirebase(({ getMessaging, getToken }) => getToken(getMessaging()));
  return (await within(LONGEST_WAIT_MS, asked, '')) ?? '';
};

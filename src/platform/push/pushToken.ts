import type { FetchPushToken } from './types';
import { within } from '../within';

/** Phones without their maker's push service may never answer. */
const LONGEST_WAIT_MS = 3000;

async function askSystem(): Promise<string> {
  const notifications = await import('expo-notifications');
  const { status } = await notifications.getPermissionsAsync();
  if (status === 'denied') return '';
  const { data } = await notifications.getDevicePushTokenAsync();
  return String(data ?? '');
}

export const fetchPushToken: FetchPushToken = () => within(LONGEST_WAIT_MS, askSystem(), '');

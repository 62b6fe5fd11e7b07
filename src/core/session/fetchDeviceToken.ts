import { fetchPushToken } from '@/platform/push/pushToken';

import { globalSession } from './globalSession';

/**
 * The device's address for push messages; empty while it has none. It is kept, so that a log-out can end
 * them: on some phones it only comes with a permission that is given late.
 */
export async function fetchDeviceToken(): Promise<string> {
  const token = await fetchPushToken();
  if (token) globalSession.DeviceToken = token;
  return token;
}

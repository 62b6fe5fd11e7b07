import Constants from 'expo-constants';

export const DEVICE_ID_KEY = 'device_id';

export const appVersion: string = Constants.expoConfig?.version ?? '';

/** The backend knows no browsers. */
export const platformName: 'android' | 'ios' = 'android';

/** A browser has no id of its own, so the first call makes one up. */
export async function deviceId(): Promise<string> {
  const known = localStorage.getItem(DEVICE_ID_KEY);
  if (known) return known;
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(DEVICE_ID_KEY, id);
  return id;
}

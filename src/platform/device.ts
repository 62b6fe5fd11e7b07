import * as Application from 'expo-application';
import { Platform } from 'react-native';

/** The installed version, such as "1.4.2". */
export const appVersion: string = Application.nativeApplicationVersion ?? '';

/** How the backend calls this platform; it knows these two. */
export const platformName: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';

/** Tells installations apart. Empty when the device gives none. */
export async function deviceId(): Promise<string> {
  const id =
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : await Application.getIosIdForVendorAsync();
  return id ?? '';
}

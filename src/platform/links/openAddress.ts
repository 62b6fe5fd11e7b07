import { Linking } from 'react-native';

import { isSafeAddress, type AddressedApp } from './safeAddress';

/**
 * Opens a web page outside the app, or an app that `apps` names: `openAddress('tel:…', ['phone'])`.
 * Resolves to false when the address is refused or nothing on the device can open it.
 */
export async function openAddress(
  address: string,
  apps: readonly AddressedApp[] = [],
): Promise<boolean> {
  if (!isSafeAddress(address, apps)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}

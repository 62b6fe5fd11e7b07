import { isUserSessionActive } from '@/core/session/tokenStorage';
import { setSavedAddressList } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

import { fetchSavedAddresses } from './api';

/**
 * Fetches the saved addresses of who is signed in, or of the account that the token belongs to while
 * it is still signing up. When that fails the list stays as it is.
 */
export async function refreshSavedAddresses(token?: string): Promise<void> {
  if (!token && !(await isUserSessionActive())) return;
  const addresses = await fetchSavedAddresses({ token });
  if (addresses) store.dispatch(setSavedAddressList(addresses));
}

/** What an address is called on the screen. */
export const addressTitle = (name: string | undefined): string => name || strings.lblOther;

export function addressIcon(name: string | undefined) {
  if (name === strings.lblHome) return imageRegistry.homeAddress;
  return name === strings.lblWork ? imageRegistry.workAddress : imageRegistry.otherAddress;
}

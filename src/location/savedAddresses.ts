import { isUserSessionActive } from '@/core/session/tokenStorage';
import { setSavedAddressList } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import type { UserAddress } from '@/core/store/types';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

import { untilNextChoice } from './activeLocation';
import { fetchSavedAddresses } from './api';
import { followSavedAddress } from './followSavedAddress';
import type { AddressFields } from './types';

let changes = 0;

/** The answer turns false once a list that is asked for now misses what the person has changed. */
function untilNextChange(): () => boolean {
  const before = changes;
  return () => before === changes;
}

/** The person has saved an address, or deleted it (null). */
export function takeAddressChange(id: number, fields: AddressFields | null): void {
  changes += 1;
  followSavedAddress(id, fields && { ...fields, pincode: String(fields.pincode) });
}

/**
 * Fetches the saved addresses of who is signed in, or of the account that the token belongs to while
 * it is still signing up. When that fails the list stays as it is, and the answer is false.
 */
export async function refreshSavedAddresses(token?: string): Promise<boolean> {
  return !token && !(await isUserSessionActive()) ? true : readAll(token);
}

async function readAll(token?: string): Promise<boolean> {
  const isUpToDate = untilNextChange();
  const isPlaceKept = untilNextChoice();
  const addresses = await fetchSavedAddresses({ token });
  if (!addresses) return false;
  if (!isUpToDate()) return true;
  store.dispatch(setSavedAddressList(addresses));
  const id = activeAddressId();
  if (id !== undefined && isPlaceKept()) {
    followSavedAddress(id, addresses.find((address) => address.id === id) ?? null);
  }
  return true;
}

/**
 * The saved addresses as a restaurant serves them, with the time that it takes; null when they can't
 * be had. One that is missing there is looked for among all.
 */
export async function findAddressesFor(merchantId: number): Promise<UserAddress[] | null> {
  const isUpToDate = untilNextChange();
  const addresses = await fetchSavedAddresses({ merchantId });
  const id = activeAddressId();
  if (!addresses || id === undefined || !isUpToDate()) return addresses;
  const entry = addresses.find((address) => address.id === id);
  if (entry) followSavedAddress(id, entry);
  else await readAll();
  return addresses;
}

const activeAddressId = () => store.getState().addressReducer.activeLocation[0]?.id;

/** What an address is called on the screen. */
export const addressTitle = (name: string | undefined): string => name || strings.lblOther;

export function addressIcon(name: string | undefined) {
  if (name === strings.lblHome) return imageRegistry.homeAddress;
  return name === strings.lblWork ? imageRegistry.workAddress : imageRegistry.otherAddress;
}

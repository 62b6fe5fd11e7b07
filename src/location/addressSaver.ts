/*
 * Creates or changes the address of one form, then loads the list of saved addresses and makes
 * this one the active delivery location. The closure remembers the last address written, which
 * decides whether the next press creates, changes or goes straight to the list.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setSavedAddressList } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import type { UserAddress } from '@/core/store/types';

import { changeActiveLocation, untilNextChoice } from './activeLocation';
import { addAddress, changeAddress, fetchSavedAddresses } from './api';
import type { AddressFields } from './types';

/**
 * Saves the address of one form and has the cart delivered there; the answer tells whether that
 * worked. What has been saved is not saved again when the person has to press once more.
 */
export function createAddressSaver(): (fields: AddressFields) => Promise<boolean> {
  // The address together with its fields as JSON, to tell whether the form has changed since. It
  // stays undefined until a first write succeeds.
  let saved: { address: UserAddress; fields: string } | undefined;

  // Creates as long as nothing was saved, and changes the known address after that. Null means
  // that the backend didn't take it.
  async function send(fields: AddressFields): Promise<UserAddress | null> {
    if (!saved) return addAddress(fields);
    const { address } = saved;
    const isChanged = await changeAddress(address.id, fields);
    // A change is answered with a status alone, so the new address is put together here. The texts
    // come last to replace optional fields that are undefined and a numeric pincode.
    return isChanged ? { ...address, ...fields, ...texts(fields) } : null;
  }

  return async (fields) => {
    const isStillWanted = untilNextChoice();
    const written = JSON.stringify(fields);
    if (saved?.fields !== written) {
      const address = await send(fields);
      if (!address) return false;
      // Set before the list is fetched, so that a failure there doesn't send the same address
      // again on the next press.
      saved = { address, fields: written };
      announce(address.id, fields);
    }
    const { address } = saved;
    const merchantId = store.getState().cartReducer.activeMerchant;
    // With the restaurant, for its delivery times.
    const list = await fetchSavedAddresses({ merchantId });
    // Without a list, or when another location was chosen meanwhile, store and active location
    // stay as they are.
    if (!list || !isStillWanted()) return false;
    store.dispatch(setSavedAddressList(list));
    changeActiveLocation(list.find(({ id }) => id === address.id) ?? address, 'delivery');
    return true;
  };
}

/**
 * Turns the optional or numeric fields into plain text: without an area and with pincode 400050,
 * it gives "" and "400050".
 */
const texts = ({ delivery_area = '', delivery_instruction = '', pincode }: AddressFields) => ({
  delivery_area,
  delivery_instruction,
  pincode: String(pincode),
});

function announce(id: number, fields: AddressFields): void {
  const { delivery_area: area = '' } = fields;
  void combinedEvents('update_address', {
    Address_source: 'Cart Screen',
    Address_ID: id,
    Address_type: fields.address_type,
    Pincode: fields.pincode,
    Locality: area,
    Full_address: `${fields.building_name} ${area}`,
    Address_name: fields.address_name,
    Latitude: fields.lat,
    Longitude: fields.lon,
  });
}

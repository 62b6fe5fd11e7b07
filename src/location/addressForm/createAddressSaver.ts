/*
 * Writes the address of a form, fetches the saved addresses anew and makes the written one the
 * active delivery location. The writer inside outlives a failed press, so one saver belongs to one
 * form.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setSavedAddressList } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';

import { changeActiveLocation, untilNextChoice } from '../activeLocation';
import { fetchSavedAddresses } from '../api';
import type { AddressFields } from '../types';
import { createAddressWriter } from './createAddressWriter';

/**
 * Saves the address of one form and has the cart delivered there; the answer tells whether that
 * worked.
 */
export function createAddressSaver(): (fields: AddressFields) => Promise<boolean> {
  const write = createAddressWriter();

  return async (fields) => {
    // Taken before the first await, so that a location chosen while the requests run wins over
    // this one.
    const isStillWanted = untilNextChoice();
    // The callback runs when something was really written, so pressing again with unchanged fields
    // reports no second event.
    const id = await write(fields, (created) => announce(created, fields));
    if (id === null) return false;
    const merchantId = store.getState().cartReducer.activeMerchant;
    // With the restaurant, for its delivery times.
    const list = await fetchSavedAddresses({ merchantId });
    // The address stays written even so. The next press with the same fields just repeats the
    // request for the list.
    if (!list || !isStillWanted()) return false;
    store.dispatch(setSavedAddressList(list));
    const saved = list.find((address) => address.id === id);
    // If the list lacks the address, the fields stand in for it, with the pincode as text because
    // a form may hold it as a number.
    changeActiveLocation(saved ?? { ...fields, pincode: String(fields.pincode), id }, 'delivery');
    return true;
  };
}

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

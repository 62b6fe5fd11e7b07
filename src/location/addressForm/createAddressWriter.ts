import type { UserAddress } from '@/core/store/types';

import { isSamePlace } from '../activeLocation';
import { addAddress, changeAddress, fetchSavedAddresses } from '../api';
import { takeAddressChange } from '../savedAddresses';
import type { AddressFields } from '../types';

/** Answers with the address's id, or null when it couldn't be saved. `onWritten`: something was news. */
type Write = (fields: AddressFields, onWritten?: (id: number) => void) => Promise<number | null>;

/**
 * Sends the address of one form, however often the person has to press: it is created once, and only
 * changed from then on. `known` is the saved address that the form opened with, if any.
 */
export function createAddressWriter(known?: number): Write {
  let id = known;
  let unanswered: AddressFields | undefined;
  let written: string | undefined;

  return async (fields, onWritten) => {
    const text = JSON.stringify(fields);
    if (id !== undefined && written === text) return id;
    if (id === undefined && unanswered) {
      // It may have arrived, and only the reply got lost on its way.
      const list = await fetchSavedAddresses();
      if (!list) return null;
      id = list.find(isWrittenAs(unanswered))?.id;
    }
    if (id !== undefined && !(await changeAddress(id, fields))) {
      // Deleted on another device, it is still wanted here.
      const list = await fetchSavedAddresses();
      if (!list || list.some((address) => address.id === id)) return null;
      id = undefined;
    }
    if (id === undefined) {
      unanswered = fields;
      id = (await addAddress(fields))?.id;
      if (id === undefined) return null;
    }
    written = text;
    takeAddressChange(id, fields);
    onWritten?.(id);
    return id;
  };
}

const isWrittenAs =
  ({ address_name: name, house, building_name: building, lat, lon }: AddressFields) =>
  (address: UserAddress): boolean =>
    address.address_name === name &&
    address.house === house &&
    address.building_name === building &&
    isSamePlace({ lat: address.lat, lon: address.lon }, { lat, lon });

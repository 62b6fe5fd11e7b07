import { store } from '@/core/store/store';
import type { ActiveLocation, UserAddress } from '@/core/store/types';

import { changeActiveLocation, isSamePlace } from './activeLocation';
import type { Point } from './types';

type Entry = Point & Partial<UserAddress>;

/** The place as its entry in the address book has it by now; without one it is a mere point. */
function placeFrom(place: ActiveLocation, entry: Entry | null): ActiveLocation {
  const { lat, lon, pincode, delivery_area: area, locality = area } = place;
  const { this_update, prev_session, auto_detected } = place;
  const marks = { this_update, prev_session, auto_detected };
  const { serviceable, isCurrentLocationServiceable } = place;
  const reach = { serviceable, isCurrentLocationServiceable };
  if (!entry) return { ...marks, ...reach, lat, lon, pincode, locality, address: area };
  // Who delivers to another point has to be found out.
  const isThere = isSamePlace(place, { ...entry, id: place.id });
  const time = entry.delivery_time ?? (isThere ? place.delivery_time : undefined);
  return { ...marks, ...(isThere && reach), ...entry, id: place.id, delivery_time: time };
}

const isEqual = (one: object, other: object): boolean => {
  const [a, b] = [new Map(Object.entries(one)), new Map(Object.entries(other))];
  return [...a.keys(), ...b.keys()].every((key) => a.get(key) === b.get(key));
};

/**
 * The place in use can be a saved address: it changes with its entry. Once that is deleted (null) the
 * point stays, and the cart asks for an address.
 */
export function followSavedAddress(id: number, entry: Entry | null): void {
  const [place] = store.getState().addressReducer.activeLocation;
  if (place?.id !== id) return;
  const next = placeFrom(place, entry);
  if (isEqual(place, next)) return;
  changeActiveLocation(next, isSamePlace(place, next) ? 'corrected' : 'followed');
}

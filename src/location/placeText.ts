import type { ActiveLocation } from '@/core/store/types';

import { isSavedAddress } from './activeLocation';

const join = (parts: readonly (string | undefined)[], separator: string): string =>
  parts.filter(Boolean).join(separator);

/** A place at the top of a page: what it is called, and a line that says more of it. */
export const placeHeading = (place: ActiveLocation): { title?: string; line?: string } =>
  isSavedAddress(place)
    ? { title: place.address_name || place.address_type, line: place.delivery_area }
    : { title: place.locality ?? place.city, line: place.address };

/** A place in words, for a person to recognise: a saved address in full, any other by its city. */
export function placeText(place: ActiveLocation): string {
  if (!isSavedAddress(place)) return join([place.city, place.state], ', ') || (place.address ?? '');
  const building = join([place.house, place.building_name], ' ');
  // People end their notes with a full stop.
  const way = place.delivery_instruction?.replace(/[\s.,]+$/, '');
  return join([way ? `${building}, ${way},` : building, place.delivery_area], ' ');
}

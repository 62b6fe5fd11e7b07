/*
 * Lists places with the words expected for them, first as one line of text, then as a title over a
 * line. The last table sends a reply through its reader first, so that a missing and a null
 * locality are followed all the way to the title.
 */
import type { ActiveLocation } from '@/core/store/types';

import { placeHeading, placeText } from './placeText';
import { readGeocodedPlace } from './types';

const point = { lat: 28.61, lon: 77.21 };
const saved = { ...point, id: 7, house: '12', building_name: 'Sea View', delivery_area: 'Bandra' };

// A note loses its closing stop and spaces before the comma is added: 'Ring once. ' gives 'Ring
// once,'. An empty city drops out with its separator.
test.each<[string, ActiveLocation]>([
  ['12 Sea View Bandra', saved],
  ['12 Sea View, second gate, Bandra', { ...saved, delivery_instruction: 'second gate' }],
  ['12 Sea View, Ring once, Bandra', { ...saved, delivery_instruction: 'Ring once. ' }],
  ['New Delhi, Delhi', { ...point, city: 'New Delhi', state: 'Delhi' }],
  ['Delhi', { ...point, city: '', state: 'Delhi' }],
  ['', point],
])('"%s"', (text, place) => expect(placeText(place)).toBe(text));

// An empty `address_name` gives way to the type, as a missing locality does to the city.
test.each<[ActiveLocation, title: string, line: string]>([
  [{ ...saved, address_name: 'Grandma', address_type: 'Other' }, 'Grandma', 'Bandra'],
  [{ ...saved, address_name: '', address_type: 'Work' }, 'Work', 'Bandra'],
  [{ ...point, locality: 'Juhu', city: 'Mumbai', address: 'Tara Road' }, 'Juhu', 'Tara Road'],
  [{ ...point, city: 'Mumbai', address: 'Tara Road' }, 'Mumbai', 'Tara Road'],
])('%j stands at the top as "%s" over "%s"', (place, title, line) =>
  expect(placeHeading(place)).toEqual({ title, line }),
);

// A missing locality stays undefined and the city steps in; null becomes an empty string, which
// counts as a locality and leaves the title empty.
test.each([
  ['Mumbai', {}],
  ['', { locality: null }],
  ['Juhu', { locality: 'Juhu' }],
])('the map service names a place, or at least its city: "%s"', (title, reply) => {
  const place = readGeocodedPlace({ city: 'Mumbai', ...reply })!;
  expect(placeHeading({ ...point, ...place }).title).toBe(title);
});

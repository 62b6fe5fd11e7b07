import type { OrderingType } from '@/core/store/types';

import type { Point } from '../data/places';
import { Refusal } from './refusal';

export type Query = Record<string, string | string[] | undefined>;

/** The value of a key, also when it came several times. */
export function text(query: Query, key: string): string {
  const value = query[key];
  return (Array.isArray(value) ? value[0] : value) ?? '';
}

/** A list travels as `key[]=a&key[]=b`, or as `key=a,b` in filters that a banner carries. */
export function list(query: Query, key: string): string[] {
  return [query[`${key}[]`], query[key]]
    .flat()
    .flatMap((value) => value?.split(',').filter(Boolean) ?? []);
}

export const isOn = (query: Query, key: string): boolean => text(query, key) === 'true';

export function point(query: Query): Point {
  const [lat, lon] = [text(query, 'lat'), text(query, 'lon')].map((value) =>
    value.trim() ? Number(value) : NaN,
  );
  if (!Number.isFinite(lat) || !Number.isFinite(lon)) {
    throw new Refusal(422, 'Please share your location.', { error_code: 'location_missing' });
  }
  return { lat: lat!, lon: lon! };
}

/** Food that goes to nobody's door because of a misspelt word would be paid for without an address. */
export function readMode(sent: unknown): OrderingType {
  if (sent === 'delivery' || sent === 'take_away') return sent;
  throw new Refusal(422, 'ordering_type is "delivery" or "take_away".');
}

/** Menus and carts call it `ordering_type`. */
export const orderType = (query: Query): OrderingType =>
  readMode(text(query, 'order_type') || text(query, 'ordering_type') || 'delivery');

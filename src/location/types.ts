import { listOf, needed, number, or, record, text, type Read } from '@/core/net/records';
import { readUserAddress } from '@/core/store/types';

declare module '@/core/store/types' {
  interface ActiveLocation {
    /** The device's position chose the place. */
    auto_detected?: boolean;
  }
}

export interface Point {
  lat: number;
  lon: number;
}

/** What stands at a point of the map. */
export type GeocodedPlace = Read<typeof readGeocodedPlace>;
export const readGeocodedPlace = record({
  /** All in one line. */
  address: or(text, ''),
  /** Missing where the reply has no such field: Home then names the city. Null is empty. */
  locality: (sent): string | undefined => (sent === undefined ? undefined : (text(sent) ?? '')),
  city: or(text, ''),
  state: or(text, ''),
  pincode: or(text, ''),
});

export type PlacePrediction = Read<typeof readPrediction>;
const readPrediction = record({ place_id: needed(text), description: or(text, '') });

export type PlacePredictions = Read<typeof readPredictions>;
export const readPredictions = record({
  predictions: or(listOf(readPrediction), []),
  /** Goes along with the next requests of the same search. */
  session_token: text,
});

export type PlaceLocation = Read<typeof readPlaceLocation>;
export const readPlaceLocation = record({
  lat: needed(number),
  lon: needed(number),
  Locality: or(text, ''),
});

/** A new or changed address as the backend takes it. */
export interface AddressFields {
  address_name: string;
  address_type: 'Home' | 'Work' | 'Other';
  house: string;
  building_name: string;
  delivery_area?: string;
  delivery_instruction?: string;
  pincode: string | number;
  lat: number;
  lon: number;
}

export type AddedAddress = Read<typeof readAddedAddress>;
export const readAddedAddress = record({ address: needed(readUserAddress) });

/** Where a map opens; its screens call the longitude `long`. */
export interface MapCoordinates {
  lat: number;
  long: number;
}

import type { UserAddress } from '@/core/store/types';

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
export interface GeocodedPlace {
  /** All in one line. */
  address: string;
  locality: string;
  city: string;
  state: string;
  pincode: string;
}

export interface PlacePrediction {
  place_id: string;
  description: string;
}

export interface PlacePredictions {
  predictions: PlacePrediction[];
  /** Goes along with the next requests of the same search. */
  session_token: string;
}

export interface PlaceLocation extends Point {
  Locality: string;
}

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

export interface AddedAddress {
  address: UserAddress;
  message: string;
}

/** Where a map opens; its screens call the longitude `long`. */
export interface MapCoordinates {
  lat: number;
  long: number;
}

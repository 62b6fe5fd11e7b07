/**
 * Shapes for finding, storing and checking a delivery address: AddressFields holds what describes
 * one, and UserAddress adds the id and locality to it.
 */
export interface GeocodedPlace {
  address: string;
  locality: string;
  city: string;
  state: string;
  pincode: string;
}

export interface AddressFields {
  address_name: string;
  address_type: 'Home' | 'Work' | 'Other';
  house: string;
  building_name: string;
  delivery_area: string;
  delivery_instruction: string | null;
  pincode: string;
  lat: number;
  lon: number;
}

export interface UserAddress extends AddressFields {
  id: number;
  locality: string;
  /** "35 Minutes"; only in a list asked for with a restaurant. */
  delivery_time?: string;
}

export interface PlacePredictions {
  predictions: { description: string; place_id: string }[];
  session_token: string;
}

/**
 * `Locality` has a capital here, unlike in the other types.
 */
export interface PlaceDetails {
  lat: number;
  lon: number;
  Locality: string;
}

export interface Serviceability {
  is_serviceable: boolean;
  /** Kilometres. */
  distance: number;
  message: string;
  /**
   * May be absent whatever `is_serviceable` says, so test for undefined, not for falsehood.
   */
  nearest_serviceable_outlet?: number;
}

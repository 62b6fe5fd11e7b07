/** A row of the searches for a place to name. */
export interface EateryHit {
  id: number | null;
  restaurant_id: number | null;
  /** Of a place that only the map service knows. */
  place_id: string | null;
  name: string;
  locality: string;
  image_url: string;
  /** What the person has marked it as. */
  status: 'been_to' | 'wishlist' | null;
  cuisines: string[];
  /** Kilometres. */
  distance: number;
}

/** What becomes of a place of the map service once somebody names it. */
export interface PlaceDetails {
  id: number;
  restaurant_id: number;
  place_id: string;
  name: string;
  locality: string;
  full_address: string;
  image_url: string;
  cuisines: string[];
  cost_for_two: number;
  lat: number;
  lon: number;
  merchant_id: number | null;
  chain_id: number | null;
}

/** What somebody thinks of a restaurant, as the marks of a row say it. Null for neither. */
type TrackStatus = 'been_to' | 'wishlist' | null;

export interface ListedRestaurant {
  name: string;
  location: string;
  /** Kilometres. */
  distance: number;
}

/** A row of the places where somebody has been. */
export interface BeenToEntry {
  id: number;
  restaurant_id: string;
  /** Null while it is locked. */
  score: number | null;
  restaurant: ListedRestaurant;
  /** Of whoever is looking. */
  current_user_status: TrackStatus;
}

/** A row of somebody's wishlist. */
export interface WishlistEntry {
  id: number;
  restaurant_id: string;
  restaurant: ListedRestaurant;
  distance: number;
  /** Of whose wishlist it is. */
  status: TrackStatus;
  current_user_status: TrackStatus;
}

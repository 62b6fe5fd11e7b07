/** A restaurant as every list of restaurants returns it. */
export interface ListingMerchant {
  id: number;
  name: string;
  chain_id?: number | null;
  chain_name?: string;
  /** The part of the town. */
  location?: string;
  background_image_url?: string | null;
  /** Stands in for a missing `background_image_url`. */
  image?: string | null;
  cuisines?: string[];
  /** Minutes. */
  delivery_time?: number | null;
  /** Kilometres. */
  distance?: number | null;
  /** Rupees for two. */
  average_spend?: number | null;
  offer_display_title?: string | null;
  open_now?: boolean;
  /** Takes orders for now. */
  on_demand?: boolean;
  is_pre_order?: boolean;
  pre_order_only?: boolean;
  /** "Opens at 07:00 PM" */
  next_open_time?: string | null;
  currently_available?: boolean;
  delivery_possible?: boolean;
  serviceable_after_delivery_radius_limit?: boolean;
  /** Carries the lowest-price promise. */
  morsle_exclusive?: boolean;
  has_free_delivery_offer?: boolean;
  is_saved?: boolean;
  is_been_to?: boolean;
}

/** Stands among the restaurants of a page that was asked for with `ask_recco_nudge`. */
export interface AskReccoNudge {
  id: 'ask_recco_nudge';
}

export interface ZeroStateMessage {
  type?: 'location_not_serviciable' | 'late_night_delivery_disabled' | (string & {});
  message?: string;
  /** "7:30 AM" */
  next_delivery_start_time?: string;
}

export interface ListingPage {
  merchants: (ListingMerchant | AskReccoNudge)[];
  has_next_page: boolean;
  current_page: number;
  /** Why nothing can be ordered. */
  zero_state_message?: ZeroStateMessage;
}

export const isMerchant = (entry: ListingMerchant | AskReccoNudge): entry is ListingMerchant =>
  entry.id !== 'ask_recco_nudge';

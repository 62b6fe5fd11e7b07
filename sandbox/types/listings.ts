export type OrderType = 'delivery' | 'take_away';

export interface ListingMerchant {
  id: number;
  name: string;
  chain_id: number | null;
  location: string;
  background_image_url: string;
  image: string;
  cuisines: string[];
  /** Minutes. */
  delivery_time: number;
  /** Kilometres. */
  distance: number;
  average_spend: number | null;
  offer_display_title: string;
  next_open_time: string;
  open_now: boolean;
  on_demand: boolean;
  is_pre_order: boolean;
  pre_order_only: boolean;
  currently_available: boolean;
  delivery_possible: boolean;
  serviceable_after_delivery_radius_limit: boolean;
  morsle_exclusive: boolean;
  has_free_delivery_offer: boolean;
  is_saved: boolean;
  is_been_to: boolean;
}

/** Stands among the restaurants of page 1 where the app may ask for a recommendation instead. */
export interface AskReccoNudge {
  id: 'ask_recco_nudge';
}

export interface ListingPage {
  merchants: (ListingMerchant | AskReccoNudge)[];
  has_next_page: boolean;
  current_page: number;
  zero_state_message?: ZeroStateMessage;
}

export interface ZeroStateMessage {
  type: 'late_night_delivery_disabled' | 'location_not_serviciable' | 'no_results';
  message: string;
  /** "7:30 AM" */
  next_delivery_start_time?: string;
}

export interface FilterGroup {
  id: string;
  name: string;
  filters: Record<string, unknown>;
  /** A group without options is one switch. */
  options?: { id: string | number; name: string }[];
  is_multiselect: boolean;
  show_on_filters: boolean;
}

export interface SortsAndFilters {
  sorts: { id: string; name: string }[];
  filters: FilterGroup[];
}

export interface Cuisine {
  id: number;
  name: string;
  image: string;
}

export interface MerchantCategory {
  id: number;
  title: string;
  merchants: ListingMerchant[];
  filters: Record<string, unknown>;
}

export interface Banner {
  id: number;
  title: string | null;
  description: string | null;
  image_url: string;
  is_clickable: boolean;
  filters?: Record<string, unknown>;
}

export interface ExploreSection {
  id: number;
  title: string;
  category_type: string;
  card_title: string;
  card_icon: string;
  page_title: string;
  page_subtitle: string;
  page_icon: string;
  page_bg_color: string;
  filters: Record<string, unknown>;
}

export interface SlotDay {
  /** "March 05 (Wednesday)" */
  id: string;
  /** `id`: "07:30 PM" */
  time_slots: { id: string; title: string; active: boolean }[];
}

export interface StaticUrls {
  support_url: string;
  cancellation_policy_page: string;
  faq_page: string;
}

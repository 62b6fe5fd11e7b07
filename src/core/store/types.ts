/**
 * Records that features share through the store. Only the fields that are read everywhere stand
 * here; the feature that owns a record adds the rest where its wire types are:
 *
 *     declare module '@/core/store/types' {
 *       interface CartInfo { cart_items?: CartLine[] }
 *     }
 */

export type Id = number | string;

export type OrderingType = 'delivery' | 'take_away';

/** The account as signing in returns it, merged with the social profile once that is known. */
export interface UserProfile {
  id: number;
  name?: string;
  email?: string;
  mobile?: string;
  country_code?: string;
  date_of_birth?: string | null;
  /** Only in memory: what is stored of the record leaves it out. */
  token?: string;
  new_user?: boolean;
  image_url?: string;
  profile_completed?: boolean;
  profile?: {
    username?: string;
    display_name?: string;
    bio?: string;
    status?: string;
    total_following?: number;
  };
}

export interface UserAddress {
  id: number;
  address_name: string;
  address_type?: string;
  house: string;
  building_name: string;
  delivery_area: string;
  delivery_instruction: string | null;
  locality?: string;
  pincode?: string;
  lat: number;
  lon: number;
  /** "35 Minutes"; only in a list asked for with a restaurant. */
  delivery_time?: string;
}

/** The place that listings, menus and the cart serve: a saved address, or a located place without id. */
export interface ActiveLocation extends Partial<UserAddress> {
  lat: number;
  lon: number;
  address?: string;
  city?: string;
  state?: string;
  serviceable?: boolean;
  isCurrentLocationServiceable?: boolean;
  /** Restored from the previous run. */
  prev_session?: boolean;
  /** Chosen in this run. */
  this_update?: boolean;
}

export interface ServiceabilityResult {
  is_serviceable?: boolean;
  distance?: number;
  message?: string;
  nearest_serviceable_outlet?: number;
}

export interface CartInfo {
  cart_id: number;
  ordering_type?: OrderingType;
  item_count: number;
  sub_total: number;
  gross_amount?: number;
}

export interface MerchantDetail {
  id: number;
  name: string;
  chain_id?: number;
}

export interface MenuItem {
  id: number;
  name: string;
}

export interface RestaurantMenu {
  items: Record<string, MenuItem>;
}

/** A day and slot that the user chose, or the schedule that the open cart already has. */
export type PreOrderSelection =
  | { strDate: string; strTime: { id: string } }
  | {
      strDate?: undefined;
      merchant_id: number;
      ordering_type: OrderingType;
      order_day: string;
      start_time: string;
      end_time: string;
    };

export interface AutoChangedOutlet {
  merchant_id: number;
  /** The cart was emptied on the way. */
  new_cart: boolean;
}

export interface StaticUrls {
  support_url: string;
  cancellation_policy_page: string;
  faq_page: string;
}

export interface FavOnboarding {
  status: boolean;
  current_stage: number;
  savings?: number;
  homeTabVisible?: boolean;
}

export interface FilterOption {
  id: Id;
  name: string;
  isSelected?: boolean;
}

export interface FilterGroup {
  id: string;
  name: string;
  filters: Record<string, unknown>;
  /** A group without options is one switch. */
  options?: FilterOption[];
  is_multiselect?: boolean;
  isSelected?: boolean;
}

export interface SortChoice {
  sort_by: string;
}

export interface PreOrderFilter {
  /** "05/03/2027 19:30 +530" */
  pre_order_start_time: string;
  pre_order_end_time: string;
  pre_order_available: true;
}

export interface ReferralDetail {
  referralCode: string;
  offerSavings: string | number;
  offerSavingsTitle: string;
  /** True for who came through a friend's link, false for the friend who is rewarded. */
  referralPopUp: boolean;
  fromUser?: string;
}

/** A screen that a notification or a link asked for, until the tab that holds it can open it. */
export interface DeepLinkTarget {
  route: string;
  params: Record<string, unknown>;
}

export interface ActiveOrderBumperItem {
  redirect_url: { id: number };
}

/** The badge of the feed's tab. */
export interface NudgeStatus {
  count: number;
  dot: boolean;
  new_user: boolean;
}

/** What pays tokens, and how many. */
export interface TokenSetting {
  title: string;
  tokens: number;
  status: string;
  event: string;
  eventsCount: number;
  name: string;
}

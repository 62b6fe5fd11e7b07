import {
  anyRecord,
  asSent,
  flag,
  id,
  listOf,
  needed,
  number,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';

/**
 * Records that features share through the store. Those that a reply brings have their reader here
 * too: a field more is a line more in its table. Of the others only the fields that are read
 * everywhere stand here; the feature that owns a record adds the rest where its wire types are:
 *
 *     declare module '@/core/store/types' {
 *       interface CartInfo { cart_items?: CartLine[] }
 *     }
 */

export type Id = number | string;

/**
 * The number of a restaurant's own page: 71014 for the merchant 1014, whom menus, carts and orders know.
 * Both are called `merchantId` where they are at home. Plain numbers pass as either, but neither as the other.
 */
export type PageId<Kind extends Id = Id> = Kind & { readonly isPage?: true };
export type MerchantId<Kind extends Id = Id> = Kind & { readonly isPage?: never };

export type OrderingType = 'delivery' | 'take_away';

/** The account as the backend returns it when a code is verified and when the account is read. */
export type UserInfo = Read<typeof readUserInfo>;
export const readUserInfo = record({
  id: needed(number),
  name: personName,
  email: text,
  /** Ten digits, without the country code. */
  mobile: text,
  country_code: text,
  /** ISO date. */
  date_of_birth: text,
  /** Only in memory: what is stored of the record leaves it out. */
  token: text,
  new_user: flag,
  /** The user's saved locations, passed on to product analytics as they are. */
  address: asSent,
});

/** How many places there are, and how many of them the person who looks has, too. */
const readPlaceCount = record({ count: or(number, 0), common: or(number, 0) });

/** What the social side of the platform adds to an account. */
export type SocialProfile = Read<typeof readSocialProfile>;
export const readSocialProfile = record({
  image_url: text,
  profile_completed: flag,
  profile: record({
    username: personName,
    display_name: personName,
    bio: text,
    status: text,
    verification_type: text,
    /** Followers. */
    total_follows: number,
    total_following: number,
    total_questions_asked: number,
    total_lists: number,
    been_to: readPlaceCount,
    wishlist: readPlaceCount,
    /** The name as the website writes it. */
    seo_title: text,
    /** What friends read when the profile is shared, with a link in it. */
    share_message: text,
  }),
});

/** The account, merged with the social profile once that is known. */
export interface UserProfile extends UserInfo, SocialProfile {}

export interface UserAddress extends Read<typeof readUserAddress> {}
export const readUserAddress = record({
  id: needed(number),
  address_name: or(text, ''),
  address_type: text,
  house: or(text, ''),
  building_name: or(text, ''),
  delivery_area: or(text, ''),
  delivery_instruction: text,
  locality: text,
  pincode: text,
  lat: needed(number),
  lon: needed(number),
  /** "35 Minutes"; only in a list asked for with a restaurant. */
  delivery_time: text,
});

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

export type ServiceabilityResult = Read<typeof readServiceability>;
export const readServiceability = record({
  is_serviceable: flag,
  /** Kilometres. */
  distance: number,
  message: text,
  nearest_serviceable_outlet: number,
});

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

export type StaticUrls = Read<typeof readStaticUrls>;
export const readStaticUrls = record({
  support_url: text,
  cancellation_policy_page: text,
  faq_page: text,
});

export interface FavOnboarding {
  status: boolean;
  current_stage: number;
  savings?: number;
  homeTabVisible?: boolean;
}

export interface FilterOption extends Read<typeof readFilterOption> {
  isSelected?: boolean;
}
const readFilterOption = record({ id: needed(id), name: or(text, '') });

export interface FilterGroup extends Read<typeof readFilterGroup> {
  options?: FilterOption[];
  isSelected?: boolean;
}
export const readFilterGroup = record({
  id: needed(text),
  name: or(text, ''),
  /** What the group narrows a list by. */
  filters: or(anyRecord, {}),
  /** A group without options is one switch. */
  options: listOf(readFilterOption),
  is_multiselect: flag,
  /** Whether a switch has a chip above the list, besides its row on the filter screen. */
  show_on_filters: flag,
});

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

/** Nobody delivers at this hour. */
export interface NightNews {
  message?: string;
  /** "7:30 AM" */
  next_delivery_start_time?: string;
}

/** Restaurants under one heading of the Home listing. */
export interface MerchantCategory {
  id: number;
  title: string;
}

/** An order or an open cart in the strip at the foot of the Home listing. */
export interface ActiveOrderBumperItem {
  redirect_url: ActiveOrderTarget;
}

export interface ActiveOrderTarget {
  /** Of the order or the cart. */
  id: number;
}

/** The badge of the feed's tab. */
export type NudgeStatus = Read<typeof readNudgeStatus>;
export const readNudgeStatus = record({
  count: or(number, 0),
  dot: or(flag, false),
  new_user: flag,
});

/** What pays tokens, and how many. */
export interface TokenSetting {
  title: string;
  tokens: number;
  status: string;
  event: string;
  eventsCount: number;
  name: string;
}

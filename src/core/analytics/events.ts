import { appEvents } from './appEvents';
import { orderingEvents } from './orderingEvents';
import { socialEvents } from './socialEvents';

/**
 * Every event that the app tracks, with the name under which Mixpanel, CleverTap and Singular
 * receive it. Reports are built on these names: misspelt ones stay.
 */
export const MixpanelEvents = { ...orderingEvents, ...socialEvents, ...appEvents } as const;

export type EventName = keyof typeof MixpanelEvents;

/** Firebase receives an event under its key, except these. */
const otherAppAnalyticsNames = {
  page_view: 'page_viewed',
  ordering_type: 'order_type_updated',
  add: 'add_to_cart',
  remove: 'removed_from_cart',
  detail: 'item_detail_viewed',
  view_cart: 'cart_viewed',
  initiate_checkout: 'checkout_initiated',
  initiate_payment: 'payment_initiated',
  select_time_slot: 'time_slot_selected',
  view_offer: 'offer_viewed',
  apply_offer: 'offer_applied',
  view_category: 'item_category_viewed',
  add_instruction: 'instruction_added',
  select_address: 'address_selected',
  update_address: 'address_updated',
  update_payment_method: 'payment_method_selected',
  api_error: 'error_message_shown',
  sort: 'sort_applied',
  filter: 'restaurant_filter_applied',
  see_all: 'category_filter_clicked',
  outlet_switch: 'outlet_switched',
  inititate_razorpay_payment: 'RZP_payment_initiated',
  purchase: 'Purchase',
  login: 'Login',
  logout: 'Logout',
  click_link: 'Click Link',
  item_liked: 'Item Liked',
  item_shared: 'Item Shared',
  restaurant_shared: 'Restaurant Shared',
  item_video_viewed: 'Item video viewed',
} as const;

/** Events without a name at Firebase. */
const unnamedInAppAnalytics = [
  'profile_update',
  'UXCamLink',
  'UserExperiorURL',
  'in_app_notification_clicked',
] as const;

type AppAnalyticsNames = {
  readonly [Name in EventName]: Name extends (typeof unnamedInAppAnalytics)[number]
    ? undefined
    : Name extends keyof typeof otherAppAnalyticsNames
      ? (typeof otherAppAnalyticsNames)[Name]
      : Name;
};

/** The events' names at Firebase; undefined for those that it doesn't know. */
export const AnalyticsEvents = {
  ...Object.fromEntries(Object.keys(MixpanelEvents).map((name) => [name, name])),
  ...otherAppAnalyticsNames,
  ...Object.fromEntries(unnamedInAppAnalytics.map((name) => [name, undefined])),
} as AppAnalyticsNames;

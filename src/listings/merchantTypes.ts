import { flag, id, listOf, needed, number, or, record, text, type Read } from '@/core/net/records';

/** A restaurant as every list of restaurants returns it. */
export type ListingMerchant = Read<typeof readMerchant>;
export const readMerchant = record({
  id: needed(number),
  name: or(text, ''),
  /** The number of its page among the posts. */
  feed_restaurant_id: id,
  chain_id: number,
  chain_name: text,
  /** The part of the town. */
  location: text,
  background_image_url: text,
  /** Stands in for a missing `background_image_url`. */
  image: text,
  cuisines: listOf(text),
  /** Minutes. */
  delivery_time: number,
  /** Kilometres. */
  distance: number,
  /** Rupees for two. */
  average_spend: number,
  offer_display_title: text,
  open_now: flag,
  /** Takes orders for now. */
  on_demand: flag,
  is_pre_order: flag,
  pre_order_only: flag,
  /** "Opens at 07:00 PM" */
  next_open_time: text,
  currently_available: flag,
  delivery_possible: flag,
  serviceable_after_delivery_radius_limit: flag,
  /** Carries the lowest-price promise. */
  morsle_exclusive: flag,
  has_free_delivery_offer: flag,
  /** For the store of marks (`core/marks`), as the next: what is drawn reads them there. */
  is_saved: flag,
  is_been_to: flag,
});

/** Stands among the restaurants of a page that was asked for with `ask_recco_nudge`. */
export interface AskReccoNudge {
  id: 'ask_recco_nudge';
}

const readEntry = (sent: unknown): ListingMerchant | AskReccoNudge | undefined =>
  (sent as AskReccoNudge | null)?.id === 'ask_recco_nudge'
    ? { id: 'ask_recco_nudge' }
    : readMerchant(sent);

/** Why nothing can be ordered. */
export type ZeroStateMessage = Read<typeof readZeroStateMessage>;
const readZeroStateMessage = record({
  /** "location_not_serviciable", "late_night_delivery_disabled" or another word. */
  type: text,
  message: text,
  /** "7:30 AM" */
  next_delivery_start_time: text,
});

export type ListingPage = Read<typeof readListingPage>;
export const readListingPage = record({
  merchants: or(listOf(readEntry), []),
  has_next_page: or(flag, false),
  zero_state_message: readZeroStateMessage,
});

export const isMerchant = (entry: ListingMerchant | AskReccoNudge): entry is ListingMerchant =>
  entry.id !== 'ask_recco_nudge';

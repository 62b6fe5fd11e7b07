import {
  flag,
  id,
  listOf,
  mapOf,
  needed,
  number,
  oneOf,
  or,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/net/records';

const chosen = listOf(record({ name: or(text, '') }));

export type CartLine = Read<typeof readCartLine>;
const readCartLine = record({
  id: needed(id),
  /** The dish's `id` in the menu. */
  item_id: needed(number),
  pos_item_id: text,
  name: or(text, ''),
  quantity: or(number, 0),
  item_price: number,
  subtotal: or(number, 0),
  /** What is left of `subtotal` after an offer, 0 for a gift. Missing when no offer touches it. */
  discounted_price: number,
  item_attribute: text,
  /** "autoadded" when an offer put it there. */
  status: text,
  pos_category_name: text,
  variations: chosen,
  addons: chosen,
  combos: chosen,
});

/** The offer that the cart has. */
const readReward = record({
  id,
  promotional_code: text,
  title: text,
  /**
   * "Rupees Off", "Free Delivery", "Free Item", "Free Item from Category", "BOGO", "BOGO - Buy 1,
   * Get 1"; any other word stands for a percentage.
   */
  reward_category: text,
  /** "app_referral_offers" for what a friend's order earned. */
  type: text,
  is_offer: flag,
  is_favourite_offer: flag,
});

/** A text for the person, or the names of the dishes that were taken out. */
const readMessage: Reader<string | string[] | undefined> = (sent) =>
  Array.isArray(sent) ? listOf(text)(sent) : text(sent);

/** Every request about a cart answers with the whole of it. */
type WholeCart = Read<typeof readCart>;
export const readCart = record({
  cart_id: needed(number),
  merchant_id: number,
  ordering_type: oneOf('delivery', 'take_away'),
  /** Equals `ordering_type`. */
  order_type: oneOf('delivery', 'take_away'),
  item_count: or(number, 0),
  /** Missing: not loaded yet. Empty: nothing in it. */
  cart_items: listOf(readCartLine),
  sub_total: or(number, 0),
  /** Missing when the offer lowers no price. */
  discounted_price_for_consumer: number,
  /** Missing while the cart has no bill. */
  gross_amount: number,
  gross_amount_round_up: number,
  /** Missing when nobody delivers. */
  delivery_charges: number,
  actual_delivery_charges: number,
  free_delivery_applied: flag,
  packaging_charges: number,
  packaging_charges_name: text,
  tax_breakdown: mapOf(number),
  discount_amount: number,
  /** Rupees that redeemed tokens take off. */
  token_amount: number,
  reward_applied: readReward,
  offer_suggestion: record({ id, promotional_code: text, title: text, percent_off: flag }),
  /** The automatic offer that is nearly reached. */
  offer_to_show_on_bottom_bumper: record({
    promotional_code: text,
    reward_category: text,
    /** Parts between asterisks are bold. */
    cart_page_message: text,
  }),
  cooking_instructions: text,
  /** Missing for an order for now. */
  schedule_time: text,
  is_serviceable: flag,
  message: readMessage,
  /** `message` names dishes that have just been taken out. */
  autoremoved_items: flag,
});

declare module '@/core/store/types' {
  interface CartInfo extends WholeCart {}
}

export type { CartInfo } from '@/core/store/types';

/** One option of a dish, as it is sent with it. */
export interface SelectedCustomization {
  type: string;
  item_id: number | string;
}

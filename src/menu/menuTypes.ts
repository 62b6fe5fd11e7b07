import { readCart } from '@/cart/cartTypes';
import { readMenuItem } from '@/cart/itemTypes';
import { readOffer } from '@/cart/offerTypes';
import {
  anyRecord,
  id,
  listOf,
  mapOf,
  needed,
  number,
  or,
  record,
  text,
  type Read,
} from '@/core/net/records';

const readEntry = record({ pos_item_id: needed(text), item_attribute: text });

export type MenuCategory = Read<typeof readCategory>;
const readCategory = record({
  items: or(listOf(readEntry), []),
  sub_category: or(
    listOf(
      record({ id, name: or(text, ''), category_name: text, items: or(listOf(readEntry), []) }),
    ),
    [],
  ),
});

/** An offer that the cart gets by itself once it fulfils the conditions. */
export type AutoAppliedOffer = Read<typeof readAutoAppliedOffer>;
const readAutoAppliedOffer = record({
  /** Missing for none. */
  minimum_order_value: number,
  /** "Free Delivery", "Rupees Off", "BOGO", "Deal of the Day"; any other word is a percentage. */
  reward_category_name: text,
  value: number,
  promotional_code: text,
  free_item: record({ name: or(text, '') }),
  /** What has to be in the cart for it. */
  offer_item_details: record({
    pos_category_id: text,
    pos_category_name: text,
    pos_item_id: text,
    item_ids: listOf(number),
    purchase_pos_category_id: text,
    purchase_pos_category_name: text,
    purchase_qty: number,
  }),
});

/** One outlet's menu for one way of ordering. */
type WholeMenu = Read<typeof readMenu>;
export const readMenu = record({
  /** The first one's categories are the order of the menu. */
  brands: or(
    listOf(
      record({
        categories: or(
          listOf(
            record({
              pos_category_id: needed(text),
              name: or(text, ''),
              category_id: number,
              item_count: number,
            }),
          ),
          [],
        ),
      }),
    ),
    [],
  ),
  /** By `pos_category_id`. */
  categories: or(mapOf(readCategory), {}),
  /** By `pos_item_id`. */
  items: or(mapOf(readMenuItem), {}),
  /** Its keys: "Vegetarian", "Non-vegetarian", "Includes Egg". */
  item_attributes: or(anyRecord, {}),
  offers: or(listOf(readOffer), []),
  banners: listOf(record({ image_url: text })),
  /** The picture that stands in for missing banners. */
  default_banners: text,
  free_items: record({
    /** The sub-total from which a gift can be claimed. */
    mov: number,
    free_item_offer_id: number,
    items: or(listOf(readMenuItem), []),
  }),
  auto_applied_offers: or(listOf(readAutoAppliedOffer), []),
  cart_details: readCart,
});

declare module '@/core/store/types' {
  interface RestaurantMenu extends WholeMenu {}
}

export type { RestaurantMenu } from '@/core/store/types';

import {
  flag,
  id,
  listOf,
  needed,
  number,
  or,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/net/records';

const optionFields = {
  id,
  /** Goes back with the dish that it is chosen for. Of an upsell it is the dish to add. */
  item_id: needed(id),
  /** "variations", "addons" or "combos"; goes back beside `item_id`. */
  type: or(text, ''),
  name: or(text, ''),
  display_price: or(number, 0),
  /** Missing when no offer lowers the price. */
  discounted_price: number,
  offer_related_tags: listOf(text),
  /** Of an upsell: its picture and mark. */
  image_url: text,
  item_attribute: text,
};

const groupFields = {
  name: or(text, ''),
  description: text,
  /** "radio" takes one choice, "checkbox" several. */
  type: or(text, ''),
  min: or(number, 0),
  /** No limit when missing. */
  max: number,
};

type OptionFields = Read<ReturnType<typeof record<typeof optionFields>>>;
type GroupFields = Read<ReturnType<typeof record<typeof groupFields>>>;

export interface OptionItem extends OptionFields {
  /** What choosing this variation brings with it. */
  addons?: OptionGroup[];
  variations?: OptionGroup[];
}

export interface OptionGroup extends GroupFields {
  items: OptionItem[];
}

const readGroups = listOf((sent) => readGroup(sent));
const readOption: Reader<OptionItem | undefined> = record({
  ...optionFields,
  addons: readGroups,
  variations: readGroups,
});
const readGroup: Reader<OptionGroup | undefined> = record({
  ...groupFields,
  items: or(listOf(readOption), []),
});

/** A dish as menus, upsells and gifts carry it. */
type Dish = Read<typeof readMenuItem>;
export const readMenuItem = record({
  id: needed(number),
  /** Its key among the items of the menu. */
  pos_item_id: text,
  pos_category_id: text,
  pos_category_name: text,
  name: or(text, ''),
  description: text,
  /** Empty for none. */
  image: text,
  full_image: text,
  item_price: number,
  /** Not counted when there are variations: the chosen one carries the price. */
  display_item_price: number,
  /** Missing when no offer lowers the price. */
  discounted_price: number,
  /** "veg", "non-veg" or "egg" */
  item_attribute: text,
  is_item_available: or(flag, false),
  is_out_of_stock: or(flag, false),
  is_pre_order: or(flag, false),
  /** When it can be ordered. */
  order_content: text,
  tags: listOf(record({ name: or(text, ''), colour_code: text })),
  offer_related_tags: listOf(text),
  variations: or(readGroups, []),
  addons: or(readGroups, []),
  combos: or(readGroups, []),
  upsell: or(readGroups, []),
  /** Only gifts carry these two. */
  is_serviceable: flag,
  pre_order: flag,
});

declare module '@/core/store/types' {
  interface MenuItem extends Dish {}
}

export type { MenuItem } from '@/core/store/types';

/*
 * Turns one dish into a menu item with its choices, tags, deal, availability and side suggestions.
 * The dish is first brought to the price of the moment, and everything after that works from this
 * copy. What looks random, such as some tags and suggestions, is derived from the dish's number,
 * so it stays the same from one request to the next.
 */
import type { MenuItem, OptionGroup } from '@/cart/itemTypes';

import { hash } from '../../random';
import type { KitchenOffer, MenuDish } from '../../records/carts';
import type { Sent } from '../../sent';
import type { Counter } from './cartLines';
import { choicesOf } from './choices';
import { asOfNow, availability, canBeHad } from './kitchenNews';
import { sidesOf } from './offers';

const HOT = /chilli|schezwan|guntur|kolhapuri|peri peri|pepper|vindaloo|balchao|laal maas|hot/i;
const TAGS = {
  bestseller: { name: 'Bestseller', colour_code: '#D01A1A' },
  hot: { name: 'Spicy', colour_code: '#DE8700' },
  new: { name: 'New', colour_code: '#19A427' },
  choice: { name: 'Chef’s choice', colour_code: '#7520A1' },
};

function tagsOf(dish: MenuDish) {
  // Of 25 possible values, 0 makes a dish new and 1 the chef's choice, so it can't be both.
  const luck = hash(`tag ${dish.posId}`) % 25;
  return [
    ...(dish.isBestseller ? [TAGS.bestseller] : []),
    ...(HOT.test(dish.name) ? [TAGS.hot] : []),
    ...(luck === 0 ? [TAGS.new] : luck === 1 ? [TAGS.choice] : []),
  ];
}

/** What an offer makes of the price of a single dish. */
function dealOn(dish: MenuDish, offers: readonly KitchenOffer[]) {
  // The first offer tied to this dish decides. A deal of 30% on 199 takes off 59.7, rounded to 60,
  // and leaves 139; another offer on a dish gives only a tag and no lower price.
  const offer = offers.find((one) => one.dish?.posId === dish.posId);
  if (!offer) return { discounted_price: null, offer_related_tags: [] };
  return offer.category === 'Deal of the Day'
    ? {
        discounted_price: dish.price - Math.round((dish.price * offer.value) / 100),
        offer_related_tags: [`${offer.value}% OFF`],
      }
    : { discounted_price: null, offer_related_tags: ['Buy 1 Get 1'] };
}

/** Small things that are offered with a dish; with one in five, and with some bestsellers. */
function upsellOf(
  dish: MenuDish,
  counter: Counter,
  offers: readonly KitchenOffer[],
): Sent<OptionGroup>[] {
  const luck = hash(`upsell ${dish.posId}`);
  // Looks at the price after any change by the kitchen, so a price change can move a dish across
  // the limit of 80.
  if (dish.price < 80 || luck % (dish.isBestseller ? 2 : 5) !== 0) return [];
  const sides = sidesOf(counter.restaurant);
  if (sides.some(({ posId }) => posId === dish.posId)) return [];
  // Picks where the run of sides starts. A bestseller with luck 38 and 12 sides starts at 38 % 7 =
  // 3 and takes 2 + 3 = 5 of them. The lower bound of 1 avoids a remainder by zero when there are
  // five sides or fewer.
  const first = luck % Math.max(1, sides.length - 5);
  const items = sides
    .slice(first, first + 2 + (luck % 5))
    .filter((side) => canBeHad(availability(side, counter.restaurant, counter)))
    .map((written) => {
      const side = asOfNow(written, counter.news);
      return {
        id: side.id,
        item_id: side.id,
        type: 'upsell',
        name: side.name,
        display_price: side.price,
        ...dealOn(side, offers),
        image_url: side.picture,
        item_attribute: side.attribute,
        addons: null,
        variations: null,
      };
    });
  return items.length > 0
    ? [{ name: 'Goes well with it', description: '', type: 'checkbox', min: 0, max: 5, items }]
    : [];
}

export function toMenuItem(
  written: MenuDish,
  counter: Counter,
  offers: readonly KitchenOffer[],
): Sent<MenuItem> {
  // Must come before the choices and the deal, since both are worked out from the dish's price.
  const dish = asOfNow(written, counter.news);
  const { variations, addons, combos } = choicesOf(dish);
  return {
    id: dish.id,
    pos_item_id: String(dish.posId),
    pos_category_id: String(dish.category.posId),
    pos_category_name: dish.category.name,
    name: dish.name,
    description: dish.description,
    image: dish.picture,
    // Wide, for the top of its sheet.
    full_image: dish.picture.replace('/dishes/', '/covers/'),
    item_price: dish.price,
    display_item_price: dish.price,
    ...dealOn(dish, offers),
    item_attribute: dish.attribute,
    ...availability(dish, counter.restaurant, counter),
    tags: tagsOf(dish),
    variations,
    addons,
    combos,
    upsell: upsellOf(dish, counter, offers),
    // Only gifts carry these two.
    is_serviceable: null,
    pre_order: null,
  };
}

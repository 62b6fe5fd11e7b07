/*
 * Puts together the whole menu of a restaurant as the app receives it. The category list, the
 * category contents and the dishes are sent apart and refer to each other by the numbers of
 * categories and dishes. Prices and availability come from the counter, while the offers passed in
 * supply the coupons, the free gifts and the deals that apply by themselves.
 */
import type {
  AutoAppliedOffer,
  MenuCategory as SentCategory,
  RestaurantMenu,
} from '@/menu/menuTypes';

import { bannerPicture, coverPicture } from '../../data/pictures';
import type { Restaurant } from '../../data/restaurants';
import type { KitchenOffer, MenuDish } from '../../records/carts';
import type { Sent } from '../../sent';
import type { Counter } from './cartLines';
import { categoriesOf, dishesOf, type MenuCategory } from './dishes';
import { toMenuItem } from './menuItems';
import { withoutRepeats } from './offers';
import { toOffer } from './offerTexts';

const LABELS = { veg: 'Vegetarian', 'non-veg': 'Non-vegetarian', egg: 'Includes Egg' } as const;

const toEntry = ({ posId, attribute }: MenuDish) => ({
  pos_item_id: String(posId),
  item_attribute: attribute,
});

/**
 * Parts without a name put their dishes straight into the category, the named ones become
 * subcategories. Their ids extend the category's number: 1203 gives 12030, 12031 and so on,
 * counted among the named parts alone.
 */
function toCategory({ posId, name, parts }: MenuCategory): Sent<SentCategory> {
  return {
    items: parts.filter((part) => !part.name).flatMap(({ dishes }) => dishes.map(toEntry)),
    sub_category: parts
      .filter((part) => part.name)
      .map((part, index) => ({
        id: posId * 10 + index,
        name: part.name,
        category_name: name,
        items: part.dishes.map(toEntry),
      })),
  };
}

/**
 * A minimum of 0 is sent as null. The details are there only when the offer is tied to a dish or a
 * category.
 */
function toAutoOffer(offer: KitchenOffer): Sent<AutoAppliedOffer> {
  const { category, dish, part } = offer;
  const place = part && { id: String(part.posId), name: part.name };
  // Only here must something be bought from the same category, so the purchase fields are filled
  // for this kind and stay null for a free item from a category.
  const isPair = category === 'BOGO';
  return {
    minimum_order_value: offer.minimum || null,
    reward_category_name: category,
    value: offer.value,
    promotional_code: offer.code,
    free_item: category === 'BOGO - Buy 1, Get 1' && dish ? { name: dish.name } : null,
    offer_item_details:
      dish || place
        ? {
            pos_item_id: dish ? String(dish.posId) : null,
            pos_category_id: place?.id ?? null,
            pos_category_name: place?.name ?? null,
            purchase_pos_category_id: (isPair && place?.id) || null,
            purchase_pos_category_name: (isPair && place?.name) || null,
            purchase_qty: isPair ? 1 : null,
            item_ids: [],
          }
        : null,
  };
}

const WITH_BANNER = ['Biryani', 'Pizza', 'Burgers', 'South Indian', 'Desserts', 'Healthy Food'];

/** Restaurants without banners of their own show the picture of their food. */
function bannersOf(restaurant: Restaurant): string[] {
  // Cuisines keep their order here, and the cover picture goes last: with Pizza as the only match,
  // the list is the pizza banner and then the cover.
  const banners = restaurant.kitchen.cuisines.filter((name) => WITH_BANNER.includes(name));
  return banners.length > 0 ? [...banners.map(bannerPicture), coverPicture(restaurant)] : [];
}

/** Who comes for one dish finds its category first. */
function inOrder(restaurant: Restaurant, wanted: number): readonly MenuCategory[] {
  const categories = categoriesOf(restaurant);
  const holds = ({ parts }: MenuCategory) =>
    parts.some(({ dishes }) => dishes.some(({ posId }) => posId === wanted));
  // Sorting a copy leaves the cached menu as it is. The sort is stable, so the category with the
  // wanted dish moves to the front and the rest keep their order; a number that matches no dish
  // changes nothing.
  return categories.toSorted((a, b) => Number(holds(b)) - Number(holds(a)));
}

export function menuOf(
  counter: Counter,
  offers: readonly KitchenOffer[],
  wantedDish: number,
): Omit<Sent<RestaurantMenu>, 'cart_details'> {
  const { restaurant } = counter;
  const dishes = dishesOf(restaurant);
  // This order reaches the app through the list under `brands`. The `categories` object can't
  // carry it, because whole-number keys of an object are enumerated in ascending order.
  const categories = inOrder(restaurant, wantedDish);
  // Its gifts are sent as full menu items, but with no offers passed in, so they show no deal, and
  // with their upsell emptied. Without such an offer the list is empty and its minimum and id are
  // null.
  const gift = offers.find(({ category }) => category === 'Free Item');
  return {
    brands: [
      {
        categories: categories.map(({ posId, id, name, parts }) => ({
          pos_category_id: String(posId),
          name,
          category_id: id,
          item_count: parts.reduce((sum, part) => sum + part.dishes.length, 0),
        })),
      },
    ],
    categories: Object.fromEntries(categories.map((one) => [one.posId, toCategory(one)])),
    items: Object.fromEntries(
      dishes.map((dish) => [dish.posId, toMenuItem(dish, counter, offers)]),
    ),
    item_attributes: Object.fromEntries(
      (['veg', 'non-veg', 'egg'] as const)
        .filter((attribute) => dishes.some((dish) => dish.attribute === attribute))
        .map((attribute) => [LABELS[attribute], attribute]),
    ),
    offers: withoutRepeats(offers).map((offer) => toOffer(offer)),
    banners: bannersOf(restaurant).map((image_url) => ({ image_url })),
    default_banners: coverPicture(restaurant),
    free_items: {
      mov: gift?.minimum ?? null,
      free_item_offer_id: gift?.id ?? null,
      items:
        gift?.gifts?.map((dish) => ({
          ...toMenuItem(dish, counter, []),
          upsell: [],
          is_serviceable: true,
          pre_order: restaurant.takesPreOrder,
        })) ?? [],
    },
    auto_applied_offers: offers.filter(({ isAuto }) => isAuto).map(toAutoOffer),
  };
}

import type { CartInfo, CartLine } from '@/cart/cartTypes';

import type { AutoAppliedOffer, RestaurantMenu } from '../menuTypes';

/** What the next offer still asks for. */
export type MissingForOffer =
  | { kind: 'gift'; amount: string }
  | {
      kind: 'offer';
      offer: AutoAppliedOffer;
      /** Rupees; missing when it is a dish that is missing. */
      amount?: string;
      /** How many dishes more to get one free; missing when that can't be told. */
      dishes?: number;
    };

export type MenuOffers = Pick<RestaurantMenu, 'free_items' | 'auto_applied_offers' | 'items'>;

const toPaise = (rupees: number): number => Math.round(rupees * 100);

/** Rupees between what the cart is worth and what it should be, to the paisa. */
const shortfall = (minimum: number, { sub_total: subTotal = 0 }: Partial<CartInfo>): number =>
  (toPaise(minimum) - toPaise(subTotal)) / 100;

/**
 * The offer to tell of: the cheapest one that the cart doesn't reach. One that asks for a category
 * is never passed over, nor is one without a minimum.
 */
function candidate(
  offers: readonly AutoAppliedOffer[],
  cart: Partial<CartInfo>,
): AutoAppliedOffer | undefined {
  return [...offers]
    .sort((a, b) => (a.minimum_order_value ?? 0) - (b.minimum_order_value ?? 0))
    .find(
      ({ minimum_order_value: minimum, offer_item_details: asked }) =>
        minimum === undefined ||
        shortfall(minimum, cart) > 0 ||
        asked?.pos_category_id !== undefined,
    );
}

interface Asked {
  offer: AutoAppliedOffer;
  lines: readonly CartLine[];
  isOf: (category: string | undefined) => (line: CartLine) => boolean;
  /** Rupees. */
  amount: number;
}

/** Whether the cart has the dish, or one of the category, that the offer names. */
function hasNamedDish({ offer, lines, isOf }: Asked): boolean {
  const { pos_category_id: category, pos_item_id: dish, item_ids } = offer.offer_item_details ?? {};
  if (category === undefined && dish === undefined) return false;
  return lines.some(
    (line) =>
      isOf(category)(line) ||
      (dish !== undefined && line.pos_item_id === dish) ||
      item_ids?.includes(line.item_id),
  );
}

/** Nothing is told of a pair before one of it is in the cart. */
function missingForPair(asked: Asked): MissingForOffer | null {
  const { offer, lines, isOf, amount } = asked;
  const { purchase_pos_category_id: category, purchase_qty: needed } =
    offer.offer_item_details ?? {};
  const bought = lines.filter(isOf(category));
  if (bought.length === 0 && !hasNamedDish(asked)) return null;

  const inCart = bought.reduce((sum, { quantity }) => sum + quantity, 0);
  const dishes =
    category !== undefined && needed !== undefined ? Math.trunc(needed) + 1 - inCart : undefined;
  if (amount > 0) return { kind: 'offer', offer, amount: amount.toFixed(2), dishes };
  // However much the cart is worth, a pair takes two.
  return dishes !== undefined && dishes > 0 ? { kind: 'offer', offer, dishes } : null;
}

function missingForDiscount(asked: Asked): MissingForOffer | null {
  const { offer, amount } = asked;
  if (!hasNamedDish(asked)) {
    if (offer.reward_category_name === 'Deal of the Day') return null;
    if (offer.offer_item_details?.pos_category_id !== undefined) return { kind: 'offer', offer };
  }
  return amount > 0 ? { kind: 'offer', offer, amount: amount.toFixed(2) } : null;
}

/**
 * What is missing for the restaurant's gifts or, where it has none, for its next automatic offer.
 * Null when there is nothing to tell, "allReached" when no further offer can follow.
 */
export function missingForNextOffer(
  { free_items: gifts, auto_applied_offers: offers, items }: MenuOffers,
  cart: Partial<CartInfo>,
): MissingForOffer | 'allReached' | null {
  if (gifts?.mov !== undefined) {
    const amount = shortfall(gifts.mov, cart);
    return amount < 1 ? null : { kind: 'gift', amount: amount.toFixed(2) };
  }
  const offer = candidate(offers, cart);
  if (!offer) return 'allReached';
  const asked: Asked = {
    offer,
    lines: cart.cart_items ?? [],
    isOf: (category) => (line) =>
      category !== undefined && items[line.pos_item_id ?? '']?.pos_category_id === category,
    amount: shortfall(offer.minimum_order_value ?? 0, cart),
  };
  return offer.reward_category_name === 'BOGO' ? missingForPair(asked) : missingForDiscount(asked);
}

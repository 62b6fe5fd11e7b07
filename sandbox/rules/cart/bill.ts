/*
 * Adds up the bill of a cart from its priced lines: food less the discount, less tokens, then
 * delivery, packaging and taxes on top. The order of the steps matters, because tokens are limited
 * by the food after the discount, and the tax on delivery follows from whether an offer pays for
 * it.
 */
import type { Restaurant } from '../../data/restaurants';
import type { KitchenOffer, OpenCart } from '../../records/carts';
import type { Person } from '../../records/people';
import { savingOf, spentOn, type PricedLine } from '../people/rewards';
import { rupeesInTokens, TOKEN_SHARE } from '../people/tokens';

const paise = (amount: number): number => Math.round(amount * 100) / 100;

/** The way that the basic fee covers; every further kilometre costs more. */
const NEAR = 2;
const NEAR_FEE = 25;
const FEE_PER_KM = 8;

/**
 * Each kilometre begun beyond `NEAR` counts in full: 3.4 km cost 25 + 2 × 8 = 41. Up to 2 km it
 * stays at 25.
 */
const deliveryFee = (distance: number): number =>
  NEAR_FEE + Math.max(0, Math.ceil(distance - NEAR)) * FEE_PER_KM;

/** Nothing, or so much for each order. */
const packagingFee = ({ id }: Restaurant): number => [0, 10, 15, 25][id % 4]!;

/** What somebody pays for a cart, in rupees. */
export function billOf(
  cart: OpenCart,
  lines: readonly PricedLine[],
  {
    restaurant,
    person,
    distance,
    reward,
    offers,
  }: {
    restaurant: Restaurant;
    person: Person | null;
    /** Kilometres; 0 while nobody knows where the food shall go. */
    distance: number;
    reward: KitchenOffer | null;
    offers: readonly KitchenOffer[];
  },
) {
  const subTotal = lines.reduce((sum, { price, quantity }) => sum + price * quantity, 0);
  const saving = reward && savingOf(reward, lines, cart.orderType);
  const discount = saving?.amount ?? 0;
  const food = subTotal - discount;
  // Limited both by what the person's tokens are worth and by a share of the food, rounded down to
  // whole rupees.
  const tokens =
    cart.redeemsTokens && person
      ? Math.min(rupeesInTokens(person), Math.floor(food * TOKEN_SHARE))
      : 0;

  const isDelivered = cart.orderType === 'delivery';
  // Without such an offer the threshold is Infinity, which no sum reaches.
  const freeFrom = offers.find(({ category }) => category === 'Free Delivery')?.minimum ?? Infinity;
  const isFree = isDelivered && !cart.refusesOffers && spentOn(lines) >= freeFrom;
  const fee = isDelivered ? deliveryFee(distance) : 0;
  const delivery = isFree ? 0 : fee;
  const packaging = packagingFee(restaurant);
  // Tokens don't lower the tax: ₹400 of food with ₹40 in tokens is still taxed on 400, which gives
  // 20. Free delivery carries no tax, as `delivery` is 0 then.
  const taxes = {
    item_taxes: paise(food * 0.05),
    service_tax: 0,
    packaging_tax: paise(packaging * 0.05),
    delivery_taxes: paise(delivery * 0.18),
  };
  const tax = Object.values(taxes).reduce((sum, one) => sum + one, 0);
  return {
    subTotal,
    saving,
    discount,
    tokens,
    isDelivered,
    isFree,
    fee,
    delivery,
    packaging,
    taxes,
    total: paise(food - tokens + delivery + packaging + tax),
  };
}

/*
 * Words offers for the places where the app shows them: coupon lists, the reward on a cart, a
 * suggestion, and a nudge to spend more. What an offer is worth is worked out by the rewards code
 * from the priced lines; here it is only compared and described.
 */
import type { Offer } from '@/cart/offerTypes';

import type { KitchenOffer, OpenCart } from '../../records/carts';
import type { Sent } from '../../sent';
import { savingOf, spentOn, type PricedLine } from '../people/rewards';

const typeOf = ({ kind }: KitchenOffer): string =>
  kind === 'referral' ? 'app_referral_offers' : 'merchant_offers';

/** An offer as lists of coupons show it. Without a cart it saves nothing yet. */
export function toOffer(
  offer: KitchenOffer,
  cart?: { lines: readonly PricedLine[]; orderType: OpenCart['orderType'] },
): Sent<Offer> {
  // Undefined without a cart, null when the offer gives this cart nothing. Only null disables an
  // offer, and a free item stays enabled even then.
  const saving = cart && savingOf(offer, cart.lines, cart.orderType);
  const wantsGift = offer.category === 'Free Item';
  return {
    id: offer.id,
    promotional_code: offer.code,
    title: offer.title,
    savings: saving?.amount ?? 0,
    minimum_order_value: offer.minimum || null,
    maximum_discount: offer.cap,
    is_enabled: !cart || wantsGift || saving !== null,
    is_favourite_offer: offer.kind === 'favourite',
    category: offer.category,
    type: typeOf(offer),
  };
}

export const toReward = (offer: KitchenOffer) => ({
  id: offer.id,
  promotional_code: offer.code,
  title: offer.title,
  reward_category: offer.category,
  type: typeOf(offer),
  is_offer: offer.kind !== 'favourite',
  is_favourite_offer: offer.kind === 'favourite',
});

/** What a cart without an offer could have at once. */
export function suggestionFor(
  cart: OpenCart,
  lines: readonly PricedLine[],
  offers: readonly KitchenOffer[],
) {
  const amount = (offer: KitchenOffer) => savingOf(offer, lines, cart.orderType)?.amount ?? 0;
  // Of equal savings the earlier offer wins, as the sort is stable. Nothing is returned when no
  // offer saves anything.
  const [best] = offers
    .filter((offer) => offer.kind !== 'referral' && amount(offer) > 0)
    .toSorted((a, b) => amount(b) - amount(a));
  return (
    best && {
      id: best.id,
      promotional_code: best.code,
      title: best.title,
      percent_off: best.category === 'Percentage Off',
    }
  );
}

/** The offer that would come by itself, and what is missing for it. */
export function nextOffer(lines: readonly PricedLine[], offers: readonly KitchenOffer[]) {
  const spent = spentOn(lines);
  // Takes the nearest minimum still out of reach. With 180 spent and minimums of 199 and 399 it is
  // 199, and the message asks for 19 more. An offer whose minimum is met exactly no longer counts.
  const next = offers
    .filter(({ isAuto, minimum }) => isAuto && minimum > spent)
    .toSorted((a, b) => a.minimum - b.minimum)[0];
  return (
    next && {
      promotional_code: next.code,
      reward_category: next.category,
      cart_page_message: `Add items worth *₹${next.minimum - spent}* more. ${next.title}`,
    }
  );
}

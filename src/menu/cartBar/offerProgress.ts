import type { CartInfo } from '@/cart/cartTypes';

import { missingForNextOffer, type MenuOffers, type MissingForOffer } from './nextOffer';

/** How far a cart has come with the restaurant's offers, as the cart bar tells it. */
export interface OfferProgress {
  missing: MissingForOffer | null;
  /** The person has seen that the cart got its offer. */
  isTold: boolean;
  /** What has just happened: the cart got an offer, or holds the last one that there is. */
  news?: 'firstOffer' | 'lastOffer';
}

export const noProgress: OfferProgress = { missing: null, isTold: false };

/** Runs whenever the number of dishes in the cart has changed. */
export function followCart(
  before: OfferProgress,
  menu: MenuOffers,
  cart: Partial<CartInfo>,
): OfferProgress {
  // An emptied cart slides out of view with the words that it has.
  if (!cart.item_count) return { missing: before.missing, isTold: false };
  const hasOffer = cart.reward_applied !== undefined;
  if (hasOffer && !before.isTold) return { missing: null, isTold: true, news: 'firstOffer' };
  if (hasOffer && menu.auto_applied_offers.length === 1) return { missing: null, isTold: true };

  const next = missingForNextOffer(menu, cart);
  if (next !== 'allReached') return { missing: next, isTold: hasOffer };
  return { missing: null, isTold: hasOffer, ...(hasOffer && { news: 'lastOffer' }) };
}

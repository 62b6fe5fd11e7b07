/*
 * Follows the cart's offers for the cart bar, starts the celebration of a first offer and reports
 * both news and missing amounts to analytics. A changed dish count runs followCart during the
 * render, and the new progress then sets off the reporting effect.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { useBriefly } from '@/ui/frame/useBriefly';

import type { MenuOffers } from './nextOffer';
import { followCart, noProgress } from './offerProgress';

const CELEBRATION_MS = 3000;

/** What the cart has gained from the restaurant's offers, and what is missing for the next one. */
export function useOfferProgress(menu: MenuOffers) {
  const cart = useAppSelector(({ cartReducer }) => cartReducer.cart);
  const count = cart.item_count ?? 0;
  const [counted, setCounted] = useState(0);
  const [progress, setProgress] = useState(noProgress);
  const [isCelebrating, celebrate] = useBriefly(CELEBRATION_MS);
  // State set during a render makes React render again at once, before the old progress is shown.
  // The count has to be stored along with it, or this condition would stay true and loop.
  if (count !== counted) {
    const next = followCart(progress, menu, cart);
    setCounted(count);
    setProgress(next);
    if (next.news === 'firstOffer') celebrate();
  }

  const wasShown = useRef(false);
  // Reads the latest cart and count without making them reasons to run the effect again.
  const report = useEffectEvent(() => {
    const restaurant = {
      Merchant_ID: cart.merchant_id,
      Merchant_name: store.getState().cartReducer.activeRestaurant.name,
    };
    if (progress.news) {
      void combinedEvents('offer_auto_applied', {
        ...restaurant,
        Cart_ID: cart.cart_id,
        Cart_value: cart.sub_total,
        Offer_ID: cart.reward_applied?.id,
        Offer_type: cart.reward_applied?.reward_category,
        Promo_code: cart.reward_applied?.promotional_code,
      });
    }
    // Sent once per mount. The count keeps out the words that an emptied cart still holds.
    if (progress.missing && count > 0 && !wasShown.current) {
      wasShown.current = true;
      void combinedEvents('auto_apply_bumper_shown', { ...restaurant, Auto_apply_status: false });
    }
  });
  useEffect(() => report(), [progress]);

  return { cart, progress, isCelebrating };
}

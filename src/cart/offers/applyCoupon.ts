import { apiEndpoints } from '@/core/net/endpoints';
import { listOf } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { setOfferAppliedData } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';

import { postChosenOffer } from '../cartOffers';
import { deleteOffer, isNo, postOffer } from '../cartRequests';
import type { CartInfo } from '../cartTypes';
import { changeCart, presentOrder } from '../changeCart';
import type { MenuItem } from '../itemTypes';
import { readOffer, type Offer } from '../offerTypes';
import { sortAvailableCoupons } from '../sortAvailableCoupons';

/** What can be had on the open cart, the best first; null when that can't be told. */
export async function fetchCoupons(signal: AbortSignal): Promise<Offer[] | null> {
  const { merchantId, cartId, orderingType } = presentOrder();
  const { data } = await getRequestCall(
    apiEndpoints.GET_AVAILABLE_OFFERS,
    {
      merchant_id: merchantId,
      ordering_type: orderingType,
      cart_id: cartId,
      show_favourite_offer: true,
    },
    'v1/',
    { read: listOf(readOffer), signal },
  );
  return data && sortAvailableCoupons(data, store.getState().cartReducer.cart);
}

export type CouponOutcome =
  | { kind: 'applied'; saved: number | undefined }
  /** The coupon gives a dish that has to be chosen and put into the cart first. */
  | { kind: 'giftMissing'; gift: MenuItem }
  | { kind: 'refused'; message: string };

/** A coupon of the list, or the reward that a cart has. */
type Named = Partial<Pick<Offer, 'id' | 'type' | 'promotional_code'>>;

/** What a friend's order earned is known by its code alone. */
const nameOf = ({ id, type, promotional_code: code }: Named) =>
  id === undefined || type === 'app_referral_offers' ? { offer_code: code } : { offer_id: id };

const isSame = (one: Named, other: Named = {}): boolean =>
  String(one.id) === String(other.id) && one.promotional_code === other.promotional_code;

/**
 * Puts a coupon on the cart in place of the one that it has, which the cart page then celebrates.
 * Without an offer the typed code counts. Nobody loses a good coupon to one that is refused or never arrives.
 */
export async function applyCoupon(offer: Offer | null, typed: string): Promise<CouponOutcome> {
  const coupon = offer ? nameOf(offer) : { offer_code: typed || null };
  let before: CartInfo['reward_applied'];
  // A change of its own: when the new coupon is refused, the total is the one without the old.
  void changeCart({
    send: async (order, cart) => {
      before = cart?.reward_applied;
      return order.cartId !== null && before ? deleteOffer(order) : null;
    },
  });
  const reply = await changeCart({
    send: async (order) => (order.cartId === null ? null : postChosenOffer(order, coupon)),
  });
  if (reply?.cart) return { kind: 'applied', saved: reply.cart.discount_amount };
  const { found } = reply ?? {};
  const isThere = found?.reward_applied && !isSame(found.reward_applied, before);
  if (isThere) {
    store.dispatch(setOfferAppliedData(found));
    return { kind: 'applied', saved: found.discount_amount };
  }
  const isBare = found ? !found.reward_applied : isNo(reply);
  if (before && isBare) {
    const old = nameOf(before);
    await changeCart({ send: (order) => postOffer(order, old) });
  }

  const { pos_item_id: key, message = strings.lblSomethingWent } = reply?.refusal ?? {};
  const gift = key === undefined ? undefined : store.getState().cartReducer.menuItems.items?.[key];
  return gift ? { kind: 'giftMissing', gift } : { kind: 'refused', message };
}

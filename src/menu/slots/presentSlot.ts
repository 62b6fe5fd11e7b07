import type { CartInfo } from '@/cart/cartTypes';
import { wishes, wishOf } from '@/cart/wishes';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import type { PreOrderSelection } from '@/core/store/types';
import { formatIndianTime } from '@/core/util/dates';
import { useWatched } from '@/platform/watched';

/** The slot that a cart has, as the menu keeps it. */
export function slotOfCart({
  merchant_id: merchantId,
  schedule_time: date,
  ordering_type: mode = 'delivery',
}: Partial<CartInfo>): PreOrderSelection | null {
  if (!date || merchantId === undefined) return null;
  const time = formatIndianTime(date, 'HH:mm');
  return {
    merchant_id: merchantId,
    ordering_type: mode,
    order_day: formatIndianTime(date, 'DD MMMM'),
    start_time: time,
    end_time: time,
  };
}

/** When the open order is for: what was wished last, or else what the cart has. Null for an order for now. */
export function presentSlot(): PreOrderSelection | null {
  const { activeMerchant: merchantId, cartId, cart } = store.getState().cartReducer;
  const wished = wishOf('slot', { merchantId, cartId });
  return wished === undefined ? slotOfCart(cart) : wished;
}

/** Dishes come and go without a word about the slot. */
const hasSameSlot = (a: Partial<CartInfo>, b: Partial<CartInfo>): boolean =>
  a.schedule_time === b.schedule_time &&
  a.merchant_id === b.merchant_id &&
  a.ordering_type === b.ordering_type;

export function usePresentSlot(): PreOrderSelection | null {
  const all = useWatched(wishes);
  const wished = useAppSelector(({ cartReducer: { activeMerchant: merchantId, cartId } }) =>
    wishOf('slot', { merchantId, cartId }, all),
  );
  const cart = useAppSelector(({ cartReducer }) => cartReducer.cart, hasSameSlot);
  return wished === undefined ? slotOfCart(cart) : wished;
}

/** By what they say: each reading of a cart makes a new record of its slot. */
export const isSameSlot = (a: PreOrderSelection | null, b: PreOrderSelection | null): boolean =>
  JSON.stringify(a) === JSON.stringify(b);

/** The slot as menus are asked for. */
export function slotQuery(slot: PreOrderSelection | null, cart: Partial<CartInfo>) {
  if (!slot) return {};
  if (slot.strDate !== undefined) {
    return { pre_order_date: slot.strDate, pre_order_time: slot.strTime.id };
  }
  const date = cart.schedule_time;
  return {
    pre_order_date: formatIndianTime(date, 'MMMM DD, YYYY (dddd)'),
    pre_order_time: formatIndianTime(date, 'hh:mm A'),
  };
}

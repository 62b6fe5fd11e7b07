import { CART_OPENS_AFTER_MS, takeUpCart } from '@/cart/takeUpCart';
import { sameId } from '@/core/sameId';
import { cartAt } from '@/core/session/merchantCarts';
import { sessionNumber } from '@/core/session/sessionEnd';
import { setOrderingType } from '@/core/store/cartSlice';
import { setClickSaveList } from '@/core/store/feedSlice';
import { setDeepLinking, setReferralDetail } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import type { DeepLinkTarget, Id } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { askForOrder } from '@/orders/api';
import { showDialog } from '@/platform/dialogs/dialogs';
import { closeLayers } from '@/ui/popups/layers';

import { open, type Errand } from './errands';

/** The tab that can open it does so as soon as the person is there. The latest target wins. */
function leave(target: DeepLinkTarget | undefined): void {
  if (!target) return;
  closeLayers();
  store.dispatch(setClickSaveList(false));
  store.dispatch(setDeepLinking(target));
}

/** Opens the details of an order, or says that they can't be had. */
export async function getOrderSummary(orderId: Id): Promise<void> {
  const { data: item, message } = await askForOrder(orderId);
  if (item) leave(open('OrderDetails', { item }).target);
  else showToastMessage({ type: AlertType.Error, title: message.message });
}

/** Nothing would show the dishes that somebody has begun to choose there: they decide. */
async function openCart(cart: NonNullable<Errand['cart']>, target: Errand['target']) {
  const session = sessionNumber();
  const begun = await cartAt(cart.merchant_id);
  const goOn = () => {
    if (session !== sessionNumber()) return;
    void takeUpCart(cart);
    setTimeout(leave, CART_OPENS_AFTER_MS, target);
  };
  if (begun === null || sameId(begun, cart.id)) return goOn();
  showDialog({
    title: 'Open another cart?',
    message: 'It would take the place of the one that you have begun at the same restaurant.',
    buttons: [
      { text: 'Keep mine', style: 'cancel' },
      { text: 'Open it', onPress: goOn },
    ],
  });
}

/** Does what a link or a notification asks for. */
export function runErrand({ target, orderId, orderingType, cart, referral }: Errand): void {
  if (referral) store.dispatch(setReferralDetail(referral));
  if (orderingType) store.dispatch(setOrderingType(orderingType));
  if (orderId) void getOrderSummary(orderId);
  if (cart) void openCart(cart, target);
  else leave(target);
}

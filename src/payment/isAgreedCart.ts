import { setRefreshCart } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { CartInfo } from '@/core/store/types';
import { AlertType, type AlertKind } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';
import { showToastMessage } from '@/core/util/toast';

import { shownOrder } from './shownOrder';

type Cart = Partial<CartInfo>;

/**
 * The cart lies above this feature: it says how it is read right before an order, and whether that worked, or the
 * backend's words against it.
 */
let confirmCart = async (): Promise<boolean | string> => true;
export const confirmCartBy = (way: typeof confirmCart): void => {
  confirmCart = way;
};

const tell = (type: AlertKind, message: string): void => showToastMessage({ type, message });

/**
 * Whether the cart is still what the page showed when its button was pressed. Nobody orders other dishes
 * or pays another total unasked: the person is told, and presses again.
 */
export function isAsShown(shown: Cart): boolean {
  const { cart } = store.getState().cartReducer;
  const { gross_amount: total, autoremoved_items: isReduced, message: names } = cart;
  // Its page says that nothing is in it, or that it couldn’t be read.
  if (total === undefined) return false;
  if (total !== shown.gross_amount) {
    const why = isReduced && Array.isArray(names) ? `${names.join(', ')} ran out. ` : '';
    const message = `${why}Your total is ${rupees(total)} now. Please press again to pay it.`;
    tell(AlertType.Info, message);
    return false;
  }
  // One that has taken the place of a cart that is gone may say the same.
  const isSame =
    cart.cart_id === shown.cart_id && shownOrder(cart).terms === shownOrder(shown).terms;
  if (!isSame) tell(AlertType.Info, 'Your cart has changed. Please look at it and press again.');
  return isSame;
}

/** Why a cart can't be brought to its address now, such as a slot that has passed. A pickup is up to the backend. */
function whyNotBrought({ order_type: mode, is_serviceable: is, message }: Cart): string | null {
  if (mode !== 'delivery' || is !== false) return null;
  return typeof message === 'string' && message !== '' ? message : strings.lblSomethingWent;
}

/**
 * Whether the cart is still what the page showed, right before an order: the backend is asked what it is by now.
 * `isThere` says whether the person is still on the page of the button.
 */
export async function isAgreedCart(shown: Cart, isThere: () => boolean): Promise<boolean> {
  const answer = await confirmCart();
  if (!isThere()) return false;
  const { cart } = store.getState().cartReducer;
  const { cart_items: lines, gross_amount: total } = cart;
  const isRead = lines?.length === 0 || (answer === true && total !== undefined);
  const words = typeof answer === 'string' ? answer : strings.lblSomethingWent;
  const why = isRead ? whyNotBrought(cart) : words;
  if (why === null) return isAsShown(shown);
  tell(AlertType.Error, why);
  // Its page, which may lie below, finds out what is the matter.
  store.dispatch(setRefreshCart(true));
  return false;
}

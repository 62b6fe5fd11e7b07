import { setRefreshCart } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { CartInfo } from '@/core/store/types';
import { AlertType, type AlertKind } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';
import { showToastMessage } from '@/core/util/toast';

import { shownOrder } from './shownOrder';

type Cart = Partial<CartInfo>;

/** The cart lies above this feature: it says how it is read right before an order, and whether that worked. */
let confirmCart = async (): Promise<boolean> => true;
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
  const isSame = shownOrder(cart).terms === shownOrder(shown).terms;
  if (!isSame) tell(AlertType.Info, 'Your cart has changed. Please look at it and press again.');
  return isSame;
}

/**
 * The same right before an order, for which the backend is asked what the cart is by now. `isThere` says
 * whether the person is still on the page of the button.
 */
export async function isAgreedCart(shown: Cart, isThere: () => boolean): Promise<boolean> {
  const isKnown = await confirmCart();
  if (!isThere()) return false;
  const { cart_items: lines, gross_amount: total } = store.getState().cartReducer.cart;
  if (lines?.length === 0 || (isKnown && total !== undefined)) return isAsShown(shown);
  tell(AlertType.Error, strings.lblSomethingWent);
  // Its page, which may lie below, finds out what is the matter.
  store.dispatch(setRefreshCart(true));
  return false;
}

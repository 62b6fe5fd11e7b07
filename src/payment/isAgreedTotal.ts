import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { rupees } from '@/core/text/rupees';
import { showToastMessage } from '@/core/util/toast';

/**
 * Whether the cart still comes to what the button said when it was pressed. Nobody pays another total
 * unasked: the person is told of it, and presses again.
 */
export function isAgreedTotal(shown: number | undefined): boolean {
  const { gross_amount: total } = store.getState().cartReducer.cart;
  if (total === shown) return true;
  if (total !== undefined) {
    const message = `Your total is ${rupees(total)} now. Please press again to pay it.`;
    showToastMessage({ type: AlertType.Info, message });
  }
  return false;
}

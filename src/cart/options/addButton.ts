import { strings } from '@/core/tables/strings';

import { chosenUpsells, isAddonsInvalid, myBill } from './chosenOptions';
import type { ChosenDish } from './dishChoices';

/** Either a button, or in its place a notice that tells when the dish can be had. */
export type AddButton = { label: string; isDisabled: boolean } | { notice: string };

/** `isServed`: the outlet takes an order for this place, now or for later. */
export function addButton(dish: ChosenDish, isServed: boolean): AddButton {
  const {
    is_item_available: isAvailable,
    is_out_of_stock: isSoldOut,
    is_pre_order: isPreOrder,
    order_content: when,
  } = dish;
  if (!isAvailable && when !== '') {
    const reason = isPreOrder ? strings.lblPreOrderOnly : strings.lblCurrentlyUnavailable;
    return { notice: when === undefined ? reason : `${reason}: ${when}` };
  }
  const isDisabled = !isAvailable || isSoldOut || !isServed || isAddonsInvalid(dish);
  if (!isAvailable) return { label: strings.lblUnavailable, isDisabled };
  if (isSoldOut) return { label: strings.lblSoldOut, isDisabled };
  // The price is the dish's own; what goes into the cart beside it is named beside it.
  const beside = chosenUpsells(dish).reduce((total, { display_price: price }) => total + price, 0);
  const others = beside > 0 ? ` + ₹${beside.toFixed(2)}` : '';
  return { label: `${strings.lblAddItem} (₹${myBill(dish)})${others}`, isDisabled };
}

import type { MenuItem } from '@/cart/itemTypes';

export interface DishState {
  /** What stands under the picture: the buttons, a word, or nothing. */
  control: 'stepper' | 'SOLD OUT' | 'UNAVAILABLE' | 'none';
  isFaint: boolean;
  isForLater: boolean;
}

const state = (control: DishState['control'], isFaint = false, isForLater = false): DishState => ({
  control,
  isFaint,
  isForLater,
});

/** Whether a dish can be had, as its row in the menu shows it. */
export function dishStateOf({
  is_item_available: isAvailable,
  is_out_of_stock: isSoldOut,
  is_pre_order: isPreOrder,
}: Pick<MenuItem, 'is_item_available' | 'is_out_of_stock' | 'is_pre_order'>): DishState {
  if (isAvailable) return isSoldOut ? state('SOLD OUT', true) : state('stepper');
  return isPreOrder ? state('none', false, !isSoldOut) : state('UNAVAILABLE', true);
}

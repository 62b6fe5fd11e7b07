import { setActiveItemDetails } from '@/core/store/cartSlice';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';

import type { MenuItem } from '../itemTypes';
import { changeAt, type ChosenDish, type ChosenGroup } from './dishChoices';

/** The dish in the sheet. Its choices live in the store for as long as the sheet is open. */

const withChoices = (active: Partial<MenuItem>, dish: ChosenDish): ChosenDish =>
  active.id === dish.id ? (active as ChosenDish) : dish;

export const useActiveDish = (dish: ChosenDish): ChosenDish =>
  useAppSelector(({ cartReducer }) => withChoices(cartReducer.activeItemDetails, dish));

/** With choices that are newer than what was drawn; as it was drawn once the sheet is closed. */
export const latestChoices = (dish: ChosenDish): ChosenDish =>
  withChoices(store.getState().cartReducer.activeItemDetails, dish);

/** Starts from the latest choices: several can be made before the next drawing. */
export function changeGroup(
  list: 'variations' | 'addons' | 'combos' | 'upsell',
  place: number,
  change: (group: ChosenGroup) => ChosenGroup,
): void {
  const dish: Partial<ChosenDish> = store.getState().cartReducer.activeItemDetails;
  store.dispatch(setActiveItemDetails({ ...dish, [list]: changeAt(dish[list], place, change) }));
}

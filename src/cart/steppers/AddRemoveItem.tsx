import { store } from '@/core/store/store';

import { orderedLinesOf, useDishCount } from '../dishCounts';
import type { MenuItem, OptionItem } from '../itemTypes';
import { getCustomizableItem } from '../menuItems';
import { useDishSheets } from '../options/useDishSheets';
import { addPlain, dishOfOption, removeOne, type SteppedDish } from './steppedDish';
import { StepperFace } from './StepperFace';

/** Adds a dish of the menu and takes it out again. */
export const AddRemoveItem = ({ item }: { item: MenuItem }) => (
  <DishStepper dish={{ item, place: 'menu' }} />
);

/** Adds a dish that is offered beside another, in the menu or on the cart page, and takes it out again. */
export const UpsellAddRemoveItem = ({ item }: { item: MenuItem | OptionItem }) => (
  <DishStepper
    dish={
      'item_id' in item
        ? { item: dishOfOption(item), place: 'menuUpsell' }
        : { item, place: 'cartUpsell' }
    }
  />
);

function DishStepper({ dish }: { dish: SteppedDish }) {
  const { item, place } = dish;
  const count = useDishCount(item.id);
  const sheets = useDishSheets();
  const isCustomisable = getCustomizableItem(item).length > 0;
  // Looked up at the press: a row that follows every change of the cart would slow the menu down.
  const lines = () => orderedLinesOf(store.getState().cartReducer.cart, item.id);

  const plus = () => {
    const last = lines().at(-1);
    if (isCustomisable && place === 'menu' && last) sheets.askToRepeat(dish, last);
    else void addPlain(dish);
  };

  const minus = () => {
    const hasSeveralKinds = [item.variations, item.addons, item.combos].some(
      (groups) => groups.length > 0,
    );
    if (hasSeveralKinds && lines().length > 1) sheets.askWhichLine(dish);
    else void removeOne(dish);
  };

  return (
    <StepperFace
      name={item.name}
      count={count}
      isCustomisable={isCustomisable}
      onAdd={() => (isCustomisable ? sheets.choose(dish) : void addPlain(dish))}
      onPlus={plus}
      onMinus={minus}
    />
  );
}

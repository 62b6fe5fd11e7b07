import type { SelectedCustomization } from '../cartTypes';
import type { OptionItem } from '../itemTypes';
import type { ChosenDish, ChosenGroup } from './dishChoices';

/** What the choices in the sheet come to: price, names, what is sent. */

const chosenIn = (groups: readonly ChosenGroup[] = []): OptionItem[] =>
  groups.flatMap(({ items, selected_index: chosen = [] }) =>
    chosen.flatMap((place) => items[place] ?? []),
  );

/** Everything that belongs to the dish itself, in the order in which the kitchen reads it. */
const chosenFor = ({ variations, addons, combos }: ChosenDish): OptionItem[] => [
  ...variations.flatMap((group) => [
    ...chosenIn([group]),
    ...chosenIn(group.applicable_variations),
    ...chosenIn(group.applicable_addons),
  ]),
  ...chosenIn(addons),
  ...chosenIn(combos),
];

/** Rupees, with two decimals. A dish that comes in variations has no price of its own. */
export function myBill(dish: ChosenDish): string {
  const own = dish.variations.length > 0 ? 0 : (dish.display_item_price ?? 0);
  return chosenFor(dish)
    .reduce((total, { display_price: price }) => total + price, own)
    .toFixed(2);
}

export const myVariationNames = (dish: ChosenDish): string[] =>
  chosenFor(dish).map(({ name }) => name);

export const myCustomization = (dish: ChosenDish): SelectedCustomization[] =>
  chosenFor(dish).map(({ type, item_id }) => ({ type, item_id }));

/** Dishes of their own that go into the cart beside this one. */
export const chosenUpsells = ({ upsell }: ChosenDish): OptionItem[] => chosenIn(upsell);

/** Something that the dish needs is still to be chosen. */
export const isAddonsInvalid = ({ variations, addons, combos }: ChosenDish): boolean =>
  [
    ...variations.flatMap(({ applicable_addons: brought = [] }) => brought),
    ...addons,
    ...combos,
  ].some(
    // Nobody can choose more than there is.
    ({ min, items, selected_index: chosen = [] }) => chosen.length < Math.min(min, items.length),
  );

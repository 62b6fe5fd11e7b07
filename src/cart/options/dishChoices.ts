import type { MenuItem, OptionGroup, OptionItem } from '../itemTypes';

/** A group of options in the dish that the sheet shows. */
export interface ChosenGroup extends OptionGroup {
  /** The places of the chosen options, in the order in which they were chosen. */
  selected_index?: number[];
  /** Of a variation: the groups that its choice brought along. */
  applicable_variations?: ChosenGroup[];
  applicable_addons?: ChosenGroup[];
}

export interface ChosenDish extends MenuItem {
  variations: ChosenGroup[];
  addons: ChosenGroup[];
  combos: ChosenGroup[];
  upsell: ChosenGroup[];
}

/** What a press on an option makes of its group, and of the groups that hang on it. */

const withChosen = (group: ChosenGroup, chosen: number[]): ChosenGroup => ({
  ...group,
  selected_index: chosen,
});

const withNone = (group: ChosenGroup): ChosenGroup => withChosen(group, []);

/** A group that asks for something starts with the first of its options. */
const withRequired = (group: ChosenGroup): ChosenGroup =>
  withChosen(
    group,
    group.items.slice(0, group.min).map((_, place) => place),
  );

function pressed({ type, selected_index: chosen = [] }: ChosenGroup, option: number): number[] {
  if (type === 'radio') return [option];
  return chosen.includes(option) ? chosen.filter((one) => one !== option) : [...chosen, option];
}

const latestOf = ({ items, selected_index: chosen = [] }: ChosenGroup): OptionItem | undefined =>
  items[chosen.at(-1) ?? -1];

/** Add-ons that belong to a second-level choice wait for the person: none is chosen for them. */
const broughtBySecondLevel = (group: ChosenGroup): ChosenGroup[] =>
  latestOf(group)?.addons?.map(withNone) ?? [];

/** Of the groups that a variation brings, further variations come first and decide on the add-ons. */
function withBrought(group: ChosenGroup): ChosenGroup {
  const option = latestOf(group);
  const variations = (option?.variations ?? []).map((one) =>
    withChosen(one, one.items.length > 0 ? [0] : []),
  );
  const first = variations.find(({ items }) => items.length > 0);
  return {
    ...group,
    applicable_variations: variations,
    applicable_addons: first
      ? broughtBySecondLevel(first)
      : (option?.addons ?? []).map(withRequired),
  };
}

/** The dish as the sheet opens with it: whatever it needs is chosen. */
export const handleRequiredItemSelections = (dish: MenuItem): ChosenDish => ({
  ...dish,
  variations: dish.variations.map((group) =>
    group.items.length > 0 ? withBrought(withChosen(group, [0])) : group,
  ),
  addons: dish.addons.map(withRequired),
  combos: dish.combos.map(withRequired),
});

export const choose = (group: ChosenGroup, option: number): ChosenGroup =>
  withChosen(group, pressed(group, option));

/** Every press on a variation starts afresh with what it brings. */
export const chooseVariation = (group: ChosenGroup, option: number): ChosenGroup =>
  withBrought(choose(group, option));

export const changeAt = <Item>(
  items: readonly Item[] = [],
  place: number,
  change: (item: Item) => Item,
): Item[] => items.map((item, at) => (at === place ? change(item) : item));

/** `place` is that of the second-level group. It is never left without a choice. */
export function chooseLevelTwo(parent: ChosenGroup, place: number, option: number): ChosenGroup {
  const variations = changeAt(parent.applicable_variations, place, (group) => {
    const chosen = pressed(group, option);
    return withChosen(group, chosen.length > 0 ? chosen : [0]);
  });
  return {
    ...parent,
    applicable_variations: variations,
    applicable_addons: broughtBySecondLevel(variations[place]!),
  };
}

export const chooseVariationAddon = (
  parent: ChosenGroup,
  place: number,
  option: number,
): ChosenGroup => ({
  ...parent,
  applicable_addons: changeAt(parent.applicable_addons, place, (group) => choose(group, option)),
});

/** No more can be chosen before something is given up. */
export const isFull = ({ type, max, selected_index: chosen = [] }: ChosenGroup): boolean =>
  type !== 'radio' && max !== undefined && chosen.length >= max;

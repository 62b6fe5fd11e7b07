/*
 * Checks the selection rules through what comes out of them: the query, the heading, the mode and
 * the chips. Every test starts from the same groups, which can be shared because the functions
 * return new arrays and leave their input alone. The result of one call is the input of the next,
 * as when a user taps through a list. Names of chosen filters stand for the selection in most
 * comparisons.
 */
import type { FilterGroup } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import { listHeading } from '../pages/listHeading';
import { listQuery } from '../pages/listQuery';
import { filterChips, flipChip } from './filterChips';
import {
  carrySelection,
  chosenFilters,
  clearSelection,
  modeOf,
  openSelection,
  selectMode,
  toggleOption,
  toggleSwitch,
} from './filterSelection';

/**
 * Groups with options are chosen option by option; the others are switches with their own
 * `isSelected`. Only `cuisines` allows several choices. The last switch has no chip, yet must
 * survive when the chips are reordered.
 */
const groups: FilterGroup[] = [
  {
    id: 'ordering_mode',
    name: 'Ordering Mode',
    filters: { order_type: '' },
    options: [
      { id: 'delivery', name: 'Delivery' },
      { id: 'take_away', name: 'Pickup' },
    ],
  },
  {
    id: 'cuisines',
    name: 'Cuisines',
    filters: { cuisines: [] },
    options: [
      { id: 3, name: 'Thai' },
      { id: 7, name: 'Goan' },
      { id: 12, name: 'Parsi' },
    ],
    is_multiselect: true,
  },
  { id: 'promise', name: 'Promise', filters: { morsle_exclusive: true }, show_on_filters: true },
  { id: 'veg', name: 'Pure veg', filters: { pure_veg: true }, show_on_filters: true },
  { id: 'new', name: 'New', filters: { is_new: true }, show_on_filters: false },
];

/**
 * Names come in the order of the groups and leave out delivery or pickup.
 */
const names = (chosen: readonly FilterGroup[]) => chosenFilters(chosen).map(({ name }) => name);

test('a list asks for what it was opened for, until the user changes it', () => {
  // The text '7' has to match the numeric id 7, and `campaign` belongs to no group, so it can only
  // reach the query from these filters.
  const filters = { cuisines: [3, '7'], campaign: 'diwali' };
  // openSelection leaves the ordering mode as it was, so selectMode has to set it.
  const opened = selectMode(openSelection(groups, { filters }), 'take_away');
  expect(listQuery({ groups: opened, filters, orderType: 'take_away' })).toEqual({
    cuisines: [3, 7],
    campaign: 'diwali',
    order_type: 'take_away',
  });

  // With both cuisines unticked the key must vanish from the query, although `filters` still names
  // them; `campaign` stays.
  const without = toggleOption(toggleOption(opened, 'cuisines', 3), 'cuisines', 7);
  const sorted = { groups: without, filters, sort: { sort_by: 'distance' }, chainId: '5&x=1' };
  expect(listQuery({ ...sorted, orderType: 'take_away' })).toEqual({
    campaign: 'diwali',
    order_type: 'take_away',
    sort_by: 'distance',
    chain_id: '5&x=1',
  });

  // Without groups, as after a failed request, everything goes along as it came.
  expect(listQuery({ groups: [], filters, orderType: 'delivery' })).toEqual({
    ...filters,
    order_type: 'delivery',
  });
});

test('a list is called after what it was opened for, whatever is added to it', () => {
  // A switch is chosen when its key occurs in `filters`, an option when its id is in the array
  // under that key.
  const opened = { filters: { cuisines: [12], pure_veg: true } };
  const chosen = openSelection(groups, opened);
  expect(names(chosen)).toEqual(['Parsi', 'Pure veg']);
  // Thai and Promise are now chosen too, but the title below still names only what the list was
  // opened for.
  const more = toggleOption(flipChip(chosen, 'promise'), 'cuisines', 3);
  expect(listHeading(opened, more, []).title).toBe('Parsi, Pure veg');
  expect(listHeading(opened, clearSelection(more), []).title).toBe(strings.lblRestaurants);

  // The badge of a restaurant in that list begins another.
  const promise = { filters: { morsle_exclusive: true } };
  // Starts from groups with four choices. Each is decided anew from `promise`, which has no
  // `cuisines` key, so Thai and Parsi are dropped along with Pure veg.
  const tagged = openSelection(more, promise);
  expect(names(tagged)).toEqual(['Promise']);
  expect(listHeading(promise, tagged, []).explanation).toBe(strings.lblWhenYourOrder);
});

test('a link chooses by ids, which are texts, and may carry anything', () => {
  const linked = (arrCuisine: unknown, arrOptions: unknown) =>
    names(openSelection(groups, { objFilterData: { arrCuisine, arrOptions } }));
  // '99' matches no option and is ignored.
  expect(linked(['12', '99'], ['veg'])).toEqual(['Parsi', 'Pure veg']);
  // Neither a string nor null is an array, so nothing is chosen and nothing throws.
  expect(linked('cuisines', null)).toEqual([]);
});

test('one way to get the food is always chosen', () => {
  const pickup = selectMode(groups, 'take_away');
  // Without `is_multiselect` the tapped option is always set, so a second tap on pickup can't
  // untick it.
  expect(modeOf(toggleOption(pickup, 'ordering_mode', 'take_away'))).toBe('take_away');
  expect(modeOf(clearSelection(pickup, { keepsMode: true }))).toBe('take_away');
  // Only who asks for a new list begins without any.
  expect(modeOf(clearSelection(pickup))).toBeUndefined();
});

test('groups that are fetched anew keep what was chosen', () => {
  const chosen = toggleOption(toggleSwitch(selectMode(groups, 'take_away'), 'veg'), 'cuisines', 7);
  // The fresh groups hold no choices; they are matched by group id and then by option id. Unlike
  // openSelection, this carries the mode over as well.
  const carried = carrySelection(groups, chosen);
  expect([modeOf(carried), ...names(carried)]).toEqual(['take_away', 'Goan', 'Pure veg']);
});

test('a chosen chip moves to the front and counts; the rest keeps its order', () => {
  const chips = (chosen: FilterGroup[]) => filterChips(chosen).map(({ name }) => name);
  const marked = (chosen: FilterGroup[], sortBy?: string) =>
    filterChips(chosen, sortBy).flatMap(({ name, isSelected }) => (isSelected ? [name] : []));
  const delivery = selectMode(groups, 'delivery');
  expect(chips(delivery)).toEqual(['Sort', 'Filters', 'Promise', 'Pure veg']);
  // flipChip sorts before it toggles, so the groups still have Promise ahead of Pure veg here;
  // filterChips sorts again and puts the chosen one first.
  const veg = flipChip(delivery, 'veg');
  expect(chips(veg)).toEqual(['Sort', 'Filters (1)', 'Pure veg', 'Promise']);
  // Delivery is chosen but doesn't count, and the sort defaults to 'recommended', which leaves
  // "Sort" unmarked.
  expect(marked(delivery)).toEqual([]);
  expect(marked(veg, 'cost')).toEqual(['Sort', 'Filters (1)', 'Pure veg']);
  expect(names(flipChip(veg, 'veg'))).toEqual([]);
  // The switch without a chip is still among the groups.
  expect(veg).toHaveLength(groups.length);
});

/*
 * Checks how a selection of filters is made, changed and turned into a query, using one set of
 * groups that stands for what the backend sends. The functions return groups that the tests pass
 * on to the next call, so a selection travels inside the groups and not beside them. The expected
 * values show which source wins when the groups and the filters of the opened list disagree.
 */
import type { FilterGroup } from '@/core/store/types';

import { filterChips, flipChip } from './filterChips';
import {
  carrySelection,
  chosenFilters,
  clearSelection,
  modeOf,
  selectFilters,
  selectLinked,
  selectMode,
  toggleOption,
} from './filterSelection';
import { listQuery } from './listQuery';

/**
 * Three shapes occur here: a single choice (the mode), a multiple choice (cuisines), and plain
 * switches that have no options. Only the switches say whether they are shown among the chips.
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
 * The ordering mode isn't part of these names: a test below selects 'delivery' and still expects
 * just 'Parsi' and 'Promise'.
 */
const names = (chosen: readonly FilterGroup[]) => chosenFilters(chosen).map(({ name }) => name);

test('a list asks for what it was opened for, until the user changes it', () => {
  // The '7' is a text although the option's id is a number; the query gives back 7. No group knows
  // campaign, so it has to pass through untouched.
  const filters = { cuisines: [3, '7'], campaign: 'diwali' };
  const opened = selectFilters(groups, filters, 'take_away');
  expect(listQuery({ groups: opened, filters, orderType: 'take_away' })).toEqual({
    cuisines: [3, 7],
    campaign: 'diwali',
    order_type: 'take_away',
  });

  // The filters still name cuisines 3 and 7, yet the query must leave them out: where a group
  // exists, its selection counts, not what the list was opened with.
  const without = toggleOption(toggleOption(opened, 'cuisines', 3), 'cuisines', 7);
  // The odd chain id must come out exactly as it went in, which shows that the query object holds
  // raw values.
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

test('a badge chooses its own switch and takes the others back', () => {
  const before = selectFilters(groups, { pure_veg: true, cuisines: [12] }, 'delivery');
  // Pure veg goes off because the new filters don't name it, while the cuisine 12 chosen before
  // stays.
  const after = selectFilters(before, { morsle_exclusive: true }, 'delivery');
  expect(names(after)).toEqual(['Parsi', 'Promise']);
});

test('a link chooses by ids, which are texts, and may carry anything', () => {
  // '12' finds the option with the number 12; '99' fits no option and is dropped without an error.
  const linked = selectLinked(groups, { arrCuisine: ['12', '99'], arrOptions: ['veg'] });
  expect(names(linked)).toEqual(['Parsi', 'Pure veg']);
  // A text or null where a list belongs chooses nothing, and what was chosen before is cleared
  // too.
  expect(names(selectLinked(linked, { arrCuisine: 'cuisines', arrOptions: null }))).toEqual([]);
});

test('one way to get the food is always chosen', () => {
  const pickup = selectMode(groups, 'take_away');
  // Toggling the chosen mode would switch off an ordinary option; here it has to stay.
  expect(modeOf(toggleOption(pickup, 'ordering_mode', 'take_away'))).toBe('take_away');
  expect(modeOf(clearSelection(pickup, { keepsMode: true }))).toBe('take_away');
  expect(modeOf(carrySelection(groups, pickup))).toBe('take_away');
});

test('a chosen chip moves to the front and counts; the rest keeps its order', () => {
  const chips = (chosen: FilterGroup[]) => filterChips(chosen).map(({ name }) => name);
  const delivery = selectMode(groups, 'delivery');
  // 'New' is absent because its show_on_filters is false. The chosen delivery mode adds no number
  // to 'Filters'.
  expect(chips(delivery)).toEqual(['Sort', 'Filters', 'Promise', 'Pure veg']);
  const veg = flipChip(delivery, 'veg');
  expect(chips(veg)).toEqual(['Sort', 'Filters (1)', 'Pure veg', 'Promise']);
  expect(names(flipChip(veg, 'veg'))).toEqual([]);
  // Flipping a chip changes a group's state but neither adds nor removes a group.
  expect(veg).toHaveLength(groups.length);
});

/*
 * Checks the rules for filter selections by applying them one after another and comparing the ids
 * and request parameters that come out. The groups made here cover the three kinds: several
 * options, one option, and a single switch. Since no rule changes what it is given, a test can
 * carry on from any earlier selection.
 */
import type { FilterGroup } from '@/core/store/types';

import {
  clearSelection,
  filterParams,
  markGroups,
  pickOption,
  restaurantTypeOf,
  selectedIds,
  startSelection,
  toggleGroup,
  withRestaurantType,
} from './exploreSelection';

const group = (id: string, name: string, is_multiselect?: boolean): FilterGroup => ({
  ...{ id, name, is_multiselect },
  filters: {},
});
const cuisines = group('cuisines', 'Cuisines', true);
/**
 * Leaving out is_multiselect means one choice at a time: a second pick replaces the first.
 */
const cost = group('cost', 'Cost for two');
const veg = group('pure_veg', 'Pure veg');
const option = (id: number | string) => ({ id, name: '' });

test('what is picked becomes what the backend is asked for', () => {
  // The first element is already a selection; the others are functions that each take the
  // selection before them, which is why reduce starts from first.
  const steps = [
    pickOption(startSelection, cuisines, option(3)),
    (now) => pickOption(now, cuisines, option(7)),
    (now) => toggleGroup(now, veg),
    (now) => pickOption(now, cost, option('low')),
    (now) => pickOption(now, cost, option('high')),
    (now) => pickOption(now, cuisines, option(3)),
  ] as const satisfies [unknown, ...((now: typeof startSelection) => typeof startSelection)[]];
  const [first, ...others] = steps;
  const picked = others.reduce((now, step) => step(now), first);

  // Cuisines go from [3] to [3, 7], and picking 3 again leaves [7]. They still stand before
  // pure_veg although they changed last, because an entry is replaced in its place.
  expect(selectedIds(picked)).toEqual(['been_to', 7, 'pure_veg', 'high']);
  // The type and the cuisines have parameters of their own. Other groups go under their id and
  // bring value: 'true' along.
  expect(filterParams(picked)).toEqual({
    ...{ status: 'been_to', cuisines: [7] },
    ...{ value: 'true', pure_veg: 'true', cost: ['high'] },
  });
  // Unticking 7 leaves no cuisine, so the whole entry goes and not just its option.
  const less = toggleGroup(pickOption(picked, cuisines, option(7)), veg);
  expect(selectedIds(less)).toEqual(['been_to', 'high']);
  expect(clearSelection(less)).toEqual(startSelection);
});

test('there is always exactly one restaurant type', () => {
  // Whatever the backend says of the group.
  const types = group('restaurant_type', 'Restaurant Type', true);
  const wished = pickOption(startSelection, types, option('wishlist'));
  expect(selectedIds(wished)).toEqual(['wishlist']);
  // A second pick of the same type would untick it in an ordinary multiselect group; here it
  // stays.
  expect(restaurantTypeOf(pickOption(wished, types, option('wishlist')))).toBe('wishlist');

  const both = pickOption(startSelection, cuisines, option(3));
  expect(selectedIds(withRestaurantType(both, 'wishlist'))).toEqual(['wishlist', 3]);
  // Nothing is asked for anew.
  expect(withRestaurantType(both, 'been_to')).toBe(both);
});

test('the rows of the filter screen show what is picked', () => {
  const types = {
    ...group('restaurant_type', 'Restaurant Type', true),
    options: [option('been_to')],
  };
  const offered = { ...cuisines, options: [option(3), option(7)] };
  const picked = toggleGroup(pickOption(startSelection, cuisines, option(7)), veg);
  // Cost has no entry and so counts as not selected, while the switch is selected merely by having
  // one.
  expect(markGroups([types, offered, cost, veg], picked)).toMatchObject([
    // Whatever the backend says: there is always one type.
    { is_multiselect: false, options: [{ isSelected: true }] },
    { is_multiselect: true, options: [{ isSelected: false }, { isSelected: true }] },
    { isSelected: false },
    { isSelected: true },
  ]);
});

/*
 * Checks the dishes of the seeded restaurants, first straight from dishesOf and then as menus
 * fetched from the sandbox and read by the app's readMenu. Between them the tests cover the size
 * of a menu, its inner references, whether its option groups can be fulfilled, and dishes served
 * only at certain hours.
 */
import type { OptionGroup } from '@/cart/itemTypes';
import { readMenu } from '@/menu/menuTypes';

import { restaurants } from './data/restaurants';
import { dishesOf } from './rules/cart/dishes';
import { openSandbox } from './testing';

test('every restaurant cooks 40 to 300 dishes, none twice', () => {
  for (const restaurant of restaurants) {
    const names = dishesOf(restaurant).map(({ name }) => name);
    // The id stands in the pair so that a failure names the restaurant.
    expect([restaurant.id, names.length >= 40 && names.length <= 300]).toEqual([
      restaurant.id,
      true,
    ]);
    expect(new Set(names).size).toBe(names.length);
  }
});

/** Somebody who takes the first options can always fulfil what a group asks for. */
const canBeChosen = (groups: readonly OptionGroup[] = []): boolean =>
  groups.every(
    ({ min, max, items }) =>
      items.length >= min &&
      (max ?? min) >= min &&
      items.every(({ addons, variations }) => canBeChosen(addons) && canBeChosen(variations)),
  );

test('the menu of each kitchen holds together', async () => {
  const { get } = await openSandbox();
  // A later restaurant with the same kitchen replaces the earlier one, which leaves one menu to
  // fetch per kitchen.
  const kitchens = new Map(restaurants.map((restaurant) => [restaurant.kitchen, restaurant]));
  for (const { id } of kitchens.values()) {
    const menu = readMenu(await get(`/v1/listings/menu?merchant_id=${id}&ordering_type=delivery`))!;
    const listed = menu.brands[0]!.categories.flatMap(({ pos_category_id: key, item_count }) => {
      const { items, sub_category: parts } = menu.categories[key]!;
      const entries = [...items, ...parts.flatMap((part) => part.items)];
      // The count of a category includes the dishes in its sub-categories.
      expect(entries).toHaveLength(item_count!);
      return entries.map(({ pos_item_id }) => pos_item_id);
    });
    // Equal sorted lists mean that each dish is filed exactly once: one filed twice or nowhere
    // would change the length.
    expect(listed.toSorted()).toEqual(Object.keys(menu.items).toSorted());
    for (const { name, variations, addons, combos, upsell } of Object.values(menu.items)) {
      const groups = [...variations, ...addons, ...combos, ...upsell];
      // A group that asks for two out of one item would fail here, at any depth of nested options.
      expect([name, canBeChosen(groups)]).toEqual([name, true]);
    }
  }
});

test('breakfast can be had in the morning, or for a slot in the morning', async () => {
  const { get } = await openSandbox();
  const late = restaurants.find(
    (restaurant) =>
      restaurant.takesPreOrder && dishesOf(restaurant).some(({ name }) => name === 'Kanda Poha'),
  )!;
  const poha = async (slot = '') => {
    const url = `/v1/listings/menu?merchant_id=${late.id}&ordering_type=delivery${slot}`;
    const { items } = readMenu(await get(url))!;
    return Object.values(items).find(({ name }) => name === 'Kanda Poha')!;
  };
  // The sandbox's usual time lies outside the serving hours, so the dish can't be had now but can
  // still be ordered ahead.
  expect(await poha()).toMatchObject({
    is_item_available: false,
    is_pre_order: true,
    order_content: 'Served from 07:30 AM to 12:00 PM',
  });
  const tomorrow = encodeURIComponent('March 06 (Saturday)');
  // Nine o'clock falls between 07:30 AM and 12:00 PM, so the same dish becomes available.
  const slot = `&pre_order_date=${tomorrow}&pre_order_time=${encodeURIComponent('09:00 AM')}`;
  expect((await poha(slot)).is_item_available).toBe(true);
});

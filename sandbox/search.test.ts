/*
 * Runs searches against a sandbox and holds the results against the menus they should come from.
 */
import type { SearchResults } from '@/search/searchTypes';
import { searchHints } from '@/ui/search/searchHints';

import { findRestaurant } from './data/restaurants';
import { findDishOf } from './rules/cart/dishes';
import type { Sent } from './sent';
import { openSandbox } from './testing';

test('a search finds what the menus show, by the beginnings of words', async () => {
  const { get } = await openSandbox();
  const search = (text: string) =>
    get<Sent<SearchResults>>(
      `/v2/search/results?lat=12.9716&lon=77.6412&search_query=${encodeURIComponent(text)}`,
    );

  // What the app's own field proposes.
  for (const hint of searchHints.map((quoted) => quoted.replaceAll('"', ''))) {
    const { merchants } = await search(hint);
    // The hint is compared along with the outcome, so that a failure shows which one found
    // nothing.
    expect([hint, merchants!.length > 0]).toEqual([hint, true]);
  }

  // The dish has a word in between, so the wanted words need not be adjacent.
  const { dishes } = await search('paneer masala');
  expect(dishes!.map(({ name }) => name)).toContain('Paneer Butter Masala');
  for (const { merchant, pos_item_id, name, display_item_price: price } of dishes!) {
    // Each dish found must be on its merchant's menu under the same name and price.
    const onMenu = findDishOf(findRestaurant(merchant.id)!, Number(pos_item_id));
    expect(onMenu).toMatchObject({ name, price });
  }

  const lassi = await search('lassi');
  // The word boundary rejects names that have "lassi" only inside a word.
  expect(lassi.dishes!.filter(({ name }) => !/\blassi/i.test(name!))).toEqual([]);
});

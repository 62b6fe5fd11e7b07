/*
 * Checks where a press on a name leads and which order source it leaves in the store. Each case
 * presses one name in one record; `press` gathers what was opened and reads the source back.
 */
import type { AppNavigation } from '@/core/navigation/screens';
import { resetOrderSource } from '@/core/store/orderSourceSlice';
import { store } from '@/core/store/store';
import type { PressedName } from '@/core/text/mentions';

import { onMerchantOrTagPressFromFeed, type PressedRecord } from './mentionPress';

/**
 * The ids under `merchant_info` differ from the outlets' own, so a result with 77 instead of 5
 * would show that the wrong one won. Outlet 4 has no `merchant_info` and therefore opens nothing.
 */
const mentions_data = {
  Restaurant: {
    4: { id: 4, name: 'Bademiya', merchant_info: undefined },
    5: { id: 5, name: 'Bademiya', merchant_info: { id: 77, cuisines: 'Kebab' } },
    6: { id: 6, name: 'Bademiya', merchant_info: { id: 78, cuisines: 'Grill' } },
  },
  Tag: { 5: { id: 5, name: 'brunch' } },
};
/** The outlets share their name. */
const outlet = (id: number): PressedName => ({
  text: 'Bademiya',
  mention: { trigger: '@', id, name: 'Bademiya' },
});
/**
 * Shares its id with an outlet, yet must lead to the tag.
 */
const brunch: PressedName = {
  text: '#brunch',
  mention: { trigger: '#', id: 5, name: 'brunch' },
};
const found = { name: 'Bademiya', cuisines: 'Kebab', restaurantId: 5 };

function press(record: PressedRecord, name: PressedName) {
  // The store outlives each case, and a press without a source dispatches nothing, so an earlier
  // source would linger.
  store.dispatch(resetOrderSource());
  const opened: unknown[] = [];
  const navigation = {
    // Tags and restaurants land in the same list: a tag as the array of navigate's arguments, a
    // restaurant as the object itself.
    navigate: (...target: unknown[]) => opened.push(target),
  } as unknown as AppNavigation;
  onMerchantOrTagPressFromFeed(navigation, record, name, (_, restaurant) =>
    opened.push(restaurant),
  );
  const { id, type } = store.getState().orderSourceReducer;
  return { opened: opened[0], source: type && `${type} ${id}` };
}

// The comment on a question has no mentions of its own and finds the restaurant through
// `post_info`, whose type also keeps it from becoming a source. The last record has neither a post
// type nor a post id, so it counts as the restaurant and the pressed name is ignored.
test.each<
  [what: string, record: PressedRecord, name: PressedName, opened: unknown, source: unknown]
>([
  [
    'a restaurant in a post',
    { id: 1, post_type: 'simple_post', mentions_data },
    outlet(5),
    found,
    'Feed::Post 1',
  ],
  [
    'another outlet of the same chain',
    { id: 1, post_type: 'simple_post', mentions_data },
    outlet(6),
    { cuisines: 'Grill', restaurantId: 6 },
    'Feed::Post 1',
  ],
  [
    'a restaurant without a page',
    { id: 1, post_type: 'list', mentions_data },
    outlet(4),
    undefined,
    'Feed::Post 1',
  ],
  [
    'a tag in a comment',
    { id: 2, feed_post_id: 1, mentions_data },
    brunch,
    ['FeedSearch', { tagData: 'brunch' }],
    'Feed::Comment 2',
  ],
  [
    'a comment on a question',
    { id: 2, feed_post_id: 1, post_info: { post_type: 'question', mentions_data } },
    outlet(5),
    found,
    null,
  ],
  [
    'bold words in a post',
    { id: 1, post_type: 'simple_post' },
    { text: 'very' },
    undefined,
    'Feed::Post 1',
  ],
  [
    'a restaurant itself',
    { id: 9 },
    { text: 'Any' },
    { restaurantId: 9, merchantData: { id: 9 } },
    null,
  ],
])('a press on %s', (_, record, name, opened, source) => {
  const result = press(record, name);
  expect(result.source).toBe(source);
  // toMatchObject needs an object to compare with, so a press that opens nothing is checked apart.
  if (opened === undefined) expect(result.opened).toBeUndefined();
  else expect(result.opened).toMatchObject(opened as object);
});

/*
 * Runs drafts of lists through the real store and checks what would be sent for them. Steps from
 * `draftRules` are applied by `changeDraft`, and the results are read back by `listDraft` or
 * turned into a request body by `bodyOfDraft`. The store is shared by all the tests, so each
 * starts by putting its own draft with `beginList` or `editList`.
 */
import { afterInteractions } from '@/core/afterInteractions';
import { readFeedPost } from '@/core/store/socialTypes';

import { beginList, changeDraft, editList, forgetDraft, listDraft } from './draft';
import {
  bodyOfDraft,
  draftOfList,
  findRestaurant,
  isDraftWaiting,
  withChangesOf,
  withFoundPlace,
  withoutRestaurant,
  withRestaurant,
} from './draftRules';

/**
 * Goes through `readFeedPost`, so that the `mentions_data` given here arrives as the
 * `list_mentions` that `draftOfList` reads.
 */
const list = (slug: string, mentions: object, more: object = {}) =>
  readFeedPost({
    id: 5,
    slug,
    post_type: 'list',
    body: 'Mornings',
    mentions_data: mentions,
    ...more,
  })!;
const idli = { restaurant_id: 71002, name: 'Idli Corner', merchant_id: 1002 };
const cats = { place_id: 'cats', name: 'Cat on the Counter' };
/**
 * The id is a text here and a number in the rows below. Keys are made with `String(id)`, so both
 * meet as '80001'.
 */
const found = { restaurant_id: '80001', name: 'Cat on the Counter', merchant_id: 900, chain_id: 9 };

const keys = (slug?: string) => listDraft(slug).restaurants.map(({ key }) => key);
const change = (step: Parameters<typeof changeDraft>[1], slug?: string) => changeDraft(slug, step);

test('a new list starts empty, and no other list mixes with it', async () => {
  beginList('  Biryani ');
  change((draft) => withRestaurant(draft, idli));
  editList(list('mornings-5', { Restaurant: { 71007: { id: 71007 } } }));
  change((draft) => withoutRestaurant(draft, '71007'), 'mornings-5');
  expect([keys(), keys('mornings-5')]).toEqual([['71002'], []]);
  // The name comes back trimmed, and a list without tags sends one blank tag.
  expect(bodyOfDraft(listDraft())).toMatchObject({
    body: 'Biryani',
    is_public: false,
    tag_names: [''],
  });

  beginList('Dosa');
  expect(keys()).toEqual([]);
  // Forgetting waits for the interactions to end. By then 'Vada' lies under the same key, and
  // since it isn't the draft that was to be forgotten, it stays. The second `forgetDraft` finds
  // its own draft still there, so the empty fallback shows.
  forgetDraft(listDraft());
  beginList('Vada');
  await new Promise<void>((resolve) => void afterInteractions(resolve));
  expect(listDraft().body).toBe('Vada');
  forgetDraft(listDraft());
  await new Promise<void>((resolve) => void afterInteractions(resolve));
  expect(listDraft()).toMatchObject({ body: '', restaurants: [] });
});

test('a saved list goes back as it came, with what nobody here reads', () => {
  const mentions = {
    Restaurant: {
      71002: {
        id: 71002,
        name: 'Idli Corner',
        restaurant_notes: { id: 3, body: 'Early!' },
        odd: [1],
      },
    },
    Merchant: { 1002: { id: 1002, type: 'Merchant' } },
  };
  const more = { tag_names: ['', 'Breakfast'], lat: 12.9, is_public: true };
  editList(list('mornings-5', mentions, { ...more, description: 'Go early' }));
  const body = bodyOfDraft(listDraft('mornings-5'));
  // The blank tag goes because a named one remains. The mentions return whole, `odd` and the
  // merchant included, because a draft keeps each entry as it came and puts the other kinds aside
  // in `otherMentions`.
  expect(body).toMatchObject({ ...more, tag_names: ['Breakfast'], list_mentions: mentions });
  expect(body).not.toHaveProperty('description');
  expect(listDraft('mornings-5').description).toBe('Go early');
});

test('what was taken out and picked again keeps its note; other changes of the list last', () => {
  const noted = { id: 71002, name: 'Idli Corner', restaurant_notes: { id: 3, body: 'Early!' } };
  editList(list('mornings-5', { Restaurant: { 71002: noted, 71007: {}, 71008: {} } }));
  change((draft) => withoutRestaurant(draft, '71002'), 'mornings-5');
  // `idli` has no note. It is looked up in `begunWith` first, and the entry from there is put back
  // in its place.
  change((draft) => withRestaurant(draft, idli), 'mornings-5');
  change((draft) => withoutRestaurant(draft, '71007'), 'mornings-5');
  change((draft) => withRestaurant(draft, { restaurant_id: 71009, name: 'New' }), 'mornings-5');

  // The draft now holds 71008, 71002 and 71009, while the list was saved elsewhere with 71011
  // added and 71008 gone. 71007 leaves because the draft took it out, 71011 stays because the
  // draft never knew it, and 71008 isn't revived because the draft didn't add it. Only 71009 is
  // added.
  const Restaurant = { 71002: noted, 71007: {}, 71011: {} };
  const saved = draftOfList(list('mornings-5', { Restaurant }));
  const body = bodyOfDraft(withChangesOf(saved, listDraft('mornings-5')));
  // Object keys that look like integers come in ascending order, so this shows which restaurants
  // are sent, not their order in the draft.
  expect(Object.keys(body.list_mentions.Restaurant!)).toEqual(['71002', '71009', '71011']);
  expect(body.list_mentions.Restaurant!['71002']).toBe(noted);
});

describe('a place of the map service', () => {
  beforeEach(() => {
    beginList('Coffee');
    change((draft) => withRestaurant(draft, cats));
  });

  test('waits under a key of its own, then takes that of its restaurant', () => {
    change((draft) => withRestaurant(draft, idli));
    expect([keys(), isDraftWaiting(listDraft())]).toEqual([['temp_cats', '71002'], true]);

    change((draft) => withFoundPlace(draft, 'cats', found));
    // The found restaurant takes the place's position, ahead of 71002, instead of going to the
    // end.
    expect([keys(), isDraftWaiting(listDraft())]).toEqual([['80001', '71002'], false]);
    const { Restaurant } = bodyOfDraft(listDraft()).list_mentions;
    const sent = { id: '80001', merchant_id: 900, place_id: 'cats', temp_key: 'temp_cats' };
    expect(Restaurant?.['80001']).toMatchObject(sent);
  });

  test('is the same as its restaurant', () => {
    change((draft) => withFoundPlace(draft, 'cats', found));
    const both = [cats, { restaurant_id: 80001, name: 'Cat on the Counter' }];
    // The first row matches by `placeId`, which the entry keeps after its key has changed, and the
    // second by the key itself. So picking either again adds nothing.
    expect(both.map((row) => findRestaurant(listDraft().restaurants, row)?.key)).toEqual([
      '80001',
      '80001',
    ]);
    both.forEach((row) => change((draft) => withRestaurant(draft, row)));
    expect(keys()).toEqual(['80001']);
  });

  test('joins its restaurant where that was picked meanwhile', () => {
    change((draft) => withRestaurant(draft, { restaurant_id: 80001, name: 'Cat on the Counter' }));
    // 80001 is already there under its own key, so the temporary row is dropped, not renamed into
    // a duplicate.
    change((draft) => withFoundPlace(draft, 'cats', found));
    expect(keys()).toEqual(['80001']);
  });

  test.each([
    ['was taken out before its restaurant is known', true, found],
    ['has no restaurant', false, null],
  ])('is gone when it %s', (_, isTakenOut, answer) => {
    if (isTakenOut) change((draft) => withoutRestaurant(draft, 'temp_cats'));
    change((draft) => withFoundPlace(draft, 'cats', answer));
    expect(keys()).toEqual([]);
  });
});

/*
 * Runs the listing hook against the real store and a backend whose restaurant replies wait until
 * the test releases them. That lets a test change the question while a page is still on its way,
 * and answer in the order it likes. Each restaurant's name carries the question it answers, so the
 * names show which request the rows came from. The store outlives a single test, so what a test
 * relies on has to be set at its start.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { settle } from '@/core/net/settle';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { setHomeFilters, setPreOrderFilter, setSortingTypeFilter } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';
import type { ActiveLocation } from '@/core/store/types';
import { toggleSwitch } from '@/listings/filters/filterSelection';
import { slotFilter } from '@/listings/slots/slots';
import { changeActiveLocation } from '@/location/activeLocation';

import { useListing } from './useListing';

const bandra: ActiveLocation = { lat: 19.06, lon: 72.83, locality: 'Bandra' };
const colaba: ActiveLocation = { lat: 18.91, lon: 72.81, locality: 'Colaba' };

/**
 * One filter is a plain switch, the other a group with a single choice, from which the mode is
 * read.
 */
const filters = [
  { id: 'offers', name: 'Offers', filters: { has_offers: true } },
  {
    id: 'ordering_mode',
    name: 'Ordering Mode',
    filters: { order_type: 'delivery' },
    is_multiselect: false,
    options: [
      { id: 'delivery', name: 'Delivery' },
      { id: 'take_away', name: 'Pickup' },
    ],
  },
];

/** Names what was asked for: only restaurants of the latest question may be shown. */
const questionOf = ({ query }: SentRequest): string =>
  [...query]
    .filter(([key]) => !['lon', 'page_no', 'ask_recco_nudge'].includes(key))
    .map(([key, value]) => `${key}=${value}`)
    .join('&');

/** The listing with page 1 of Bandra shown. Each page has two restaurants and waits for the test. */
async function openListing({
  filterAnswers = [],
  categoryAnswers = [],
}: { filterAnswers?: Answer[]; categoryAnswers?: (Answer | Promise<Answer>)[] } = {}) {
  // Both arrays grow by one with each request for restaurants, so waiting[2] answers the question
  // in asked[2].
  const asked: string[] = [];
  const waiting: ((answer?: Answer) => Promise<void>)[] = [];
  // Filters and categories take the prepared answers in turn and then fall back to a success.
  // Other paths get an empty list at once; only restaurants have to wait.
  answerRequests((request) => {
    if (request.path.endsWith('sorts_and_filters')) {
      return filterAnswers.shift() ?? { status: 200, body: { sorts: [], filters } };
    }
    if (request.path.endsWith('morsle_categories')) {
      return categoryAnswers.shift() ?? { status: 200, body: [] };
    }
    if (request.path !== 'v1/listings') return { status: 200, body: [] };
    const page = Number(request.query.get('page_no'));
    const question = questionOf(request);
    asked.push(`${page} ${question}`);
    // The ids differ between requests, as asked has already grown: the first gives 11 and 12, the
    // second 21 and 22.
    const merchants = [1, 2].map((number) => ({
      id: 10 * asked.length + number,
      name: `${page}.${number} ${question}`,
    }));
    const body = { merchants, has_next_page: true, current_page: page };
    // The request stays open until the test calls the function, with an answer of its own or the
    // usual page. Settling afterwards lets the reply reach the hook before the test goes on.
    return new Promise((resolve) =>
      waiting.push(async (answer = { status: 200, body }) => {
        resolve(answer);
        await settle();
      }),
    );
  });

  // The hook resets filters and sort when it unmounts but not the slot, so one left by an earlier
  // test is cleared here.
  store.dispatch(setPreOrderFilter(null));
  changeActiveLocation(bandra, 'located');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useListing, { wrapper });
  await settle();
  await waiting[0]!();
  // Reads the current result at each call and passes over rows that aren't restaurants.
  const shown = () =>
    result.current.list.items.flatMap((row) =>
      row.type === 'restaurant' ? [row.merchant.name] : [],
    );
  return { result, asked, waiting, shown };
}

type Listing = Awaited<ReturnType<typeof openListing>>['result']['current'];

test.each<[string, (listing: Listing) => void, string]>([
  ['mode', ({ filters: { switchMode } }) => switchMode('take_away'), 'order_type=take_away'],
  [
    'filter',
    ({ filters: { groups } }) => store.dispatch(setHomeFilters(toggleSwitch(groups, 'offers'))),
    'has_offers=true',
  ],
  ['sort', () => store.dispatch(setSortingTypeFilter({ sort_by: 'cost' })), 'sort_by=cost'],
  [
    'slot',
    () => store.dispatch(setPreOrderFilter(slotFilter('March 05 (Friday)', '07:30 PM'))),
    'pre_order_available=true',
  ],
  ['place', () => changeActiveLocation(colaba, 'picked'), 'lat=18.91'],
])(
  'another %s asks once, and late replies for the old list are dropped',
  async (_, change, sign) => {
    const { result, asked, waiting, shown } = await openListing();
    expect(asked).toEqual(['1 lat=19.06&order_type=delivery']);
    expect(shown()).toHaveLength(2);
    // Page 2 of the old question is now under way and stays unanswered until the change has been
    // made. The void keeps act synchronous, whatever loadNext returns.
    act(() => void result.current.list.loadNext());
    await settle();

    act(() => change(result.current));
    await settle();
    // The first page, the open second page and one new question make three; a change that asked
    // twice would give four.
    expect(asked).toHaveLength(3);
    expect(asked[2]).toMatch(/^1 /);
    expect(asked[2]).toContain(sign);

    // The late page 2 must not bring back rows of the old list, so the list stays empty until the
    // new page 1 comes.
    await waiting[1]!();
    expect(shown()).toEqual([]);
    await waiting[2]!();
    act(() => void result.current.list.loadNext());
    await settle();
    await waiting[3]!();
    expect(shown()).toHaveLength(4);
    expect(shown().every((name) => name.includes(sign))).toBe(true);
  },
);

test('filters that could not be had come with the next page', async () => {
  // Filters from an earlier test would hide that this request failed.
  store.dispatch(setHomeFilters([]));
  const { result, asked, waiting } = await openListing({
    filterAnswers: [{ status: 503, body: {} }],
  });
  expect(result.current.filters.groups).toEqual([]);
  act(() => void result.current.list.loadNext());
  await settle();
  expect(result.current.filters.groups).toHaveLength(2);
  await waiting[1]!();
  // The first character is the page number. Filters that arrive in between don't send the list
  // back to page 1.
  expect(asked.map((question) => question[0])).toEqual(['1', '2']);
});

test('restaurants do not wait for the categories, which are asked for until they come', async () => {
  let answer = (_: Answer) => {};
  // A promise runs its function at once, so answer is already the real resolver on the next line.
  const late = new Promise<Answer>((resolve) => (answer = resolve));
  const categoryAnswers = [late, { status: 200, body: [{ id: 1 }] }];
  const { result, waiting, shown } = await openListing({ categoryAnswers });
  const next = async () => {
    act(() => void result.current.list.loadNext());
    await settle();
    await waiting.at(-1)!();
  };
  await next();
  expect(shown()).toHaveLength(4);
  // One prepared answer is left: while the first request for categories is open, the next page
  // doesn't start a second.
  expect(categoryAnswers).toHaveLength(1);

  answer({ status: 503, body: {} });
  await settle();
  expect(store.getState().homeReducer.arrCategory).toBeNull();
  // After the failure the store holds no categories, which makes this page ask again and take the
  // second answer.
  await next();
  expect(store.getState().homeReducer.arrCategory).toHaveLength(1);
});

test('a server error covers the list until a refresh succeeds', async () => {
  const { result, asked, waiting, shown } = await openListing();
  act(() => void result.current.list.loadNext());
  await settle();
  await waiting[1]!({ status: 500, body: {} });
  expect(result.current.isServerError).toBe(true);
  // The error leaves the loaded restaurants in the list; only the flag says that something covers
  // them.
  expect(shown()).toHaveLength(2);

  act(() => void result.current.list.refresh());
  await settle();
  await waiting[2]!();
  expect(result.current.isServerError).toBe(false);
  expect(asked.map((question) => question[0])).toEqual(['1', '2', '1']);
});

test('what the first page says about the place and the hour is remembered', async () => {
  const { result, waiting } = await openListing();
  const place = () => store.getState().addressReducer.activeLocation[0];
  // Reloads the first page and answers it without restaurants, giving only the reason why there
  // are none.
  const tell = async (type: string) => {
    act(() => void result.current.list.reload());
    await settle();
    const body = { merchants: [], has_next_page: false, zero_state_message: { type } };
    await waiting.at(-1)!({ status: 200, body });
  };
  expect(place()).toMatchObject({ ...bandra, serviceable: true });

  await tell('late_night_delivery_disabled');
  // A closed hour is remembered apart from the place, which stays serviceable.
  expect(store.getState().homeReducer.lateNightDeliveryDisabled).not.toBeNull();
  expect(place()).toMatchObject({ serviceable: true });

  await tell('location_not_serviciable');
  // The new reason replaces the old one: the note about the hour goes, and the place keeps its
  // other fields.
  expect(store.getState().homeReducer.lateNightDeliveryDisabled).toBeNull();
  expect(place()).toMatchObject({ ...bandra, serviceable: false });
});

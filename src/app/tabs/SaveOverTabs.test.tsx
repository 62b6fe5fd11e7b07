/*
 * Plays through saving a restaurant, from the wishlist buttons and the sheet to the requests that
 * go out. A small backend in memory answers: `held` is what the one list contains, a put replaces
 * it, and a test changes replies through `answer`. Requests, events and messages are collected as
 * they occur and compared afterwards. Timers are faked, so a test calls `pass` to let the sheet
 * arrive and replies settle.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { expectMarks } from '@/core/marks/marks';
import { renderOnScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { setClickSaveList, setRestaurantInfo } from '@/core/store/feedSlice';
import { setBeenToRestaurantAddInList } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { eventBus, type SaveRestaurantEvent } from '@/core/util/eventBus';
import { toasts } from '@/core/util/toast';
import { SaveRestaurant } from '@/listings/SaveRestaurant';

import { SaveOverTabs } from './SaveOverTabs';

/**
 * The two take different paths: DOSA is saved under Merchant, while IDLI, with its type of list,
 * ends up under Restaurant.
 */
const DOSA = { id: 5, name: 'Dosa Corner' };
const IDLI = { id: 906, name: 'Idli House', type: 'list' };
/**
 * Has nested fields besides id and name, so a put that trimmed the entries it passes on would fail
 * the comparison.
 */
const noted = { 904: { id: 904, name: 'Vada Point', items: [{ id: 1 }], seen_by: ['Asha'] } };
const SIZE = { width: 16, height: 16 };

/**
 * Both listeners are registered once for all tests, so the arrays are emptied in place before each
 * test. New arrays would never be filled.
 */
const events: SaveRestaurantEvent[] = [];
eventBus.on('saveRestaurant', (event) => events.push(event));
const said: (string | null)[] = [];
toasts.listen(({ message }) => said.push(message));

/** The person's list, as the backend has it. */
let held: object;
let requests: SentRequest[];
/**
 * Returning undefined leaves a request to the default replies, and a pending promise holds its
 * reply back.
 */
let answer: (request: SentRequest) => Answer | Promise<Answer> | undefined;
/**
 * Built anew for each reply, so that it shows what is held at that moment.
 */
const list = () => ({
  id: 70,
  slug: '70-late',
  post_type: 'list',
  body: 'Late dinners',
  tag_names: ['night'],
  is_public: true,
  mentions_data: held,
});

beforeEach(() => {
  endSession();
  jest.useFakeTimers();
  [events, said].forEach((told) => (told.length = 0));
  held = { Restaurant: noted, Tag: { 3: { id: 3, name: 'night' } } };
  answer = () => undefined;
  requests = answerRequests(async (request) => {
    // Asked before anything else, so a put that a test delays changes `held` only once it is
    // released.
    const special = await answer(request);
    if (special) return special;
    if (request.method === 'put') {
      // The put replaces all mentions at once: whatever a save leaves out is gone from the list.
      held = (request.body as { list_mentions: object }).list_mentions;
      return { status: 200, body: list() };
    }
    if (request.path.endsWith('/70-late')) return { status: 200, body: list() };
    return { status: 200, body: request.method === 'get' ? [list(), { count: 4 }] : {} };
  });
  // The tests share one store, so a sheet or a noted list from the test before is cleared here.
  store.dispatch(setUserProfile({ id: 1, name: 'Ravi' }));
  store.dispatch(setClickSaveList(false));
  store.dispatch(setBeenToRestaurantAddInList(null));
  // Its page names both ids, so that it is one restaurant everywhere.
  expectMarks()({ restaurants: [{ merchant_id: 5, restaurant_id: 905 }] });
  // Places 0 and 1 are the same restaurant under the ids 5 and 905, and place 2 is another one.
  // The tests pass these places to touch() and expect the first two to change together.
  renderOnScreen(
    <>
      <SaveRestaurant merchantData={DOSA} saveImageStyles={SIZE} />
      <SaveRestaurant merchantData={{ id: 905, type: 'list' }} />
      <SaveRestaurant merchantData={IDLI} />
      <SaveOverTabs />
    </>,
  );
});
afterEach(() => jest.useRealTimers());

/**
 * Time moves in ten steps, 100 ms each by default, so promises and renders can settle between
 * them.
 */
const pass = async (ms = 1000) => {
  // The code of the sheet arrives in between.
  for (let part = 0; part < 10; part += 1) await act(() => jest.advanceTimersByTimeAsync(ms / 10));
};
/**
 * The first word of the label carries the state, either Wishlist or Wishlisted.
 */
const buttons = () =>
  screen
    .getAllByRole('button', { name: /^Wishlist/ })
    .map((one) => one.props.accessibilityLabel.split(' ')[0]);
const touch = (place: number) =>
  fireEvent.press(screen.getAllByRole('button', { name: /^Wishlist/ })[place]!);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const choose = () => fireEvent.press(screen.getByRole('checkbox', { name: /Late dinners/ }));
/**
 * Drops the first three characters of the path, so that the expected values can start at the
 * resource.
 */
const sent = () => requests.map(({ method, path }) => `${method} ${path.slice(3)}`);

const LISTS = 'get feed/posts/user_lists';
const WISHLIST = 'post track_restaurants/wishlist';
/**
 * A save reads the list again right before writing it, which is how changes made elsewhere
 * survive.
 */
const LIST = ['get feed/posts/70-late', 'put feed/posts/70-late'];

test('quick touches save once, everywhere, and the list keeps what it holds', async () => {
  touch(0);
  touch(0);
  // Another screen writes which restaurant it shows.
  act(() => void store.dispatch(setRestaurantInfo(IDLI)));
  await pass();
  choose();
  const confirm = screen.getByRole('button', { name: 'CONFIRM' });
  // Meanwhile another device puts something in.
  const since = { ...noted, 907: { id: 907, name: 'Poha Point' } };
  // 907 comes in after the sheet has fetched the lists, so the put can hold it only if the list is
  // read again.
  held = { Restaurant: since, Tag: { 3: { id: 3, name: 'night' } } };
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  // No time has passed yet: the buttons change with the press, not with the reply.
  expect(buttons()).toEqual(['Wishlisted', 'Wishlisted', 'Wishlist']);
  await pass();

  // Two touches and two confirmations give a single save. The order also fixes the indexes below:
  // 1 is the wishlist request and 3 the put.
  expect(sent()).toEqual([LISTS, WISHLIST, ...LIST]);
  expect(requests[1]!.body).toEqual({ entity_id: 5, entity_class: 'Merchant', event_type: 'add' });
  expect(requests[3]!.body).toEqual({
    post_type: 'list',
    body: 'Late dinners',
    tag_names: ['night'],
    is_public: true,
    list_mentions: {
      Restaurant: since,
      Merchant: { 5: { id: 5, type: 'Merchant', name: 'Dosa Corner' } },
      Tag: { 3: { id: 3, name: 'night' } },
    },
  });
  expect(events).toEqual([{ merchantId: 5, is_saved: true, postId: null, type: null }]);
  expect([said, store.getState().feedReducer.clickSaveList]).toEqual([
    ['Dosa Corner added to wishlist!'],
    false,
  ]);
});

test('a refusal puts every button back, says so, and the next touch begins anew', async () => {
  // No list is chosen in this test, so the refused post is the whole save.
  answer = ({ method }) =>
    method === 'post' ? { status: 422, body: { message: 'Not today.' } } : undefined;
  touch(0);
  await pass();
  press('CONFIRM');
  await pass();
  expect(buttons()).toEqual(['Wishlist', 'Wishlist', 'Wishlist']);
  // The event with true went out at the press, and the one with false takes it back. The set lets
  // the same message be said more than once.
  expect([events.map((event) => event.is_saved), [...new Set(said)]]).toEqual([
    [true, false],
    ['Not today.'],
  ]);

  answer = () => undefined;
  // This time the other button of the same restaurant is touched, and both must follow again.
  touch(1);
  await pass();
  press('CONFIRM');
  await pass();
  expect(buttons()).toEqual(['Wishlisted', 'Wishlisted', 'Wishlist']);
});

// Each row gives the part that fails, the method that reaches it, the word the buttons end with
// and the wording of the message.
test.each([
  ['list', 'put', 'Wishlisted', 'on your wishlist, but not in “Late dinners”'],
  ['wishlist', 'post', 'Wishlist', 'in “Late dinners”, but not on your wishlist'],
])(
  'a restaurant that only the %s refuses is where it is said to be',
  async (_, part, word, where) => {
    answer = ({ method }) => (method === part ? { status: 500, body: {} } : undefined);
    touch(0);
    await pass();
    choose();
    press('CONFIRM');
    await pass();
    expect(buttons()).toEqual([word, word, 'Wishlist']);
    expect([...new Set(said)]).toEqual([`Dosa Corner is ${where}. Please try again.`]);
  },
);

test('a save whose reply is late holds back only what is about the same, and nothing is lost', async () => {
  // Holds the unanswered writes in the order they were sent, and arrive() releases the oldest.
  const late: (() => void)[] = [];
  // Reads are answered at once. A released write resolves to undefined and so gets its default
  // reply.
  answer = ({ method }) =>
    method === 'get' ? undefined : new Promise((done) => late.push(() => done(undefined as never)));
  const arrive = async () => {
    late.shift()!();
    await pass();
  };
  for (const place of [0, 2]) {
    touch(place);
    await pass();
    choose();
    press('CONFIRM');
    await pass();
  }
  // Both wishlist requests are out though neither is answered: different restaurants don't wait
  // for each other.
  expect(sent()).toEqual([LISTS, WISHLIST, LISTS, WISHLIST]);

  // The lists that hold the first one are read once it is in there, also when another of its ids is asked for.
  touch(1);
  await pass();
  // Still four, because the sheet for the restaurant being saved holds back its request for the
  // lists.
  expect(sent()).toHaveLength(4);
  await arrive();
  await arrive();
  // Both wishlist replies are in, but only one save has read and written the list. The other
  // waits, since two overlapping writes to one list could lose an entry.
  expect(sent().slice(4)).toEqual(LIST);
  await arrive();
  // The first put is answered, which frees both the second save and the waiting sheet. Their order
  // isn't fixed, so the requests are sorted before comparing.
  expect(sent().slice(6).toSorted()).toEqual([LIST[0], LISTS, LIST[1]].toSorted());
  await arrive();
  expect(held).toMatchObject({ Restaurant: { ...noted, 906: {} }, Merchant: { 5: {} } });

  // This restaurant was already saved when touched, so confirming takes it off the wishlist, again
  // ahead of the reply.
  press('CONFIRM');
  expect(buttons()).toEqual(['Wishlist', 'Wishlist', 'Wishlisted']);
  await pass();
  await arrive();
  expect(buttons()).toEqual(['Wishlist', 'Wishlist', 'Wishlisted']);
});

test('a list that can’t be read keeps what it holds, and the next save finds its way', async () => {
  // Only the single list is out of reach, while the overview of the lists still loads.
  answer = ({ path }) => (path.endsWith('/70-late') ? 'offline' : undefined);
  touch(0);
  await pass();
  choose();
  press('CONFIRM');
  await pass();
  // No put follows the failed read, as it would replace contents that nobody has seen.
  expect(sent()).toEqual([LISTS, WISHLIST, LIST[0]]);
  expect(said).toEqual([
    'Dosa Corner is on your wishlist, but not in “Late dinners”. Please try again.',
  ]);

  answer = () => undefined;
  // The entry that is null is dropped by the next save, and the missing Tag group isn't made up.
  held = { Restaurant: { ...noted, 908: null } };
  touch(2);
  await pass();
  choose();
  press('CONFIRM');
  await pass();
  expect(held).toEqual({ Restaurant: { ...noted, 906: expect.anything() } });
});

test('a refused new list keeps its name, and an accepted one is there to choose', async () => {
  let isRefused = true;
  answer = ({ method }) => (method === 'post' && isRefused ? { status: 422 } : undefined);
  touch(0);
  await pass();
  press('NEW LIST');
  await pass();
  const field = screen.getByPlaceholderText('Enter list name');
  fireEvent.changeText(field, 'La');
  // Two letters are too few for a name.
  expect(screen.getByRole('button', { name: 'CONFIRM' })).toBeDisabled();
  fireEvent.changeText(field, 'Late dinners');
  await pass();
  press('CONFIRM');
  await pass();
  expect(field.props.value).toBe('Late dinners');

  isRefused = false;
  press('CONFIRM');
  await pass();
  expect(screen.queryByPlaceholderText('Enter list name')).toBeNull();
  expect(screen.getByRole('checkbox', { name: /Late dinners/ })).not.toBeChecked();
  // The two posts are the refused and the accepted attempt, and the lists are fetched again after
  // the second.
  expect(sent()).toEqual([LISTS, LISTS, 'post feed/posts', 'post feed/posts', LISTS]);
});

test('a new list that is made late changes nothing of what was chosen meanwhile', async () => {
  // Does nothing until the post goes out, which puts the resolver of its reply here.
  let arrive = (_: Answer): void => {};
  answer = ({ method }) =>
    method === 'post' ? new Promise((resolve) => (arrive = resolve)) : undefined;
  touch(0);
  await pass();
  press('NEW LIST');
  await pass();
  fireEvent.changeText(screen.getByPlaceholderText('Enter list name'), 'Lunches');
  await pass();
  press('CONFIRM');
  await pass();
  press('Close');
  await pass();
  choose();
  // By now the form is closed and another list is ticked, and the reply may change neither.
  arrive({ status: 200, body: { id: 71, slug: 'lunches-71', post_type: 'list', body: 'Lunches' } });
  await pass();
  expect(screen.getByRole('checkbox', { name: /Lunches/ })).not.toBeChecked();
  expect(screen.getByRole('checkbox', { name: /Late dinners/ })).toBeChecked();
});

test('a new list that arrived although its reply got lost takes on a corrected name, and keeps all else', async () => {
  // The post takes effect although its reply is a timeout: from then on the lists include the new
  // one.
  let isMade = false;
  answer = ({ method, path }) => {
    if (path.endsWith('/user_lists') && !isMade) return { status: 200, body: [{ count: 0 }] };
    if (method !== 'post') return undefined;
    isMade = true;
    return 'timeout';
  };
  touch(0);
  await pass();
  press('NEW LIST');
  await pass();
  const field = screen.getByPlaceholderText('Enter list name');
  fireEvent.changeText(field, 'Late dinners');
  await pass();
  press('CONFIRM');
  await pass();
  fireEvent.changeText(field, 'Late lunches');
  press('CONFIRM');
  await pass();
  // The last request that isn't a read is a put, so the list already made is renamed instead of a
  // second one being created.
  const { method, body } = requests.findLast((request) => request.method !== 'get')!;
  expect([method, body]).toEqual([
    'put',
    expect.objectContaining({ body: 'Late lunches', is_public: true, list_mentions: held }),
  ]);
  // By now `held` is what the put itself sent, so the fixed entries show that the contents
  // survived.
  expect(held).toMatchObject({ Restaurant: noted });
});

test('for a visit a list is only noted down, until it is chosen again', async () => {
  const ask = async () => {
    act(
      () => void store.dispatch(setRestaurantInfo({ id: 906, restaurant_id: 906, name: 'Idli' })),
    );
    // This action names no restaurant: the one written to the store just before is used.
    act(() => void store.dispatch(setClickSaveList({ action: 'Track' })));
    await pass();
  };
  // Hides the outer `noted` inside this test and reads the store instead.
  const noted = () => store.getState().homeReducer.beenToRestaurantAddInList;
  await ask();
  expect(screen.getByRole('button', { name: 'CONFIRM' })).toBeDisabled();
  choose();
  press('CONFIRM');
  await pass();
  // Only the lists were fetched: nothing was written to the wishlist or to a list.
  expect(sent()).toEqual([LISTS]);
  expect(noted()).toMatchObject({
    id: 70,
    slug: '70-late',
    name: 'Late dinners',
    restaurant: { restaurant_id: 906 },
  });
  expect(buttons()).toEqual(['Wishlist', 'Wishlist', 'Wishlist']);

  await ask();
  choose();
  // Nothing is confirmed yet, but the earlier note is already gone and the button can be pressed.
  expect([noted(), screen.getByRole('button', { name: 'CONFIRM' }).props['aria-disabled']]).toEqual(
    [null, undefined],
  );
});

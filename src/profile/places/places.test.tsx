/*
 * Runs both place lists as whole screens against a faked backend, with fake timers and the real
 * store. A test sets `answer`, opens a screen, and then changes something from outside: a mark, a
 * store action or an event. What is checked is what the screen shows afterwards. Replies can be
 * swapped midway, since `answer` is looked up anew for a request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { markBeenTo, markSaved } from '@/core/marks/marks';
import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { setRestaurantAddedInBeenToList } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';

import BeenToScreen from './BeenToScreen';
import WishlistScreen from './WishlistScreen';

/**
 * The entry's id and the restaurant's differ on purpose of the check: row 1 has id 901 but
 * restaurant_id '1', so a mix-up of the two would show.
 */
const row = (id: number, name: string, more: object = {}) => ({
  id: 900 + id,
  restaurant_id: String(id),
  restaurant: { name, location: 'Ulsoor' },
  current_user_status: null,
  ...more,
});
/**
 * The rows stand under both keys, so the same reply serves either screen. `more` comes last and
 * can overrule the total, for a list that is longer than its first page.
 */
const page = (rows: object[], more: object = {}): Answer => {
  const whole = { total_results: rows.length, has_next_page: false, ...more };
  return { status: 200, body: { been_to: rows, wishlist: rows, ...whole } };
};

let requests: SentRequest[];
let answer: (request: SentRequest) => Answer | Promise<Answer>;
beforeEach(() => {
  jest.useFakeTimers();
  endSession();
  store.dispatch(setUserProfile({ id: 1, name: 'Ravi' }));
  // The arrow reads `answer` at the time of the request; passing `answer` itself would fix its
  // value before a test has set it.
  requests = answerRequests((request) => answer(request));
});
afterEach(() => jest.useRealTimers());

/**
 * Advancing by 0 ms still lets promises settle, so a plain wait() is enough for a reply that needs
 * no timer.
 */
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const asked = () => requests.map(({ query }) => query.get('page_no'));

/**
 * User 1 is the one signed in above, and 11 is somebody else.
 */
async function open(name: 'BeenTo' | 'Wishlist', isSelfProfile: boolean) {
  renderScreen(
    {
      Home: null,
      BeenTo: BeenToScreen,
      Wishlist: WishlistScreen,
      TrackRestaurant: null,
      RestaurantInfo: null,
    },
    name,
    { userId: isSelfProfile ? 1 : 11, isSelfProfile },
  );
  await wait();
}

test('each place shows its score, a lock or nothing, and what it is to who looks', async () => {
  answer = () =>
    page([
      row(1, 'Dosa', { score: 8.25, current_user_status: 'been_to' }),
      row(2, 'Idli', { score: null, current_user_status: 'wishlist' }),
      row(3, 'Vada'),
    ]);
  await open('BeenTo', false);
  expect(screen.getByRole('header', { name: 'Been to (3)' })).toBeVisible();
  expect(screen.getByRole('image', { name: 'Rating 8.3' })).toBeVisible();
  // 8.25 shows as 8.3 and the null score as a lock, which makes two images. Vada was sent without
  // a score and has none.
  expect(screen.getAllByRole('image', { name: /Rating/ })).toHaveLength(2);
  const ticks = () => screen.getAllByRole('button', { name: 'You have been there' });
  expect(ticks()).toHaveLength(1);
  expect(screen.getAllByRole('button', { name: /^Wishlist/ })).toHaveLength(2);
  // Told elsewhere.
  act(() => markBeenTo({ restaurant_id: 3 }, true)(true));
  expect(ticks()).toHaveLength(2);

  // Its row opens the restaurant wherever it is pressed.
  fireEvent.press(screen.getByRole('image', { name: 'Rating 8.3' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RestaurantInfo',
    params: { restaurantInfo: { restaurantId: '1' } },
  });
});

test('the first place that somebody tells of takes the place of the invitation', async () => {
  const rows: object[] = [];
  // Copies the rows at the time of the request, so the row pushed below arrives with the next
  // fetch.
  answer = () => page([...rows]);
  await open('BeenTo', true);
  expect(screen.getByRole('button', { name: "LET'S START TRACKING" })).toBeVisible();
  rows.push(row(1, 'Dosa', { score: null }));
  act(() => void store.dispatch(setRestaurantAddedInBeenToList([{ restaurant_id: 1 }])));
  await wait();
  expect(screen.getByText('Dosa')).toBeVisible();
  // One's own places need no buttons.
  expect(screen.queryByRole('button', { name: 'You have been there' })).toBeNull();
});

test('a page that failed is no empty list', async () => {
  answer = () => ({ status: 500 });
  await open('BeenTo', true);
  expect(screen.queryByRole('button', { name: "LET'S START TRACKING" })).toBeNull();
  // The backend recovers before the button is pressed; otherwise the refresh would fail like the
  // first request.
  answer = () => page([row(1, 'Dosa')]);
  fireEvent.press(screen.getByRole('button', { name: 'REFRESH' }));
  await wait(1000);
  expect(screen.getByText('Dosa')).toBeVisible();
});

test('a place that is taken off one’s own wishlist leaves at once, and is back after a refusal', async () => {
  const [dosa, idli] = [row(1, 'Dosa'), row(2, 'Idli')];
  // The total goes beyond the rows sent: two rows give 38 + 2 = 40, one gives 39.
  const list = (...rows: object[]) =>
    page(rows, { total_results: 38 + rows.length, has_next_page: true });
  answer = () => list(dosa, idli);
  await open('Wishlist', true);
  const title = (count: number) => screen.getByRole('header', { name: `Wishlist (${count})` });
  expect(title(40)).toBeVisible();

  // The refusal has to come first: it brings Dosa back, so the second turn starts from 40 again.
  // With true the row stays away.
  for (const isDone of [false, true]) {
    let settle!: (isDone: boolean) => void;
    act(() => void (settle = markSaved({ restaurant_id: 1 }, false)));
    expect(screen.queryByText('Dosa')).toBeNull();
    // One of the two loaded rows is hidden, so the title shows 40 - (2 - 1) = 39 before any reply.
    expect(title(39)).toBeVisible();
    act(() => settle(isDone));
    expect(screen.queryByText('Dosa') !== null).toBe(!isDone);
  }
  // The fresh page no longer holds Dosa and its total is already 38 + 1 = 39. Nothing is hidden
  // now, so nothing may be taken off a second time.
  answer = () => list(idli);
  act(() => eventBus.emit('saveSettled', true));
  // As long as the pause that useWishlist waits before it fetches again.
  await wait(500);
  expect(title(39)).toBeVisible();

  // A visit takes a restaurant off it, too.
  answer = () => page([]);
  act(() => void store.dispatch(setRestaurantAddedInBeenToList([{ restaurant_id: 2 }])));
  await wait(500);
  expect(screen.queryByText('Idli')).toBeNull();
});

test('on the wishlist of somebody else each place stays, saved or not', async () => {
  answer = () => page([row(1, 'Dosa', { current_user_status: 'wishlist' })]);
  await open('Wishlist', false);
  // useWishlist hands on the list of somebody else unfiltered, so the lost mark changes neither
  // the rows nor the total.
  act(() => void markSaved({ restaurant_id: 1 }, false));
  expect(screen.getByText('Dosa')).toBeVisible();
  expect(screen.getByRole('header', { name: 'Wishlist (1)' })).toBeVisible();
});

test('a late page never lands in a list that was fetched anew', async () => {
  // Holds back the reply to page 2 until the test calls it.
  let late!: (reply: Answer) => void;
  answer = ({ query }) =>
    query.get('page_no') === '1'
      ? page([row(1, 'Dosa')], { has_next_page: true, total_results: 2 })
      : new Promise((resolve) => (late = resolve));
  await open('BeenTo', true);
  await wait(1000);
  expect(asked()).toEqual(['1', '2']);
  answer = () => page([row(3, 'Vada')]);
  // Renews the list while page 2 is still on its way.
  act(() => eventBus.emit('gameCompletion', { id: 1 }));
  await wait();
  // Had this page been added, Idli would stand below Vada.
  late(page([row(2, 'Idli')]));
  await wait();
  expect(screen.getByText('Vada')).toBeVisible();
  expect(screen.queryByText('Idli')).toBeNull();
  expect(screen.getByRole('header', { name: 'Been to (1)' })).toBeVisible();
});

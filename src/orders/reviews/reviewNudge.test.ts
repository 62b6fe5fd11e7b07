/*
 * Checks when the card about the last order opens by itself, and when it must not. `open` sets the
 * server's reply, and `arriveAt` goes to a page, reports it and waits out the check. The nudge
 * keeps its state in its module, so that state outlives a test and is reset by telling it that the
 * app went to the background.
 */
import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { removeToken, storeToken } from '@/core/session/tokenStorage';
import { keyValueStore } from '@/platform/keyValueStore';
import { addLayer } from '@/ui/popups/layers';

import { setReviewClosed } from './closedReviews';
import type * as Nudge from './reviewNudge';

// It listens from the moment it is loaded.
let tellState: (state: AppStateStatus) => void;
// Must be in place before the nudge is loaded, as that subscribes on loading. The listener is kept
// so that tests can play the app's states.
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  tellState = listener;
  return { remove: () => undefined };
});
/**
 * Loaded here and not by an import, which would run before the spy above.
 */
const { checkForFeedbackModal, setModalAlreadyShownToFalse } =
  jest.requireActual<typeof Nudge>('./reviewNudge');

/**
 * The card should get the name without the blanks around it, and the dish by the id inside `item`,
 * so 1 and not 9.
 */
const pending = {
  id: 7300,
  merchant: { id: 1142, name: ' Bun Maska Bureau ', location: 'Indiranagar' },
  orders: [{ item_id: 9, item: { id: 1, name_to_display: 'Dhansak' } }],
};

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const page = () => navigationRef.getCurrentRoute()?.name;

/** Opens a route, as the app reports it, and waits until the check is over. */
async function arriveAt(...[name]: ['Landing' | 'Home' | 'Feed' | 'SideBar']) {
  act(() => navigate(name));
  void checkForFeedbackModal(name);
  // Well over the 500 ms for which the check pauses before it asks.
  await pass(3000);
}

function open(data: unknown = pending, answer?: Answer) {
  renderScreen({ Landing: null, Home: null, Feed: null, SideBar: null, FeedbackCard: null });
  return answerRequests(() => answer ?? { status: 200, body: { data } });
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Allows a card again, in case the test before has shown one.
  tellState('background');
  await keyValueStore.clear();
  // The check goes on only when this hint is stored as 'shown'.
  await keyValueStore.set('TrackRestaurantCoachmark', 'shown');
  await storeToken(7, 'token');
});
afterEach(() => jest.useRealTimers());

test('asks once, until the app has been left', async () => {
  open();
  await arriveAt('SideBar');
  expect(page()).toBe('SideBar');
  await arriveAt('Home');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'FeedbackCard',
    params: {
      visitId: 7300,
      merchant: { id: 1142, name: 'Bun Maska Bureau' },
      items: [{ id: 1, name: 'Dhansak' }],
      sourceScreen: 'Home',
    },
  });

  await arriveAt('Feed');
  // `inactive` doesn't count as leaving, so Landing stays free of a second card. Only `background`
  // lifts the rule.
  tellState('inactive');
  await arriveAt('Landing');
  expect(page()).toBe('Landing');
  tellState('background');
  await arriveAt('Home');
  expect(page()).toBe('FeedbackCard');
});

test('leaves people alone who have opened something over the page', async () => {
  open();
  // Any open layer holds the card back, without using up the one time: it comes on the next page.
  const close = addLayer(() => undefined);
  await arriveAt('Home');
  expect(page()).toBe('Home');
  close();
  await arriveAt('Feed');
  expect(page()).toBe('FeedbackCard');
});

test('doesn’t follow people to another page, and opens one card only', async () => {
  const requests = open();
  act(() => navigate('Home'));
  void checkForFeedbackModal('Home');
  void checkForFeedbackModal('Home');
  // Still within the pause, so the person has moved on before anything was asked.
  await pass(100);
  await arriveAt('SideBar');
  expect(page()).toBe('SideBar');
  expect(requests).toEqual([]);

  act(() => navigate('Home'));
  void checkForFeedbackModal('Home');
  // The later check outdates the earlier one, which then stops after its pause.
  void checkForFeedbackModal('Home');
  await pass(3000);
  const cards = navigationRef.getRootState()!.routes.filter(({ name }) => name === 'FeedbackCard');
  expect(cards).toHaveLength(1);
});

test('a closed order is asked about again only when a link wants it', async () => {
  open();
  // Closed by the id as text, while the server sends a number: as keys of the stored object both
  // are '7300'.
  await setReviewClosed('7300');
  await arriveAt('Home');
  expect(page()).toBe('Home');
  // Skips the look at the closed orders until a card has opened.
  setModalAlreadyShownToFalse();
  await arriveAt('Home');
  expect(page()).toBe('FeedbackCard');
});

test.each<[string, () => unknown]>([
  ['nobody is signed in', removeToken],
  [
    'the hint about tracking was never closed',
    () => keyValueStore.remove('TrackRestaurantCoachmark'),
  ],
])('sends no request while %s', async (_, prepare) => {
  const requests = open();
  await prepare();
  await arriveAt('Home');
  expect(requests).toEqual([]);
  expect(page()).toBe('Home');
});

test.each<[string, unknown, Answer | undefined]>([
  ['nothing to ask', null, undefined],
  ['a blank name', { ...pending, merchant: { ...pending.merchant, name: ' ' } }, undefined],
  ['half a dish', { ...pending, orders: [{ item_id: 9 }] }, undefined],
  ['an error', null, { status: 500 }],
])('stays silent after %s', async (_, data, answer) => {
  // An `answer` takes the place of the reply made from `data`.
  open(data, answer);
  await arriveAt('Home');
  expect(page()).toBe('Home');
});

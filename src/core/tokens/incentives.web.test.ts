import { navigationRef } from '@/core/navigation/navigationRef';
import { endSession } from '@/core/session/sessionEnd';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { listenToServices } from '@/platform/services/testCalls';

import {
  checkFeedCreationIncentives,
  checkRestaurantMentionIncentives,
  makeCallForFirstFeedCreation,
} from './incentives';

const heard = listenToServices();
const opened: unknown[] = [];
let route = 'Feed';

beforeAll(() => {
  jest.useFakeTimers();
  navigationRef.current = {
    isReady: () => true,
    addListener: () => () => {},
    getCurrentRoute: () => ({ name: route }),
    dispatch: ({ payload }: { payload: unknown }) => opened.push(payload),
  } as unknown as typeof navigationRef.current;
});
afterAll(() => jest.useRealTimers());

// A pop-up still waiting would otherwise open once the next test moves the clock.
afterEach(() => jest.clearAllTimers());

beforeEach(async () => {
  route = 'Feed';
  opened.length = 0;
  store.dispatch(sessionEnded('logout'));
  await keyValueStore.clear();
});

/**
 * Gives the properties of the first matching event, or undefined when none was sent. Reading uses
 * up the calls heard so far, so a test should ask once per step.
 */
async function tracked(event: string) {
  const calls = await heard();
  return calls.find(([call, name]) => call === 'Mixpanel track' && name === event)?.[2];
}

/**
 * Returns a function, since the table is built before the hooks have run: the announcement has to
 * wait for the test body.
 */
const post =
  (tokens_earned: unknown, post_type = 'simple_post') =>
  () =>
    checkFeedCreationIncentives({ tokens_earned, post_type });
const commentOn = (type: string) => () =>
  checkRestaurantMentionIncentives({ tokens_earned: 3, post_data: { type } });

// In the event column null means that nothing is tracked, undefined that an event goes out without
// a known type, as for "poll". A null title means no pop-up, though the event may still be sent,
// as during the game.
test.each([
  ['a post', post(5), 'Feed', 'Post created', 'Your post is inspiring food adventures'],
  [
    'a list',
    post(5, 'list'),
    'Feed',
    'List created',
    'You’re helping fellow foodies discover hidden gems',
  ],
  [
    'an answer',
    commentOn('question'),
    'Feed',
    'New restaurant mentioned',
    'Your mention is a valuable contribution.',
  ],
  [
    'an answer during the game',
    commentOn('question'),
    'GameScreen',
    'New restaurant mentioned',
    null,
  ],
  ['a question', post(5, 'question'), 'Feed', null, null],
  ['an unknown kind of post', post(5, 'poll'), 'Feed', undefined, null],
  ['no tokens', post(0), 'Feed', null, null],
  ['tokens as a text', post('5'), 'Feed', null, null],
])('%s', async (_, announce, current, eventType, title) => {
  route = current;
  announce();
  const event = await tracked('Tokens earned');
  if (eventType === null) expect(event).toBeUndefined();
  else expect(event).toMatchObject(eventType ? { 'Event type': eventType } : {});

  // The flag goes up at once, while the pop-up itself waits 2000 ms: nothing is open at 1900, and
  // it is there by 2900.
  expect(store.getState().tokenReducer.isTokenEarnedModalVisible).toBe(title !== null);
  jest.advanceTimersByTime(1900);
  expect(opened).toEqual([]);
  jest.advanceTimersByTime(1000);
  expect(opened).toEqual(
    title ? [{ name: 'TokensEarnedModal', params: { title, tokens: expect.any(Number) } }] : [],
  );
});

// The session number is taken when the pop-up is scheduled and compared when the timer fires, so
// ending the session in between drops it.
test('no pop-up for a user who has signed out meanwhile', () => {
  post(5)();
  endSession();
  jest.advanceTimersByTime(5000);
  expect(opened).toEqual([]);
});

// The body names only restaurant 12, yet both are reported, because ids and names come from the
// mentions data. The title is built from the body, without asterisks and with the token resolved.
test('the first creation is reported once', async () => {
  const first = {
    id: 9,
    body: 'At *last*: <!Restaurant-12>',
    lat: 19.07,
    lon: 72.87,
    is_public: false,
    media_data: [{}, {}],
    mentions_data: {
      Restaurant: { 12: { id: 12, name: 'Bombay Canteen' }, 14: { id: 14, name: 'Soam' } },
    },
  };
  await makeCallForFirstFeedCreation(first);
  expect(await tracked('Creator activated')).toEqual({
    Post_title: 'At last: Bombay Canteen',
    Post_ID: 9,
    Post_location: '19.07, 72.87',
    Media_count: 2,
    Merchant_names: 'Bombay Canteen, Soam',
    Merchant_IDs: '12, 14',
    Merchant_count: 2,
    Visibility: 'Private',
  });
  // The stored key now ends the call before anything is tracked.
  await makeCallForFirstFeedCreation(first);
  expect(await heard()).toEqual([]);
});

/*
 * Renders the whole app against a faked backend and checks where it starts, what it keeps of the
 * stored user, and how tabs and links move between screens. A test picks its backend from answers
 * by name, and start fills the storage, renders Root and lets five seconds of fake time go by.
 * Store, storage, session and navigationRef are modules' own state and outlive a rendered tree,
 * which is why signOut runs before each test, and why some tests can start the app twice.
 */
import { act, render, screen } from '@testing-library/react-native';

import { showSavedProfile } from '@/auth/session';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { personIs } from '@/core/session/person';
import { signOut } from '@/core/session/signOut';
import { storeToken } from '@/core/session/tokenStorage';
import { setUserProfile } from '@/core/store/cartSlice';
import { setDeepLinking } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import type { DeepLinkTarget } from '@/core/store/types';
import { toasts } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';

import { Root } from './Root';

// With notifications denied and no location granted, no start here depends on a push token or a
// position.
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'denied' }),
}));
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
}));

const asha = { id: 7, name: 'Asha Rao', email: 'asha@example.com', mobile: '9123456780' };
const place = {
  lat: '12.97',
  lon: '77.59',
  city: 'Bengaluru',
  serviceable: true,
  isCurrentLocationServiceable: true,
};
/**
 * Both values are JSON text under the very keys the app reads at its start, so start can write
 * them as they are.
 */
const signedIn = { userInfo: JSON.stringify(asha), current_active_address: JSON.stringify(place) };

/**
 * The keys are worded to be read inside the test names. The name sent by the backend differs from
 * the stored one, so a test can tell a fetched record from a stored one.
 */
const answers: Record<string, (request: SentRequest) => Answer | Promise<Answer>> = {
  well: ({ path }) => {
    if (path === 'v1/users/info') return { status: 200, body: { ...asha, name: 'Asha R. Rao' } };
    if (path === 'v1/feed/profiles/7') return { status: 200, body: { profile_completed: true } };
    return { status: 404 };
  },
  'without the profile': (request) =>
    request.path === 'v1/feed/profiles/7' ? { status: 500 } : answers.well!(request),
  'without the account': (request) =>
    request.path === 'v1/users/info' ? { status: 500 } : answers.well!(request),
  'with trouble': () => ({ status: 500 }),
  'that the token is void': () => ({ status: 401 }),
  // A promise that never settles: a start that waited for it without a limit would not get to Home
  // within the five seconds.
  never: () => new Promise<Answer>(() => undefined),
};

// The fake clock comes first, so that timers set while signing out are fake as well.
beforeEach(async () => {
  jest.useFakeTimers();
  await signOut('logout');
  globalSession.latitude = 0;
});
afterEach(() => jest.useRealTimers());

/**
 * Advancing the clock inside act also lets promises settle and React render what follows from
 * them, so the next line sees the finished screen.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const route = () => navigationRef.getCurrentRoute()?.name;

/**
 * Adds to the storage and clears nothing, so a second start with {} and false runs on what the
 * first one left there.
 */
async function start(stored: Partial<typeof signedIn>, hasToken: boolean, answer = 'well') {
  answerRequests(answers[answer]!);
  for (const [key, text] of Object.entries(stored)) await keyValueStore.set(key, text);
  if (hasToken) await storeToken(7, 'ashas-token');
  render(<Root />);
  await pass(5000);
}

// Before all others: tabs that stand still can catch React in a loop while screens are being loaded.
test('the feed opens over the profile too, and leaves links to its own tab', async () => {
  const follow = (params: object) =>
    act(() => void store.dispatch(setDeepLinking({ route: 'FeedTab', params: { ...params } })));
  // The link leaves a post open in the feed's tab. Feed is then opened from the profile, and the
  // last link, without a page, has to lead back to the feed's own tab.
  await start(signedIn, true);
  follow({ page: 'posts', slug: '9-vada-pav' });
  await pass(500);
  act(() => navigate('ProfileTab'));
  await pass(500);
  act(() => navigate('Feed'));
  await pass(500);
  follow({});
  await pass(500);
  // The name alone proves little, as Feed was also the route over the profile; the selected tab
  // tells the two apart.
  expect(route()).toBe('Feed');
  expect(screen.getByRole('tab', { name: 'FEED', selected: true })).toBeOnTheScreen();
});

/**
 * The rows below spread these defaults and override single fields, so an override has to stand
 * after the spread.
 */
const signedOut = { first: 'OnBoarding', hasToken: true, answer: 'well' };
const goesOn = { first: 'Home', hasToken: true, answer: 'well' };

// User and token must both be there and readable for a start beyond OnBoarding. Failing or silent
// requests don't stop such a start, but a 401 does.
test.each([
  { name: 'nothing', stored: {}, ...signedOut, hasToken: false },
  { name: 'no JSON', stored: { userInfo: '{"id', current_active_address: '{' }, ...signedOut },
  { name: 'odd JSON', stored: { userInfo: '[]', current_active_address: '7' }, ...signedOut },
  { name: 'a user without the token', stored: signedIn, ...signedOut, hasToken: false },
  { name: 'a token without its user', stored: {}, ...signedOut },
  { name: 'a user', stored: { userInfo: signedIn.userInfo }, ...goesOn, first: 'LocationOnBoard' },
  { name: 'a user with a place', stored: signedIn, ...goesOn },
  { name: 'a user with a place', stored: signedIn, ...goesOn, answer: 'with trouble' },
  { name: 'a user with a place', stored: signedIn, ...goesOn, answer: 'never' },
  { name: 'a user with a place', stored: signedIn, ...signedOut, answer: 'that the token is void' },
])(
  'where $name is stored and the backend answers $answer, the app starts at $first',
  async ({ stored, hasToken, answer, first }) => {
    await start(stored, hasToken, answer);
    expect(route()).toBe(first);
    // Where the app starts signed out, no user may be left in session or store, even if a readable
    // one was in the storage.
    const id = first === 'OnBoarding' ? undefined : 7;
    expect(globalSession.userObject?.id).toBe(id);
    expect(store.getState().cartReducer.userProfile?.id).toBe(id);
  },
);

test('a token that is void at the start costs a sign-in without a word, and no place', async () => {
  const told: unknown[] = [];
  const stop = toasts.listen((toast) => told.push(toast));
  await start(signedIn, true, 'that the token is void');
  // Ends the listening before the check, so that toasts of later tests don't reach this list.
  stop();
  expect(told).toEqual([]);
  // Making the same person current again brings back the stored place, which shows that the void
  // token didn't erase it.
  act(() => personIs(7));
  expect(store.getState().addressReducer.activeLocation).toMatchObject([{ city: 'Bengaluru' }]);
});

test.each([
  ['well', { name: 'Asha R. Rao', profile_completed: true }],
  ['without the profile', { name: 'Asha R. Rao', profile_completed: false, image_url: '/asha' }],
  ['without the account', { name: 'Asha Rao', profile_completed: true, image_url: '/asha' }],
  ['with trouble', { name: 'Asha Rao', profile_completed: false, image_url: '/asha' }],
])('answered %s, the start leaves of the stored record what it must', async (answer, expected) => {
  // The stored record differs from the backend's in name and profile_completed, and has an image
  // the backend never sends. Each field of the result thus shows its source: without the account
  // the old name stays, yet profile_completed turns true; when both requests succeed the old image
  // is gone.
  const userInfo = JSON.stringify({ ...asha, profile_completed: false, image_url: '/asha' });
  await start({ ...signedIn, userInfo }, true, answer);
  expect(store.getState().cartReducer.userProfile).toEqual({ ...asha, ...expected });
});

test('who has a profile is not asked for one when the next start can’t fetch it', async () => {
  await start(signedIn, true);
  screen.unmount();
  // Empties the store, so that what the second start shows can't come from memory.
  store.dispatch(setUserProfile(null));
  // The user in signedIn has no profile_completed and this backend fails, so a true can only have
  // been stored by the first start.
  await start({}, false, 'with trouble');
  expect(store.getState().cartReducer.userProfile).toMatchObject({ profile_completed: true });
});

test('nor is who has just made one', async () => {
  const userInfo = JSON.stringify({ ...asha, profile_completed: false });
  await start({ ...signedIn, userInfo }, true, 'with trouble');
  showSavedProfile({ ...asha, profile_completed: true });
  // Lets the pending work of saving finish before the tree goes away.
  await pass(0);
  screen.unmount();
  store.dispatch(setUserProfile(null));
  await start({}, false, 'with trouble');
  expect(store.getState().cartReducer.userProfile).toMatchObject({ profile_completed: true });
});

test('tabs keep their place or start afresh, and stay as they are under the sign-in', async () => {
  await start(signedIn, true);
  expect(store.getState().cartReducer.userProfile).toMatchObject({
    name: 'Asha R. Rao',
    profile_completed: true,
  });

  act(() => navigate('Tokens'));
  act(() => navigate('FeedTab'));
  act(() => navigate('UsersLike', { slug: 'dosa' }));
  // UsersLike covers the tab bar, so no tab may be found.
  expect(screen.queryByRole('tab')).toBeNull();

  act(() => navigate('Auth'));
  await pass(500);
  expect(route()).toBe('OnBoarding');
  act(() => navigationRef.goBack());
  await pass(500);
  // The sign-in lay over the tabs, and going back uncovers the screen that was open before.
  expect(route()).toBe('UsersLike');

  act(() => navigate('FoodTab'));
  await pass(500);
  // The food tab kept Tokens open, while the feed tab below drops UsersLike and starts again at
  // Feed.
  expect(route()).toBe('Tokens');
  act(() => navigate('FeedTab'));
  await pass(500);
  expect(route()).toBe('Feed');
  expect(screen.getByRole('tab', { name: 'FEED', selected: true })).toBeOnTheScreen();

  act(() => navigate('ProfileTab'));
  await pass(500);
  act(() => navigationRef.goBack());
  await pass(500);
  expect(route()).toBe('Feed');
});

test('links open in their tab, and wait in the feed for a complete profile', async () => {
  const follow = async (link: DeepLinkTarget) => {
    act(() => void store.dispatch(setDeepLinking(link)));
    await pass(500);
    return route();
  };
  await start(signedIn, true, 'with trouble');
  // The failed requests leave the profile incomplete, so the link stays in the store and the feed
  // stays in front.
  expect(await follow({ route: 'OffersDealsScreen', params: {} })).toBe('Feed');
  // Who goes on without a profile still gets there.
  act(() => navigate('FoodTab'));
  // Waits longer than the usual 500 ms, as the link is followed some time after the feed is left.
  await pass(2500);
  expect(route()).toBe('OffersDealsScreen');
  expect(store.getState().homeReducer.deepLinking).toBeNull();

  const tokens: DeepLinkTarget = { route: 'Tokens', params: { from: 'link' } };
  expect(await follow(tokens)).toBe('Feed');
  // The link must still be in the store, or completing the profile below would have nothing to
  // open.
  expect(store.getState().homeReducer.deepLinking).toEqual(tokens);

  act(() => void store.dispatch(setUserProfile({ ...asha, profile_completed: true })));
  await pass(500);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Tokens', params: tokens.params });
  expect(store.getState().homeReducer.deepLinking).toBeNull();

  // With the profile complete links open at once, and a tab without a page shows its first screen:
  // ProfileTab leads to OwnProfile.
  expect(await follow({ route: 'ProfileTab', params: {} })).toBe('OwnProfile');
  expect(await follow({ route: 'FoodTab', params: { page: 'Home' } })).toBe('Home');
  expect(await follow({ route: 'FeedTab', params: {} })).toBe('Feed');
  act(() => navigate('FoodTab'));
  // Its tab begins anew, and must not forget the post over that.
  const post = { page: 'posts', slug: '9-vada-pav' };
  expect(await follow({ route: 'FeedTab', params: post })).toBe('HorizontalFeed');
});

/*
 * Runs the hub inside a real navigator, with a scripted backend and a clock that the tests move by
 * hand. `openHub` prepares the session, renders and waits; the tests then press, navigate and let
 * time pass, and look at the texts, the current route and the number of requests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { signOut } from '@/core/session/signOut';
import { storeToken } from '@/core/session/tokenStorage';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import JoinedFriendsScreen from './JoinedFriendsScreen';
import LandingScreen from './LandingScreen';

const contents = {
  curated_lists: [{ slug: '7-dosas', body: 'Dosas worth a detour', user_name: 'Asha' }],
  curated_restaurants: [],
  latest_buzz: [],
};
const joined = {
  message: 'Kabir joined with your code.',
  total_tokens: 250,
  friends: [{ user_id: 12, name: 'Kabir Malhotra' }],
};

// Session and store outlive a test, so each begins signed out. The fake clock is set up before
// anything can start a timer.
beforeEach(async () => {
  jest.useFakeTimers();
  await signOut('logout');
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant lets promises settle between timers, and `act` has React render what follows
 * from them.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const route = () => navigationRef.getCurrentRoute()?.name;

/**
 * A null profile means a guest. Paths without an answer get a 500, so a test lists only what it is
 * about; the same happens once a list of answers has run out.
 */
async function openHub(profile: object | null, answers: Record<string, () => Answer>) {
  const requests = answerRequests(({ path }) => answers[path]?.() ?? { status: 500 });
  if (profile) {
    await storeToken(7, 'ashas-token');
    store.dispatch(setUserProfile({ id: 7, ...profile }));
  }
  renderScreen({
    Landing: LandingScreen,
    JoinedFriendsModal: JoinedFriendsScreen,
    CompleteProfile: null,
    PublicProfile: null,
    Feed: null,
    Auth: null,
  });
  // Long enough for the blocks to load and for the card about friends to open by itself.
  await pass(5000);
  // Counts at the time of the call, so a test can ask again after each step.
  return (path: string) => requests.filter((one) => one.path === path).length;
}

test('a block that failed costs only itself, and comes when it is asked for again', async () => {
  const answers: Answer[] = [{ status: 500 }, { status: 200, body: contents }];
  await openHub(null, { 'v2/homepage_listings': () => answers.shift()! });
  expect(screen.getByText('Explore with friends')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  await pass(100);
  expect(screen.getByText('Dosas worth a detour')).toBeTruthy();
});

// Five minutes away cause no new request, fifteen cause a second one. That one fails, and the old
// block has to be there still.
test('who comes back after a while finds what is new, and the old until it is there', async () => {
  const answers: Answer[] = [{ status: 200, body: contents }, { status: 500 }];
  const asked = await openHub(null, { 'v2/homepage_listings': () => answers.shift()! });
  for (const [minutes, requests] of [
    [5, 1],
    [15, 2],
  ]) {
    act(() => navigationRef.navigate('Feed'));
    await pass(minutes! * 60_000);
    act(() => navigationRef.goBack());
    await pass(100);
    expect(asked('v2/homepage_listings')).toBe(requests);
    expect(screen.getByText('Dosas worth a detour')).toBeTruthy();
  }
});

test('guests are led to the sign-in by what belongs to a person', async () => {
  await openHub(null, {});
  // The text has to match the whole name, the pattern only its beginning.
  for (const name of ['Your tokens', /^Explore with friends/]) {
    fireEvent.press(screen.getByRole('button', { name }));
    expect(route()).toBe('Auth');
    // Back to the hub, so that the next button is there to be pressed.
    act(() => navigationRef.goBack());
    await pass(100);
  }
});

test.each([
  [true, 'PublicProfile'],
  [false, 'CompleteProfile'],
])(
  'friends who joined are news once; with a whole profile (%s) they lead to %s',
  async (...row) => {
    const [profile_completed, expected] = row;
    const asked = await openHub(
      { profile_completed },
      { 'v1/app_referrals/latest_friends_joined': () => ({ status: 200, body: joined }) },
    );
    expect(route()).toBe('JoinedFriendsModal');
    fireEvent.press(screen.getByText('Kabir Malhotra'));
    await pass(100);
    expect(route()).toBe(expected);
    // One step back is enough in both rows, as the card has left the stack by then.
    act(() => navigationRef.goBack());
    await pass(5000);
    // Five seconds on the hub would be enough for the card to open again; route and count together
    // show that it neither opened nor was asked for.
    expect([route(), asked('v1/app_referrals/latest_friends_joined')]).toEqual(['Landing', 1]);
  },
);

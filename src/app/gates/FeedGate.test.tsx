/*
 * Puts FeedGate at the Feed route, with the app's own store and a backend that each test answers
 * itself, and checks which page stands there as the profile in the store changes. Time is faked,
 * so a step presses or dispatches, lets some milliseconds pass and only then looks. The tests
 * share one store, which is why a sign-out comes before each of them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { signOut } from '@/core/session/signOut';
import { getToken } from '@/core/session/tokenStorage';
import { setProfileAwaited, setUserProfile } from '@/core/store/cartSlice';
import { setUserNudgeStatus } from '@/core/store/feedSlice';
import { store } from '@/core/store/store';

import { FeedGate } from './FeedGate';

jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'denied' }),
}));

const asha = { id: 7, name: 'Asha Rao', mobile: '9123456780', token: 'ashas-token' };

beforeEach(async () => {
  jest.useFakeTimers();
  await signOut('logout');
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant lets promises settle between the timers, so answers of the backend arrive
 * within the given time. Around it, act applies the renders that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The queries give null for what is absent instead of throwing. Both false means that neither page
 * is there, as during the wait.
 */
const pages = () => ({
  form: screen.queryByText('Tell us about yourself') !== null,
  feed: screen.queryByRole('header', { name: 'Feed' }) !== null,
});

// The last column is what has to stand there once the profile request is answered. A failed
// request must end the wait too, with the form and not the feed.
test.each<[string, Answer, ReturnType<typeof pages>]>([
  [
    'has a profile',
    { status: 200, body: { profile_completed: true } },
    { form: false, feed: true },
  ],
  [
    'has none yet',
    { status: 200, body: { profile_completed: false } },
    { form: true, feed: false },
  ],
  ['can’t be asked about', { status: 500 }, { form: true, feed: false }],
])('a guest signs in on the spot, and %s', async (_, profile, shown) => {
  // Does nothing until the profile request comes in. Then it holds that promise's resolve, so the
  // test decides how long the gate has to wait.
  let answerProfile = (_answer: Answer): void => {};
  const requests = answerRequests(({ path, body }) => {
    if (path === 'v1/users/verify_otp') {
      return (body as { otp: string }).otp === '482913'
        ? { status: 200, body: asha }
        : { status: 400 };
    }
    if (path === 'v1/feed/profiles/7') return new Promise((resolve) => (answerProfile = resolve));
    return { status: 200, body: [] };
  });
  renderScreen({ Feed: FeedGate });
  await pass(500);
  fireEvent.changeText(screen.getByLabelText('Mobile Number'), asha.mobile);
  press('NEXT');
  await pass(1000);

  const enter = (code: string) =>
    fireEvent.changeText(screen.getByLabelText('Six-digit code'), code);
  // A whole code waits for the consents.
  enter('111111');
  // Long enough to show that a whole code isn't sent by itself. Such a request would make three of
  // the two that are counted below, one for 111111 and one for 482913.
  await pass(5000);
  expect(screen.getByRole('button', { name: 'VERIFY OTP' })).toBeDisabled();
  screen.getAllByRole('checkbox').forEach((box) => fireEvent.press(box));
  press('VERIFY OTP');
  await pass(600);
  expect(screen.getByText('Invalid OTP.')).toBeTruthy();
  enter('482913');
  press('VERIFY OTP');
  await pass(600);
  expect(requests.filter(({ path }) => path === 'v1/users/verify_otp')).toHaveLength(2);

  // No form for somebody who may not need it.
  expect(await getToken()).toBe('ashas-token');
  // The token is kept already, but whether the profile is complete is still open: the stage is
  // "awaited" and ProfileWait stands there.
  expect(pages()).toEqual({ form: false, feed: false });
  answerProfile(profile);
  await pass(500);
  expect(pages()).toEqual(shown);
  expect(store.getState().cartReducer.userProfile).toMatchObject({ name: 'Asha Rao' });
});

// A count or a dot clears the whole status, new_user included. With count 0, no dot and only
// new_user, the condition in FeedGate is false and the status stays.
test.each([
  [{ count: 3, dot: false, new_user: true }, null],
  [{ count: 0, dot: true }, null],
  [
    { count: 0, dot: false, new_user: true },
    { count: 0, dot: false, new_user: true },
  ],
])('of the badge %j, a visit leaves %j', async (nudge, left) => {
  store.dispatch(setUserProfile({ ...asha, profile_completed: true }));
  renderScreen({ Feed: FeedGate });
  // Also one that comes while the feed is open.
  act(() => void store.dispatch(setUserNudgeStatus(nudge)));
  await pass(100);
  expect(store.getState().feedReducer.userNudgeStatus).toEqual(left);
});

test('the first profile outlasts a session that ends, until its owner has signed in again', async () => {
  answerRequests(({ path }) =>
    path.endsWith('username_availability') ? { status: 200, body: true } : { status: 500 },
  );
  const unfinished = { ...asha, profile_completed: false };
  store.dispatch(setUserProfile(unfinished));
  renderScreen({ Feed: FeedGate });
  await pass(500);
  const name = () => screen.getByLabelText('Display name');
  await act(async () => fireEvent.changeText(name(), 'Asha'));

  // Without a profile the stage would be "guest", but useProfileStage holds on to "unfinished". So
  // the same form stays mounted, with the text typed into it.
  await act(() => signOut('rejected'));
  expect(name().props.value).toBe('Asha');
  await act(async () => {
    store.dispatch(setProfileAwaited(true));
    store.dispatch(setUserProfile(asha));
  });
  expect(name().props.value).toBe('Asha');
  // "complete" isn't among the stages that the form outlasts. It is also looked at before
  // isProfileAwaited, so it counts whether or not that is still set.
  await act(async () => {
    store.dispatch(setUserProfile({ ...asha, profile_completed: true }));
  });
  expect(pages()).toEqual({ form: false, feed: true });
});

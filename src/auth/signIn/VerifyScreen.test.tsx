/*
 * Runs the verification screen inside real navigation, with a scripted backend and a fake clock.
 * Each test opens the screen through openScreen, types and presses as a user would, and moves the
 * time on with pass. It then looks at the route, the stored token, the toasts or the requests that
 * were sent. The waits are chosen around the delays in the code: 2000 ms before a whole code is
 * verified by itself, 2000 ms before the device is registered, and 4000 ms for which a refusal is
 * shown.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { signOut } from '@/core/session/signOut';
import { getToken } from '@/core/session/tokenStorage';
import { setActiveLocation } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { toasts } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';

import VerifyScreen from './VerifyScreen';

// Gives the device a fixed push token, which has to turn up in the body of the verification
// request.
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'granted' }),
  getDevicePushTokenAsync: async () => ({ data: 'push-token' }),
}));

/**
 * While this is null, the app has no permission to read the position. Jest lifts the mock below
 * above the imports and lets its factory use outer variables only if their names begin with
 * "mock".
 */
let mockLocate: jest.Mock | null = null;
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: mockLocate !== null }),
  hasServicesEnabledAsync: async () => true,
  getLastKnownPositionAsync: () => mockLocate!(),
}));

/**
 * The only code that the scripted backend accepts.
 */
const RIGHT = '482913';
/**
 * A complete account that isn't new. Its id 7 is the one in the profile path that the backend
 * answers below.
 */
const asha = {
  id: 7,
  name: 'Asha Rao',
  email: 'asha@example.com',
  mobile: '9123456780',
  token: 'ashas-token',
  new_user: false,
};

// The session and the store outlive a test, so signing out clears the token and the place that the
// one before may have left.
beforeEach(async () => {
  mockLocate = null;
  jest.useFakeTimers();
  await signOut('logout');
});
// This also puts back the platform that one test replaces.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Moves the fake clock and lets pending promises settle, with the resulting renders wrapped in
 * act.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const enter = (text: string) => fireEvent.changeText(screen.getByLabelText('Six-digit code'), text);
const pressVerify = () => fireEvent.press(screen.getByRole('button', { name: 'VERIFY OTP' }));
const route = () => navigationRef.getCurrentRoute();

/**
 * Answers 200 with the account for the right code and 400 for another. Paths not named here get an
 * empty list, so that side requests don't fail a test.
 */
function answerVerification(account: object): (request: SentRequest) => Answer {
  return ({ path, body }) => {
    if (path === 'v1/users/verify_otp') {
      const isRight = (body as { otp: string }).otp === RIGHT;
      return isRight ? { status: 200, body: account } : { status: 400 };
    }
    if (path === 'v1/feed/profiles/7') {
      return { status: 200, body: { profile_completed: true, profile: { username: 'asha' } } };
    }
    // This and the listings matter to the test in which the device finds its position.
    if (path.endsWith('reverse_geocode')) return { status: 200, body: { locality: 'Bandra' } };
    if (path === 'v1/listings') return { status: 200, body: { merchants: [{ id: 1 }] } };
    return { status: 200, body: [] };
  };
}

/** The screen above a login screen, with the routes to which it leads. */
async function openScreen(answer: (request: SentRequest) => Answer | Promise<Answer>) {
  const requests = answerRequests(answer);
  renderScreen(
    { Login: null, Verify: VerifyScreen, Details: null, LocationOnBoard: null, App: null },
    'Verify',
    { mobile: asha.mobile },
  );
  // Lets what starts on mounting settle before the test types.
  await pass(0);
  // Filters when it is called, so it also finds requests sent after the screen was opened.
  return (path: string) => requests.filter((request) => request.path === `v1/${path}`);
}

test('a wrong code can be followed by the right one, which signs in', async () => {
  // With a place already chosen, signing in ends in the tabs instead of the location page.
  store.dispatch(setActiveLocation([{ lat: 12.97, lon: 77.59 }]));
  const sent = await openScreen(answerVerification(asha));

  enter('111111');
  pressVerify();
  await pass(600);
  expect(screen.getByText('Invalid OTP.')).toBeTruthy();
  expect(screen.getByLabelText('Six-digit code').props.value).toBe('');
  expect(screen.getByRole('button', { name: 'VERIFY OTP' })).toBeDisabled();
  // The refusal still stands there while the next code is typed, which isn't refused.
  const areBoxesRed = () =>
    JSON.stringify(screen.toJSON()).includes(`"borderColor":"${colorPalette.meatRed}"`);
  // The red boxes and the message end separately: typing clears the mark at once, while the
  // message stays for its 4000 ms.
  expect(areBoxesRed()).toBe(true);
  enter(RIGHT.slice(0, 1));
  expect(areBoxesRed()).toBe(false);
  await pass(4000);
  expect(screen.queryByText('Invalid OTP.')).toBeNull();

  enter(RIGHT);
  pressVerify();
  await pass(600);
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'App' }]);
  expect(await getToken()).toBe('ashas-token');
  expect(store.getState().cartReducer.userProfile).toMatchObject({
    name: 'Asha Rao',
    profile_completed: true,
  });
  // With the 600 ms before, this passes the 2000 ms after which the device is registered.
  await pass(2000);
  for (const path of ['user_address', 'feed/profiles/7', 'users/device_token']) {
    expect(sent(path).map(({ headers }) => headers.Authorization)).toEqual(['ashas-token']);
  }
});

// One position arrives at once and leads to the tabs. The other never arrives, so the search is
// given up after 2000 ms and the user has to choose a place.
test.each([
  ['at once', async () => ({ coords: { latitude: 19.06, longitude: 72.83 } }), 'App'],
  ['never', () => new Promise(() => undefined), 'LocationOnBoard'],
])(
  'a place that the app may look up, and finds %s, is looked for only now',
  async (_, locate, expected) => {
    mockLocate = jest.fn(locate);
    await openScreen(answerVerification(asha));
    enter(RIGHT);
    // Half of the 2000 ms after which the code would be verified by itself, so nothing has been
    // sent yet.
    await pass(1000);
    expect(mockLocate).not.toHaveBeenCalled();
    pressVerify();
    await pass(3000);
    expect(route()?.name).toBe(expected);
  },
);

test('a code that gets no answer isn’t called wrong, and none is called sent that wasn’t', async () => {
  const said: unknown[] = [];
  const stopListening = toasts.listen(({ message }) => said.push(message));
  let isOffline = true;
  const answer = answerVerification(asha);
  // Reads the flag at each request, so the connection can return in the middle of the test.
  await openScreen((request) => (isOffline ? 'offline' : answer(request)));

  enter(RIGHT);
  pressVerify();
  await pass(600);
  fireEvent.press(screen.getByText('RESEND VERIFICATION CODE.'));
  await pass(600);
  // One message is for the verification and one for the resend.
  expect(said).toEqual(Array(2).fill(expect.stringMatching(/^No connection/)));
  expect(screen.queryByText('Invalid OTP.')).toBeNull();
  expect(screen.queryByText(strings.lblOPTSend)).toBeNull();

  isOffline = false;
  // Nothing is typed again: a code that got no answer stays in the field.
  pressVerify();
  await pass(600);
  expect(route()?.name).toBe('LocationOnBoard');
  stopListening();
});

test('a pasted message is verified by itself, but not beside a press of the button', async () => {
  // An iPhone's token comes from another service.
  jest.replaceProperty(Platform, 'OS', 'android');
  const sent = await openScreen(answerVerification(asha));

  // The longest run has five digits, and a text with letters needs six in a row, so no code is
  // read from it.
  enter('Your order 11111 is on its way. Call 1800 for help.');
  await pass(3000);
  expect(sent('users/verify_otp')).toHaveLength(0);

  // The run is 48291355, of which the first six digits, 482913, are taken.
  enter(`Use ${RIGHT}55 to sign in.`);
  // The press comes 600 ms before the code would go by itself. It must cancel that timer, or a
  // second request would follow.
  await pass(1400);
  pressVerify();
  await pass(5000);
  expect(sent('users/verify_otp').map(({ body }) => body)).toEqual([
    { mobile: asha.mobile, otp: RIGHT, notification_token: 'push-token', platform: 'ios' },
  ]);
  expect(route()?.name).toBe('LocationOnBoard');
});

test('whoever has left the screen is not signed in by a late reply or a waiting code', async () => {
  let reply = (_answer: Answer): void => {};
  // Leaves requests open and keeps the resolver of the latest, so that the test decides when the
  // reply comes.
  const sent = await openScreen(() => new Promise((resolve) => (reply = resolve)));

  enter(RIGHT);
  pressVerify();
  await pass(600);
  act(() => navigationRef.goBack());
  reply({ status: 200, body: asha });
  await pass(5000);
  expect(route()?.name).toBe('Login');
  expect([await getToken(), await keyValueStore.get('userInfo')]).toEqual([null, null]);
  expect(globalSession.userObject).toBeNull();

  // This time the screen is left while the code still waits for its 2000 ms. The count stays at
  // the one request from the first visit.
  act(() => navigationRef.navigate('Verify', { mobile: asha.mobile }));
  enter(RIGHT);
  act(() => navigationRef.goBack());
  await pass(5000);
  expect(sent('users/verify_otp')).toHaveLength(1);
});

test('an incomplete account goes on to the sign-up form and is not signed in yet', async () => {
  // The empty email alone makes the account incomplete.
  const account = { ...asha, email: '', new_user: true };
  const sent = await openScreen(answerVerification(account));

  enter(RIGHT);
  pressVerify();
  await pass(2600);
  expect(route()).toMatchObject({
    name: 'Details',
    params: { token: 'ashas-token', userData: account },
  });
  expect([await getToken(), await keyValueStore.get('userInfo')]).toEqual([null, null]);
  // Both requests carry the token although it isn't stored, because it is handed to them directly.
  for (const path of ['user_address', 'users/device_token']) {
    expect(sent(path).map(({ headers }) => headers.Authorization)).toEqual(['ashas-token']);
  }
});

test('a device that can’t store the account says so, and the code can be tried again', async () => {
  const sent = await openScreen(answerVerification(asha));
  const toast = jest.fn();
  const stopListening = toasts.listen(toast);
  // Only the next write fails, and later ones reach the real store.
  const full = jest.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('disk is full'));

  enter(RIGHT);
  // The return key counts as a press of the button, and both together as one.
  fireEvent(screen.getByLabelText('Six-digit code'), 'submitEditing');
  pressVerify();
  await pass(600);
  expect(toast.mock.calls).toMatchObject([[{ title: strings.msgSignInNotStored }]]);
  expect(route()?.name).toBe('Verify');

  pressVerify();
  await pass(600);
  // The refused write left the code in the field, so the second press sends it again.
  expect(sent('users/verify_otp')).toHaveLength(2);
  expect(route()?.name).toBe('LocationOnBoard');
  full.mockRestore();
  stopListening();
});

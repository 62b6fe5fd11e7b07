import { act, render, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { signOut } from '@/core/session/signOut';
import { storeToken } from '@/core/session/tokenStorage';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { Root } from './Root';


jest.mock('expo-secure-store', () =>
  jest.requireActual('@/platform/tokenStore/secureStoreInMemory'),
);

const asha = { id: 7, name: 'Asha Rao', email: 'asha@example.com', mobile: '9123456780' };
const place = { lat: '12.97', lon: '77.59', city: 'Bengaluru', serviceable: true };
const signedIn = { userInfo: JSON.stringify(asha), current_active_address: JSON.stringify(place) };

const answers: Record<string, (request: SentRequest) => Answer | Promise<Answer>> = {
  well: ({ path }) => {
    if (path === 'v1/users/info') return { status: 200, body: { ...asha, name: 'Asha R. Rao' } };
    if (path === 'v1/feed/profiles/7') return { status: 200, body: { profile_completed: true } };
    return { status: 404 };
  },
  'with trouble': () => ({ status: 500 }),
  'that the token is void': () => ({ status: 401 }),
  never: () => new Promise<Answer>(() => undefined),
};

beforeEach(async () => {
  jest.useFakeTimers();
  await signOut('logout');
  globalSession.latitude = 0;
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const route = () => navigationRef.getCurrentRoute()?.name;

async function start(stored: Record<string, string>, hasToken: boolean, answer = 'well') {
  answerRequests(answers[answer]!);
  for (const [key, text] of Object.entries(stored)) await keyValueStore.set(key, text);
  if (hasToken) await storeToken(7, 'ashas-token');
  render(<Root />);
  await pass(5000);
}

test.each([
  ['nothing', {}, false, 'well', 'OnBoarding'],
  [
    'what cannot be read',
    { userInfo: '{"id', current_active_address: '{' },
    true,
    'well',
    'OnBoarding',
  ],
  [
    'records of another kind',
    { userInfo: '[]', current_active_address: '7' },
    true,
    'well',
    'OnBoarding',
  ],
  ['a record without its token', signedIn, false, 'well', 'OnBoarding'],
  ['a token without a record', {}, true, 'well', 'OnBoarding'],
  ['a user without a place', { userInfo: signedIn.userInfo }, true, 'well', 'LocationOnBoard'],
  ['a user with a place', signedIn, true, 'well', 'Home'],
  ['a user with a place', signedIn, true, 'with trouble', 'Home'],
  ['a user with a place', signedIn, true, 'never', 'Home'],
  ['a user with a place', signedIn, true, 'that the token is void', 'OnBoarding'],
])(
  'with %s stored (%j, token %s) and a backend that answers %s it starts at %s',
  async (_, stored, hasToken, answer, first) => {
    await start(stored, hasToken, answer);
    expect(route()).toBe(first);
    const isSignedIn = first !== 'OnBoarding';
    expect(globalSession.userObject?.id).toBe(isSignedIn ? 7 : undefined);
    expect(store.getState().cartReducer.userProfile?.id).toBe(isSignedIn ? 7 : undefined);
  },
);

test('tabs keep their place or start afresh, and stay as they are under the sign-in', async () => {
  await start(signedIn, true);
  expect(store.getState().cartReducer.userProfile).toMatchObject({
    name: 'Asha R. Rao',
    profile_completed: true,
  });

  act(() => navigate('Tokens'));
  act(() => navigate('FeedTab'));
  act(() => navigate('UsersLike'));
  expect(screen.queryByRole('tab')).toBeNull();

  act(() => navigate('Auth'));
  await pass(500);
  expect(route()).toBe('OnBoarding');
  act(() => navigationRef.goBack());
  await pass(500);
  expect(route()).toBe('UsersLike');

  act(() => navigate('FoodTab'));
  await pass(500);
  expect(route()).toBe('Tokens');
  act(() => navigate('FeedTab'));
  await pass(500);
  expect(route()).toBe('Feed');
  expect(screen.getByRole('tab', { name: 'FEED', selected: true })).toBeOnTheScreen();
});

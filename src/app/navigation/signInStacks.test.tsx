/*
 * Checks where people land after signing in from a half-written page, and whether that page
 * survives. A small app of two tabs is mounted together with `AuthStack`. Each test types a
 * comment on a post, goes to `Auth` and then signs in, through the forms or by calling the
 * functions directly. The comment lives only in the state of the mounted post, so finding it again
 * proves that the page was never torn down. Session, store and navigation ref are shared by the
 * tests.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';

import type { AfterSignIn } from '@/auth/afterSignIn';
import { openTabs } from '@/auth/openTabs';
import { startSession } from '@/auth/session';
import { enterApp } from '@/auth/signIn/enterApp';
import { enterFeed } from '@/auth/signIn/enterFeed';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { answerRequests } from '@/core/net/testBackend';
import { signOut } from '@/core/session/signOut';
import { viewer } from '@/core/session/viewer';
import { setActiveLocation } from '@/core/store/addressSlice';
import { setCartRedirection } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { createStack } from './createStack';
import { AuthStack } from './signInStacks';

jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'denied' }),
}));

const Blank = () => null;
function Post() {
  const [comment, setComment] = useState('');
  return <TextInput accessibilityLabel="Comment" value={comment} onChangeText={setComment} />;
}
const Pages = createStack([
  { name: 'Feed', screen: Blank },
  { name: 'PostDetails', screen: Post },
  { name: 'CartScreen', screen: Blank },
]);
const Tabs = createBottomTabNavigator();
const App = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="FoodTab">{() => <Pages />}</Tabs.Screen>
    <Tabs.Screen name="FeedTab">{() => <Pages />}</Tabs.Screen>
  </Tabs.Navigator>
);
const Root = createStack([
  { name: 'App', screen: App },
  { name: 'Auth', screen: AuthStack },
  { name: 'LocationOnBoard', screen: Blank },
]);

const asha = { id: 7, name: 'Asha Rao', email: 'asha@example.com', token: 'ashas-token' };

beforeEach(async () => {
  jest.useFakeTimers();
  // Ends the last test's session as a logout, since after "rejected" the next test could still
  // find what the previous person left.
  await signOut('logout');
});
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle between the timers, which a sign-in made of requests and
 * delays needs. `act` applies the state updates that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Somebody writes on a page, and is sent to sign in. */
function writeAndLeave(params: AfterSignIn) {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <Root />
      </NavigationContainer>
    </Provider>,
  );
  // `PostDetails` sits two navigators below the root; `navigationInChildEnabled` lets the action
  // reach it there.
  act(() => navigate('PostDetails', { slug: 'best-dosa' }));
  fireEvent.changeText(screen.getByLabelText('Comment'), 'Best dosa in town');
  // `Auth` opens above `App` in the root stack, so the post stays mounted with its text until the
  // sign-in decides what becomes of it.
  act(() => navigate('Auth', params));
}

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

async function signInOverPage(params: AfterSignIn) {
  answerRequests(({ path }) => ({
    status: 200,
    body: path === 'v1/users/verify_otp' ? asha : {},
  }));
  writeAndLeave(params);
  await pass(100);
  fireEvent.press(screen.getByRole('button', { name: 'GET STARTED' }));
  await pass(600);
  fireEvent.changeText(screen.getByLabelText('Mobile Number'), '9123456780');
  fireEvent.press(screen.getByRole('button', { name: 'GET OTP' }));
  await pass(1500);
  fireEvent.changeText(screen.getByLabelText('Six-digit code'), '482913');
  // Nothing is pressed after the code is typed: the sixth digit has to be enough to send it.
  await pass(3000);
  expect(openRoutes()).toEqual(['App']);
}

type Way = AfterSignIn & { hasCart?: boolean };

/**
 * `hasCart` is split off because it goes to the store, while the rest becomes the parameters of
 * `Auth`.
 */
async function openSignIn({ hasCart = false, ...way }: Way): Promise<void> {
  // The feed is for everywhere.
  store.dispatch(setActiveLocation(way.isFromFeed ? [] : [{ lat: 12.97, lon: 77.59 }]));
  store.dispatch(setCartRedirection(hasCart));
  writeAndLeave(way);
  await pass(100);
}

/**
 * Hidden elements count, too: after a sign-in from the feed the post is kept while another page is
 * in front, and a plain query would miss it.
 */
const isTextThere = () =>
  screen.queryByLabelText('Comment', { includeHiddenElements: true }) !== null;

// The first column says whose session was refused before; the one who signs in has id 7 in every
// row. With `leadsBack`, for example, a guest's page or that of 7 comes back with its text, but
// after 8 the same way ends on `Feed` without it, since the page was somebody else's.
test.each<[who: string, next: string, way: Way, page: string, keepsText: boolean]>([
  ['a guest', 'signs in', {}, 'Feed', false],
  ['a guest', 'signs in', { leadsBack: true }, 'PostDetails', true],
  ['a guest', 'signs in', { isFromFeed: true }, 'Feed', true],
  // The menu opens it.
  ['a guest', 'signs in', { hasCart: true }, 'PostDetails', true],
  ['a guest', 'signs up', {}, 'Feed', false],
  ['a guest', 'signs up', { leadsBack: true }, 'PostDetails', true],
  ['a guest', 'signs up', { hasCart: true }, 'PostDetails', true],
  ['Asha', 'signs in', {}, 'Feed', false],
  ['Asha', 'signs in', { leadsBack: true }, 'PostDetails', true],
  ['Asha', 'signs in', { isFromFeed: true }, 'Feed', true],
  ['Asha', 'signs in', { hasCart: true }, 'PostDetails', true],
  ['Kabir', 'signs in', {}, 'Feed', false],
  ['Kabir', 'signs in', { leadsBack: true }, 'Feed', false],
  ['Kabir', 'signs in', { isFromFeed: true }, 'Feed', false],
  ['Kabir', 'signs up', { leadsBack: true }, 'Feed', false],
  // Chosen by a guest after Kabir's time.
  ['Kabir', 'signs in', { hasCart: true }, 'CartScreen', false],
])(
  'after %s, Asha %s by way of %j: she comes to %s, and what was typed is there: %s',
  async (who, next, way, page, keepsText) => {
    answerRequests(() => 'offline');
    if (who !== 'a guest') {
      // The other person differs by id alone, so the id is what has to tell the two apart.
      await startSession(who === 'Asha' ? asha : { ...asha, id: 8 });
      await signOut('rejected');
    }
    await openSignIn(way);
    await act(async () => {
      // Signing in hands `way` over directly. Signing up doesn't, so `openTabs` has to go by what
      // `openSignIn` left in the route and the store.
      if (next === 'signs in') return enterApp(asha, { ...way, navigation: navigationRef });
      await startSession(asha);
      openTabs(true);
    });
    await pass(500);
    expect(openRoutes()).toEqual(['App']);
    expect(navigationRef.getCurrentRoute()?.name).toBe(page);
    expect(isTextThere()).toBe(keepsText);
  },
);

test.each([
  [7, true],
  [8, false],
])('the feed’s own sign-in leaves %i the pages of 7: %s', async (id, isLeft) => {
  answerRequests(() => 'offline');
  await startSession(asha);
  await signOut('rejected');
  writeAndLeave({});
  // Takes `Auth` away again, so that the post is in front when the feed's sign-in ends.
  act(() => navigationRef.goBack());
  await act(() => enterFeed({ ...asha, id }));
  await pass(500);
  expect(isTextThere()).toBe(isLeft);
  // No params means that the old `App` route was left alone. For 8 it has been opened anew, with
  // the tab to start in.
  expect(navigationRef.getRootState()!.routes[0]!.params).toEqual(
    isLeft ? undefined : { screen: 'FeedTab' },
  );
});

test('a refused token gives the page back with what was typed, and sending it asks no more', async () => {
  // The session is refused first, so the app knows whose page it is when the forms bring back the
  // same id.
  await startSession(asha);
  await signOut('rejected');
  await signInOverPage({ leadsBack: true });
  expect(screen.getByLabelText('Comment').props.value).toBe('Best dosa in town');
  expect(viewer()).toMatchObject({ id: 7 });
});

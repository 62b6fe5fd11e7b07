import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';

import { openTabs } from '@/auth/openTabs';
import type { AfterSignIn } from '@/auth/routes';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { answerRequests } from '@/core/net/testBackend';
import { signOut } from '@/core/session/signOut';
import { setActiveLocation } from '@/core/store/addressSlice';
import { setCartRedirection, setUserProfile } from '@/core/store/cartSlice';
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
]);
const Tabs = createBottomTabNavigator();
const App = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="HomeTab">{() => <Pages />}</Tabs.Screen>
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
  await signOut('logout');
});
afterEach(() => jest.useRealTimers());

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
  act(() => navigate('PostDetails', { slug: 'best-dosa' }));
  fireEvent.changeText(screen.getByLabelText('Comment'), 'Best dosa in town');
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
  await pass(3000);
  expect(openRoutes()).toEqual(['App']);
}

// Before all others: afterwards somebody has used the app in this run.
test.each<[way: AfterSignIn, hasCart: boolean, page: string]>([
  [{ leadsBack: true }, false, 'PostDetails'],
  [{}, true, 'PostDetails'],
  [{}, false, 'Feed'],
])('who signs up with %j, and a cart: %s, goes on at %s', (way, hasCart, page) => {
  store.dispatch(setCartRedirection(hasCart));
  writeAndLeave(way);
  act(() => openTabs(true));
  expect(openRoutes()).toEqual(['App']);
  expect(navigationRef.getCurrentRoute()?.name).toBe(page);
});

test.each([
  ['a place that is served', [{ lat: 12.97, lon: 77.59 }]],
  ['no place, which a refused token takes away', []],
])(
  'signing in from a social page, with %s, leads to the feed and leaves the page as it was',
  async (_, places) => {
    store.dispatch(setActiveLocation(places));
    await signInOverPage({ isFromFeed: true });
    expect(navigationRef.getCurrentRoute()?.name).toBe('Feed');
    act(() => navigationRef.goBack());
    expect(navigationRef.getCurrentRoute()?.name).toBe('PostDetails');
    expect(screen.getByLabelText('Comment').props.value).toBe('Best dosa in town');
  },
);

test('whose session ended over a text comes back to it; nobody else does', async () => {
  store.dispatch(setUserProfile({ id: 8 }));
  await signOut('rejected');
  store.dispatch(setActiveLocation([{ lat: 12.97, lon: 77.59 }]));
  await signInOverPage({ leadsBack: true });
  expect(screen.queryByLabelText('Comment')).toBeNull();
  screen.unmount();

  await signOut('rejected');
  await signInOverPage({ leadsBack: true });
  expect(screen.getByLabelText('Comment').props.value).toBe('Best dosa in town');
  // Sending it doesn't lead to the sign-in again, though the profile isn't there yet.
  expect(store.getState().cartReducer.userProfile).toMatchObject({ id: 7 });
});

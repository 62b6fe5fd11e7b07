import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { answerRequests } from '@/core/net/testBackend';
import { signOut } from '@/core/session/signOut';
import { setActiveLocation } from '@/core/store/addressSlice';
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

test.each([
  ['a place that is served', [{ lat: 12.97, lon: 77.59 }]],
  ['no place, which a refused token takes away', []],
])(
  'signing in from a social page, with %s, leads to the feed and leaves the page as it was',
  async (_, places) => {
    store.dispatch(setActiveLocation(places));
    answerRequests(({ path }) => ({
      status: 200,
      body: path === 'v1/users/verify_otp' ? asha : {},
    }));
    render(
      <Provider store={store}>
        <NavigationContainer ref={navigationRef} navigationInChildEnabled>
          <Root />
        </NavigationContainer>
      </Provider>,
    );
    act(() => navigate('PostDetails', { slug: 'best-dosa' }));
    fireEvent.changeText(screen.getByLabelText('Comment'), 'Best dosa in town');
    act(() => navigate('Auth', { isFromFeed: true }));

    await pass(100);
    fireEvent.press(screen.getByRole('button', { name: 'GET STARTED' }));
    await pass(600);
    fireEvent.changeText(screen.getByLabelText('Mobile Number'), '9123456780');
    fireEvent.press(screen.getByRole('button', { name: 'GET OTP' }));
    await pass(1500);
    fireEvent.changeText(screen.getByLabelText('Six-digit code'), '482913');
    await pass(3000);

    const state = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
    expect(state()).toEqual(['App']);
    expect(navigationRef.getCurrentRoute()?.name).toBe('Feed');
    act(() => navigationRef.goBack());
    expect(navigationRef.getCurrentRoute()?.name).toBe('PostDetails');
    expect(screen.getByLabelText('Comment').props.value).toBe('Best dosa in town');
  },
);

/*
 * Mounts a real native stack with an empty first screen and two routes that both draw the card,
 * then sends key events to the window. Each card closes through `goBack`, so the name of the
 * current route tells how many have gone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';

import { CardOverPage } from './CardOverPage';

// The stack measures its frame, which has no size here.
globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

const Stack = createNativeStackNavigator();
const Card = () => <CardOverPage onClose={() => navigationRef.goBack()}>{null}</CardOverPage>;

test('Escape closes the card in front, and leaves the one behind it', () => {
  const root = createRoot(document.createElement('div'));
  act(() =>
    root.render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Feed">{() => null}</Stack.Screen>
          <Stack.Screen name="FeedbackCard" component={Card} />
          <Stack.Screen name="BlockedUserModal" component={Card} />
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  // The cast gets an incomplete `merchant` past the type check; `Card` reads no params.
  act(() => navigate('FeedbackCard', { visitId: 1, merchant: {}, sourceScreen: 'Feed' } as never));
  act(() => navigate('BlockedUserModal', { type: 'blocked' }));
  const press = (key: string) =>
    act(() => void window.dispatchEvent(new KeyboardEvent('keydown', { key })));
  // A key other than Escape must leave the route as it is.
  press('a');
  expect(navigationRef.getCurrentRoute()?.name).toBe('BlockedUserModal');
  press('Escape');
  expect(navigationRef.getCurrentRoute()?.name).toBe('FeedbackCard');
  press('Escape');
  // The press before this one closed FeedbackCard. This one finds no card, and must not disturb
  // Feed.
  press('Escape');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Feed');
});

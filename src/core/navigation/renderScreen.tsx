import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';

import { navigate, navigationRef, type Destination } from './navigationRef';
import type { RouteName } from './routeParams';

const Stack = createNativeStackNavigator();
const Blank = () => null;

/**
 * For tests: a stack with these routes, the first one at the bottom and `open` on top of it. Null
 * stands for a screen that the test has no need to see.
 *
 *     renderScreen({ Login: null, Verify: VerifyScreen }, 'Verify', { mobile: '9123456780' });
 */
export function renderScreen(
  routes: Partial<Record<RouteName, ComponentType<any> | null>>,
  ...open: Destination | []
): void {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {Object.entries(routes).map(([name, screen]) => (
            <Stack.Screen key={name} name={name} component={screen ?? Blank} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  if (open.length > 0) act(() => navigate(...(open as Destination)));
}

/** For tests of what stands on a screen: another one can cover it. */
export function renderOnScreen(content: ReactElement) {
  renderScreen({ Home: () => content, Feed: null });
  return {
    cover: () => act(() => navigate('Feed')),
    uncover: () => act(() => navigationRef.goBack()),
  };
}

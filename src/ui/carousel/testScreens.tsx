/*
 * Puts a test's content on the first screen of a real native stack, so that code asking whether
 * its screen is focused gets a true answer. The result is what render returns, plus cover and
 * uncover.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';

/** For tests: draws something on a screen that can be covered by another one. */
export function renderOnScreen(content: ReactElement) {
  const navigation = createNavigationContainerRef();
  const Stack = createNativeStackNavigator();
  const screen = render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="First">{() => content}</Stack.Screen>
        <Stack.Screen name="Second">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return {
    ...screen,
    // The first screen stays mounted beneath and only loses focus; uncover then goes back to it,
    // so it needs a cover before it.
    cover: () => act(() => navigation.dispatch(StackActions.push('Second'))),
    uncover: () => act(() => navigation.goBack()),
  };
}

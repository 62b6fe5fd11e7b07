/*
 * Puts the hook on one of two real tabs and counts how often it asks for the next page. Each
 * render hands out the present end-of-list callback and the setter of the rows, so the test can
 * play both the list and the arriving page. Fake timers hold back the fetch that waits for
 * interactions.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';

import { useEndReached } from './useEndReached';

const Tabs = createBottomTabNavigator();

test('a list that came to its end out of sight goes on when it is back', async () => {
  jest.useFakeTimers();
  const tabs = createNavigationContainerRef<{ Food: undefined; Feed: undefined }>();
  const loadAhead = jest.fn(async () => undefined);
  let reachEnd = () => {};
  let receive = (_items: number[]) => {};
  const List = () => {
    const [items, setItems] = useState([1]);
    receive = setItems;
    reachEnd = useEndReached({ items, loadAhead });
    return null;
  };
  const pass = () => act(() => jest.advanceTimersByTimeAsync(2000));
  render(
    <NavigationContainer ref={tabs}>
      <Tabs.Navigator>
        <Tabs.Screen name="Food" component={List} />
        <Tabs.Screen name="Feed">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  await pass();
  reachEnd();
  await pass();
  expect(loadAhead).toHaveBeenCalledTimes(1);

  // The next page was on its way already.
  reachEnd();
  // New rows arrive before the waiting fetch has run, and the changed `items` call it off.
  act(() => receive([1, 2]));
  await pass();
  expect(loadAhead).toHaveBeenCalledTimes(1);

  act(() => tabs.navigate('Feed'));
  reachEnd();
  await pass();
  expect(loadAhead).toHaveBeenCalledTimes(1);

  act(() => tabs.navigate('Food'));
  await pass();
  expect(loadAhead).toHaveBeenCalledTimes(2);
  // The end was not reached again, and the earlier one was used up on the last return, so this
  // focus fetches nothing.
  act(() => tabs.navigate('Feed'));
  act(() => tabs.navigate('Food'));
  await pass();
  expect(loadAhead).toHaveBeenCalledTimes(2);
});

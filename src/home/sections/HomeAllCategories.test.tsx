/*
 * Tests a category placed by its index, with the real store behind it. One test changes the index
 * of a mounted row and expects the strip to start over; the other opens a menu and expects the
 * cart to take the row's mode.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { setOrderingType } from '@/core/store/cartSlice';
import { setArrCategory } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';

import { PlacedCategory } from './HomeAllCategories';

/**
 * Ids run from 100 to 119 for the first category and from 200 to 219 for the second, so no two
 * restaurants share one.
 */
const category = (id: number, name: string) => ({
  id,
  title: name,
  filters: {},
  merchants: Array.from({ length: 20 }, (_, place) => ({
    id: 100 * id + place,
    name: `${name} ${place}`,
  })),
});

/**
 * Returns the same tree each time with only the index changed, so rerender updates the mounted row
 * instead of building a new one.
 */
const row = (index: number) => (
  <Provider store={store}>
    <NavigationContainer>
      <PlacedCategory index={index} orderType="delivery" bgColor="white" />
    </NavigationContainer>
  </Provider>
);

test('a category that a phone draws in the views of another begins with its first restaurants', () => {
  store.dispatch(setArrCategory([category(1, 'Dosa'), category(2, 'Momo')]));
  render(row(0));
  // An offset far beyond the twenty cards, which makes the strip draw its last ones.
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { x: 20_000, y: 0 } },
  });
  expect(screen.getByText('Dosa 19')).toBeOnTheScreen();

  // Both checks matter: the new first card has to be there, and the old scroll position must not
  // have carried over.
  screen.rerender(row(1));
  expect(screen.getByText('Momo 0')).toBeOnTheScreen();
  expect(screen.queryByText('Momo 19')).toBeNull();
});

test('a menu opens in the mode of Home, although another one was left on PICKUP', () => {
  store.dispatch(setArrCategory([category(1, 'Dosa')]));
  renderScreen({
    Home: () => <PlacedCategory index={0} orderType="delivery" bgColor="white" />,
    RestaurantsDetails: null,
  });
  // Set after rendering, so the store disagrees with the row's own mode when the card is pressed.
  store.dispatch(setOrderingType('take_away'));
  fireEvent.press(screen.getByText('Dosa 0'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('RestaurantsDetails');
  expect(store.getState().cartReducer.orderingType).toBe('delivery');
});

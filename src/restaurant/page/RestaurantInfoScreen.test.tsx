/*
 * Tests the restaurant screen inside real navigation, with a fake backend and the app's shared
 * store. They all turn on coming back: another screen is opened over a restaurant, something
 * changes meanwhile, and going back must show the fresh state. Screens registered as null are mere
 * places to go to. The store isn't reset between the tests here, so each sets up what it relies
 * on.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import type { AppNavigation } from '@/core/navigation/screens';
import { answerRequests } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { setRestaurantInfo } from '@/core/store/feedSlice';
import { setRestaurantAddedInBeenToList } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';

import RestaurantInfoScreen from './RestaurantInfoScreen';

/**
 * Goes through the app's own navigation helper, so the store is filled as it would be in use. The
 * async act lets the answers and the renders they cause settle before a test goes on.
 */
const open = (restaurantId: number) =>
  act(async () =>
    navigateToRestaurantDetails(navigationRef as unknown as AppNavigation, { restaurantId }),
  );
const inStore = () => {
  const { restaurantId, restaurantInfo } = store.getState().feedReducer;
  return [restaurantId, restaurantInfo?.name];
};

test('going back shows the page that was left, and tells the rest of the app', async () => {
  answerRequests(({ path }) => {
    // A path ending in /71 gives 71 and so Kitchen 71. One that ends in a word gives NaN, which is
    // falsy, and gets the 404.
    const id = Number(path.split('/').at(-1));
    return id ? { status: 200, body: { id, name: `Kitchen ${id}` } } : { status: 404 };
  });
  renderScreen({ Home: null, RestaurantInfo: RestaurantInfoScreen });
  await open(71);
  await open(72);
  expect(inStore()).toEqual([72, 'Kitchen 72']);

  // Somebody saves another restaurant from there.
  act(() => void store.dispatch(setRestaurantInfo({ id: 9, name: 'Saved' })));
  await act(async () => navigationRef.goBack());
  expect(inStore()).toEqual([71, 'Kitchen 71']);
  // The name may be on the page more than once, as in the header and the name block, so a query
  // for a single match could throw.
  expect(screen.getAllByText('Kitchen 71')).not.toHaveLength(0);
  expect(screen.queryByText('Kitchen 72')).toBeNull();
});

test('who comes back from writing about a restaurant finds their post there', async () => {
  store.dispatch(setUserProfile({ id: 1, name: 'Ravi' }));
  // Read anew at each request, so assigning to it later changes what the reload on return
  // receives.
  let featured_data: object[] = [];
  answerRequests(() => ({ status: 200, body: { id: 71, name: 'Toit', featured_data } }));
  renderScreen({ Home: null, RestaurantInfo: RestaurantInfoScreen, CreatePost: null });
  await open(71);
  fireEvent.press(screen.getByRole('button', { name: 'Create post' }));
  featured_data = [{ id: 3, slug: 'first', post_type: 'simple_post', body: 'Best beer in town' }];
  await act(async () => navigationRef.goBack());
  expect(screen.getByText('Best beer in town')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Create post' })).toBeNull();
});

test('visits that were told elsewhere count in the bubble on the return', async () => {
  // The bubble counts up to 5: 3 liked visits ask for 2 more, and 4 ask for 1. The space that ends
  // the last pattern makes sure of the singular, as "restaurants" wouldn't match.
  let liked = 3;
  answerRequests(() => ({
    status: 200,
    body: {
      id: 71,
      name: 'Toit',
      list_type: 'been_to',
      track_restaurant: { restaurant: { rating: 'liked' } },
      been_to_count: { liked },
    },
  }));
  renderScreen({ Home: null, RestaurantInfo: RestaurantInfoScreen, TrackRestaurant: null });
  await open(71);
  fireEvent.press(screen.getByRole('button', { name: /^Add 2 more restaurants/ }));
  liked = 4;
  await act(async () => navigationRef.goBack());
  expect(screen.getByRole('button', { name: /^Add 1 more restaurant / })).toBeVisible();
});

test('the game about a visit begins here once the card on which somebody told of it has gone', async () => {
  const games = answerRequests(({ path }) => ({
    status: 200,
    body: path.endsWith('/71') ? { id: 71, name: 'Toit', been_to_count: { liked: 5 } } : {},
  }));
  // Filters the recorded requests afresh on each call, so it can be asked before and after the
  // return.
  const begun = () => games.filter(({ path }) => path.endsWith('comparative_game')).length;
  renderScreen({ Home: null, RestaurantInfo: RestaurantInfoScreen, AddRestaurantPopup: null });
  await open(71);
  await act(async () => navigationRef.dispatch(StackActions.push('AddRestaurantPopup')));
  const visit = { restaurant_id: 71, rating: 'liked' } as const;
  await act(async () => void store.dispatch(setRestaurantAddedInBeenToList([visit])));
  // The visit is in the store by now, but the popup still has the focus. A request here would mean
  // that the game had started beneath it.
  expect(begun()).toBe(0);
  await act(async () => navigationRef.goBack());
  expect(screen.getByText('Which spot do you prefer?')).toBeVisible();
  expect(begun()).toBe(1);
});

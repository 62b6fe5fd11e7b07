/*
 * Drives the whole screen through navigation, with answered requests and fake timers. The tests
 * cover when the introduction and the hint appear, the search with its way out to another
 * location, and the lookup of a place on the map. Each begins with open(), which starts the screen
 * and returns the requests made and the lookups still waiting.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { isSaved } from '@/core/marks/marks';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setRestaurantAddedInBeenToList } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { LoaderProvider } from '@/ui/loader/LoaderProvider';

import TrackRestaurantScreen from './TrackRestaurantScreen';

/**
 * The async variant lets promises settle between timers, so pass(0) is enough to run what is
 * already due.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const page = () => navigationRef.getCurrentRoute()?.name;
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * The three items differ in what they carry: this one is already visited, the café is on the
 * wishlist and has a merchant id, and the place has nothing but a place_id and a name.
 */
const visited = { restaurant_id: 71, name: 'Toit', locality: 'Indiranagar', status: 'been_to' };
const cafe = {
  restaurant_id: 72,
  merchant_id: 5,
  name: 'Truffles',
  locality: '',
  distance: 2.5,
  status: 'wishlist',
};
const place = { place_id: 'gp-7', name: 'Cat Café' };

const Screen = (props: Parameters<typeof TrackRestaurantScreen>[0]) => (
  <LoaderProvider>
    <TrackRestaurantScreen {...props} />
  </LoaderProvider>
);

/** What is asked of a place on the map waits for the test. */
async function open() {
  // Resolvers of the lookups in the order of asking. A test answers the oldest with
  // places.shift().
  const places: ((answer: Answer) => void)[] = [];
  const asked = answerRequests(({ path, query }) => {
    if (path.endsWith('places_restaurant_details')) {
      return new Promise((resolve) => places.push(resolve));
    }
    // The suggestions and the search for 'tru' give all three items. Another search, such as
    // 'xyz', gives an empty list.
    const isKnown = path.endsWith('suggested_restaurants') || query.get('query') === 'tru';
    const restaurants = isKnown ? [visited, cafe, place] : [];
    return { status: 200, body: { restaurants, has_next_page: false } };
  });
  renderScreen({ Home: null, TrackRestaurant: Screen, RestaurantInfo: null, SearchAddress: null });
  act(() => navigate('TrackRestaurant'));
  await pass(1000);
  return { asked, places };
}

// Timers are faked before open() renders, so that those of the screen are under the test's
// control.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the introduction comes back until it is closed, the hint for the buttons does not', async () => {
  await open();
  expect(screen.getByText('Track your every bite')).toBeOnTheScreen();
  expect(screen.getByText("to add to your 'Been To' list!")).toBeOnTheScreen();
  // A first restaurant in the been-to list is enough to take the hint away.
  act(() => void store.dispatch(setRestaurantAddedInBeenToList([{ restaurant_id: 72 }])));
  expect(screen.queryByText("to add to your 'Been To' list!")).toBeNull();

  // Leaves without closing the introduction, so it has to be there again on the next visit. The
  // press on Close below would fail otherwise.
  act(() => navigationRef.goBack());
  act(() => navigate('TrackRestaurant'));
  await pass(1000);
  expect(screen.queryByText("to add to your 'Been To' list!")).toBeNull();
  press('Close');
  await pass(0);
  // Closing is stored under two keys, and the next visit goes by what is stored.
  expect(await keyValueStore.get('TrackRestaurantCoachmark')).toBe('shown');
  expect(await keyValueStore.get('AddRestaurantCoachMarkVisible')).toBe('shown');

  act(() => navigationRef.goBack());
  act(() => navigate('TrackRestaurant'));
  await pass(1000);
  expect(screen.queryByText('Track your every bite')).toBeNull();
});

test('finds restaurants by name, and offers another location where there are none', async () => {
  const { asked } = await open();
  expect(screen.getByText('2.5 km away')).toBeOnTheScreen();
  // Home knows it by its merchant.
  expect(isSaved({ merchant_id: 5 })).toBe(true);
  const field = screen.getByLabelText("Search restaurant you've been to");
  // No time passes between the three changes, so they count as one burst of typing.
  for (const typed of ['t', 'tr', 'tru']) fireEvent.changeText(field, typed);
  await pass(400);
  // One request for the suggestions and one for the finished word: nothing was sent for 't' or
  // 'tr'.
  expect(asked.map(({ query }) => [query.get('query'), query.get('role')])).toEqual([
    [null, null],
    ['tru', 'member'],
  ]);

  fireEvent.changeText(field, 'xyz');
  await pass(400);
  press('Choose a different location');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'SearchAddress',
    params: { changingAddress: true },
  });
  // Going back leads to Home, so the track page is no longer beneath the address page.
  act(() => navigationRef.goBack());
  expect(page()).toBe('Home');
});

test('a place on the map opens as a restaurant, but not for who has left', async () => {
  const { places } = await open();
  // The pattern is tied to the start only, because a button's name may go on after the
  // restaurant's.
  press(/^Cat Café/);
  await pass(0);
  // Leaves while the lookup still hangs. The answer that follows must not open anything.
  act(() => navigationRef.goBack());
  const found = { status: 200, body: { restaurant_id: 80123, name: 'Cat Café' } };
  places.shift()!(found);
  await pass(500);
  expect(page()).toBe('Home');

  // The same press and the same answer, but this time the page stays in front. The details open
  // with 80123, the id from the reply, since the item itself has none.
  act(() => navigate('TrackRestaurant'));
  await pass(1000);
  press(/^Cat Café/);
  await pass(0);
  places.shift()!(found);
  await pass(500);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RestaurantInfo',
    params: { restaurantInfo: { restaurantId: 80123 } },
  });
});

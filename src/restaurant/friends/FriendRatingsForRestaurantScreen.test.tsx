/*
 * Mounts the list of a restaurant's friends by route name, with a stub in place of the backend,
 * and checks both what is drawn and which routes are open afterwards. In each test
 * `answerRequests` comes before `renderScreen`, so that the stub is ready when the screen asks for
 * its first page. `wait` then moves the fake clock on, and the expectations follow.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';

import FriendRatingsForRestaurantScreen from './FriendRatingsForRestaurantScreen';

/**
 * The other two routes are there for their names, which `openRoutes` reads.
 */
const routes = {
  RestaurantInfo: null,
  FriendRatingsForRestaurant: FriendRatingsForRestaurantScreen,
  PublicProfile: null,
};
// `wait` advances the clock by hand, which needs fake timers from before the first render.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Lists draw what lies further down a little later. */
const wait = () => act(() => jest.advanceTimersByTimeAsync(100));
/**
 * From the bottom of the stack to its top.
 */
const openRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

test('lists friends who saved a restaurant, and gives way to their profile', async () => {
  const requests = answerRequests(() => ({
    status: 200,
    body: {
      results: [
        { id: 5, display_name: 'Anu', username: 'anu', total_been_to_count: 0 },
        { id: 6, display_name: 'Ravi', personalised_score: 8.25 },
      ],
      has_next_page: false,
    },
  }));
  renderScreen(routes, 'FriendRatingsForRestaurant', {
    merchantId: 71,
    merchantName: 'Toit',
    wishlistedOnly: true,
  });
  await wait();
  // A count of 0 is still a count. Only Ravi has a score, hence one badge for two rows.
  expect(screen.getByText('0 Restaurants')).toBeTruthy();
  expect(screen.getByText('Friends who wishlisted Toit')).toBeTruthy();
  expect(screen.getAllByLabelText(/^Rating/)).toHaveLength(1);
  // One request: with `wishlistedOnly` nobody asks for visitors first.
  expect(requests.map(({ query }) => query.toString())).toEqual([
    'restaurant_id=71&page_no=1&status=wishlist',
  ]);

  fireEvent.press(screen.getByText('Ravi'));
  // The profile replaces the list, so going back from it leads to the restaurant.
  expect(openRoutes()).toEqual(['RestaurantInfo', 'PublicProfile']);
});

test.each([
  [
    'have been there, also without a score',
    [{ id: 5, display_name: 'Anu' }],
    'Your friends rating for',
  ],
  ['only want to go, if none has been there', [], 'Friends who wishlisted'],
])('lists those who %s', async (_, visitors, title) => {
  const savers = [{ id: 6, display_name: 'Ravi' }];
  answerRequests(({ query }) => ({
    status: 200,
    body: { results: query.get('status') === 'been_to' ? visitors : savers, has_next_page: false },
  }));
  renderScreen(routes, 'FriendRatingsForRestaurant', { merchantId: 71, merchantName: 'Toit' });
  await wait();
  // The first name is Anu where there are visitors and Ravi where there are none.
  expect(screen.getByText([...visitors, ...savers][0]!.display_name)).toBeVisible();
  expect(screen.getByRole('header', { name: `${title} Toit` })).toBeVisible();
});

test('does not cover the page when there is no restaurant', async () => {
  const requests = answerRequests(() => ({ status: 404 }));
  renderScreen(routes, 'FriendRatingsForRestaurant', { merchantId: '', merchantName: '' });
  await wait();
  expect(openRoutes()).toEqual(['RestaurantInfo']);
  // An empty id makes the query null, and nothing is loaded.
  expect(requests).toHaveLength(0);
});

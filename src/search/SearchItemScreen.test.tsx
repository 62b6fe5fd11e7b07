/*
 * Follows the search screen from typed text to the route that a press leads to, with prepared
 * replies from the backend. The cases cover posts, people and restaurants. Time is faked, so each
 * test has to advance the clock inside act before the rows it presses can be found. Routes given
 * as null in the screens map are destinations whose names are checked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import SearchItemScreen from './SearchItemScreen';

const BEGINNING = 'They wrap it tight at Olive & Oud. You can eat it on a scooter.';

beforeEach(() => jest.useFakeTimers());
// Puts the real clock back, so that faked time doesn't leak past a test.
afterEach(() => jest.useRealTimers());

// The second value is the post_type of the suggestion and the third the route expected after the
// press. With null the screen stays on SearchItem and searches instead.
test.each([
  ['opens when the reply says what it is', 'simple_post', 'HorizontalFeed'],
  ['is searched for by its text otherwise', null, 'SearchItem'],
])('a post among the suggestions shows how it begins, and %s', async (_, post_type, route) => {
  const name = `${BEGINNING} Thanks to @meera for the tip!`;
  const suggestions = [{ type: 'Feed', id: '12-wrap', name, image_url: '', post_type }];
  // Only a path that ends in "suggestions" gets the post; any other request gets an empty body.
  answerRequests(({ path }) => ({
    status: 200,
    body: path.endsWith('suggestions') ? { suggestions } : {},
  }));
  const screens = { SearchItem: SearchItemScreen, HorizontalFeed: null };
  renderScreen(screens, 'SearchItem', { isFrom: 'feed' });
  fireEvent.changeText(screen.getByLabelText(/^Search for/), 'thanks');
  await act(() => jest.advanceTimersByTimeAsync(500));
  // Matching just the beginning leaves the row free to cut or restyle the rest. As a pattern, each
  // full stop in it matches any character.
  fireEvent.press(screen.getByText(new RegExp(`^${BEGINNING}`)));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: route,
    ...(post_type && { params: { type: post_type, slug: '12-wrap' } }),
  });
  // With neither post_type nor record_type, the press searches for the suggestion's name, and the
  // field then holds all of it, not just "thanks".
  if (!post_type) expect(screen.getByDisplayValue(name)).toBeTruthy();
});

test('a person among the suggestions is one press away', async () => {
  store.dispatch(setUserProfile({ id: 51 } as never));
  // There is a record_type but no post_type, so the id 7 is passed on as a user_id. It differs
  // from the profile's 51, so the person found is somebody else.
  const suggestions = [{ type: 'Feed', id: 7, name: 'Ananya Rao', record_type: 'User' }];
  answerRequests(() => ({ status: 200, body: { suggestions } }));
  const screens = { SearchItem: SearchItemScreen, PublicProfile: null };
  renderScreen(screens, 'SearchItem', { isFrom: 'feed' });
  fireEvent.changeText(screen.getByLabelText(/^Search for/), 'anan');
  await act(() => jest.advanceTimersByTimeAsync(500));
  fireEvent.press(screen.getByText('Ananya Rao'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('PublicProfile');
});

test.each([
  ['feed', 'its page with what is said about it', 'RestaurantInfo'],
  ['food', 'its menu', 'RestaurantsDetails'],
])('a restaurant found from the %s opens %s', async (isFrom, _, route) => {
  // The merchant has a feed_restaurant_id in both cases, which leaves isFrom alone to decide
  // between the two routes.
  const merchants = [{ id: 5, name: 'Podi & Brass', feed_restaurant_id: 71001 }];
  answerRequests(() => ({ status: 200, body: { merchants } }));
  const screens = { SearchItem: SearchItemScreen, RestaurantInfo: null, RestaurantsDetails: null };
  renderScreen(screens, 'SearchItem', { isFrom: isFrom as 'feed' });
  const field = screen.getByLabelText(/^Search for/);
  fireEvent.changeText(field, 'podi');
  // Submitting runs the search itself, so the press below lands on a result and not on a
  // suggestion.
  fireEvent(field, 'submitEditing');
  await act(() => jest.advanceTimersByTimeAsync(500));
  fireEvent.press(screen.getByText('Podi & Brass'));
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
});

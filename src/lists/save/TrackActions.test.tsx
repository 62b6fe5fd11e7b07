/*
 * Presses the been-to button as a guest and then as somebody signed in, checks where each press
 * leads, and then sets marks directly to see the rows follow. It is one run over one mounted
 * screen and the shared store, so each step builds on what the step before left.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { expectMarks, markBeenTo } from '@/core/marks/marks';
import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { UserProfile } from '@/core/store/types';

import { TrackActions } from './TrackActions';

/**
 * Without a `place_id` the `id` counts as the restaurant's; the second item is known by its place
 * alone.
 */
const cafe = { id: 71014, name: 'Bun Maska Bureau', distance: 2 };
const place = { id: 'gp-7', place_id: 'gp-7', name: 'Cat Café' };

function Rows() {
  return [cafe, place].map((item) => (
    <TrackActions key={item.id} withText isSelfProfile={false} item={item} place="Wishlist" />
  ));
}

/**
 * A visited row has another label, so the length tells how many rows are still open: 2 at first,
 * then 1, then 0.
 */
const beenTo = () => screen.queryAllByLabelText(/^Been to/);

test('guests sign in first, others tell of their visit, and the tick can’t be pressed', () => {
  renderScreen({ Home: Rows, Auth: null, AddRestaurantPopup: null });
  fireEvent.press(beenTo()[0]!);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Auth',
    params: { leadsBack: true },
  });
  act(() => navigationRef.goBack());

  act(() => void store.dispatch(setUserProfile({ id: 4, name: 'Asha' } as UserProfile)));
  fireEvent.press(beenTo()[0]!);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'AddRestaurantPopup',
    params: { merchant: cafe },
  });
  expect(store.getState().homeReducer.activePlaceForTrackRestaurant).toBe('Wishlist');
  act(() => navigationRef.goBack());

  // The id is a string here and a number in the row, and has to match all the same.
  act(() => expectMarks()({ restaurants: [{ restaurant_id: '71014', is_saved: true }] }));
  expect(screen.getByText('Wishlisted')).toBeOnTheScreen();
  act(() => markBeenTo({ restaurant_id: 71014 }, true)(true));
  expect(screen.queryByText('Wishlisted')).toBeNull();
  expect(screen.getByRole('button', { name: 'You have been there' })).toBeDisabled();
  expect(beenTo()).toHaveLength(1);
  // The mark carries both ids, and the row finds it by `gp-7`.
  act(() => markBeenTo({ place_id: 'gp-7', restaurant_id: 80123 }, true)(true));
  expect(beenTo()).toHaveLength(0);
});

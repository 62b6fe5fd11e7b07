import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import type { AppNavigation } from '@/core/navigation/screens';
import { answerRequests } from '@/core/net/testBackend';
import { setRestaurantInfo } from '@/core/store/feedSlice';
import { store } from '@/core/store/store';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';

import RestaurantInfoScreen from './RestaurantInfoScreen';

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
  expect(screen.getAllByText('Kitchen 71')).not.toHaveLength(0);
  expect(screen.queryByText('Kitchen 72')).toBeNull();
});

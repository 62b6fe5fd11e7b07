/*
 * Checks that after a failed fetch the search screen offers a refresh instead of denying dishes,
 * and that the refresh brings them.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests } from '@/core/net/testBackend';

import RestaurantItemSearchScreen from './RestaurantItemSearchScreen';

test('a menu that could not be fetched has no dishes to deny, and can be fetched again', async () => {
  // Looked up at each request, so changing it later is enough to let the next fetch succeed.
  let isOffline = true;
  const dish = { id: 1, name: 'Kosha Mangsho', display_item_price: 419 };
  answerRequests(() =>
    isOffline ? 'offline' : { status: 200, body: { brands: [], items: { 1: dish } } },
  );
  renderScreen(
    { RestaurantsDetails: null, RestaurantItemSearch: RestaurantItemSearchScreen },
    'RestaurantItemSearch',
    { merchantId: 5, orderType: 'delivery', selectedAttributes: [], chainId: 1, kitchenName: 'A' },
  );
  await settle();
  fireEvent.changeText(screen.getByPlaceholderText('Search in A'), 'kosha');
  expect(screen.queryByText(/^No results/)).toBeNull();

  isOffline = false;
  fireEvent.press(screen.getByRole('button', { name: /^refresh$/i }));
  // The match ignores case, and an empty term fits too, so the dish appears whether or not the
  // typing pause is over.
  await screen.findByText('Kosha Mangsho', {}, { timeout: 3000 });
});

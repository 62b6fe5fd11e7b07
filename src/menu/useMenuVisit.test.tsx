/*
 * Runs the hook with real navigation and the real store against a backend that the test answers.
 * The Menu screen renders nothing but the restaurant's name, so the text shows whose answer has
 * arrived. One test covers which navigation begins a new visit, the other how a failed renewal is
 * made up for on reconnection.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import type { ScreenProps } from '@/core/navigation/screens';
import { settle } from '@/core/net/settle';
import { answerRequests } from '@/core/net/testBackend';
import { setActiveLocation } from '@/core/store/addressSlice';
import { setMenuAttributes } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { reachability } from '@/platform/reachability/reachability';

import { useMenuVisit } from './useMenuVisit';

function Menu(props: ScreenProps<'RestaurantsDetails'>) {
  const { state } = useMenuVisit(props);
  return <Text>{state.restaurant?.name}</Text>;
}

test('an open menu makes way for that of another restaurant', async () => {
  store.dispatch(setActiveLocation([{ lat: 12.97, lon: 77.64 }]));
  answerRequests(({ path }) => {
    // Only a path that ends in an id gets a restaurant: listings/6 gives Outlet 6. Without a match
    // Number(undefined) is NaN, which is falsy, and the answer is 404.
    const id = Number(/listings\/(\d+)$/.exec(path)?.[1]);
    if (!id) return { status: 404 };
    return { status: 200, body: { id, name: `Outlet ${id}`, ordering_types: ['delivery'] } };
  });
  renderScreen({ Home: null, RestaurantsDetails: Menu }, 'RestaurantsDetails', { merchantId: 5 });
  await screen.findByText('Outlet 5');
  const chips = () => store.getState().cartReducer.menuAttributes;
  store.dispatch(setMenuAttributes(['Non-vegetarian']));

  // Another id without forceChange begins a new visit, and the effect that depends on the visit
  // empties the chips.
  act(() => navigate('RestaurantsDetails', { merchantId: 6, source: 'Deep link' }));
  await screen.findByText('Outlet 6');
  expect(chips()).toEqual([]);
  store.dispatch(setMenuAttributes(['Vegetarian']));
  // The way back from its own cart leaves it as it is.
  act(() => navigate('RestaurantsDetails', { merchantId: 6, source: 'Cart' }));
  // Nothing is awaited here: with the same id the visit stays, so its name has to be on the screen
  // still.
  screen.getByText('Outlet 6');
  expect(chips()).toEqual(['Vegetarian']);
});

test('a menu that couldn’t be renewed without a connection is, as soon as there is one', async () => {
  // Spied on before the screen is rendered, so that the listeners it subscribes are recorded and
  // can be called by hand later.
  const subscribe = jest.spyOn(reachability, 'subscribe');
  jest.spyOn(reachability, 'current').mockReturnValue(true);
  store.dispatch(setActiveLocation([{ lat: 12.97, lon: 77.64 }]));
  // The backend reads this at the time of a request, so clearing it takes the connection away and
  // a new name brings it back.
  let name: string | undefined = 'Noon';
  answerRequests(({ path }) => {
    if (!name) return 'offline';
    if (path.endsWith('listings/menu')) return { status: 200, body: { brands: [] } };
    return { status: 200, body: { id: 5, name, ordering_types: ['delivery'] } };
  });
  renderScreen({ Home: null, RestaurantsDetails: Menu }, 'RestaurantsDetails', { merchantId: 5 });
  await screen.findByText('Noon');
  await settle();

  name = undefined;
  // Leaving and coming back changes the focus, which opens the visit again, this time without a
  // connection.
  act(() => navigate('Home'));
  act(() => navigationRef.goBack());
  await settle();
  name = 'Midnight';
  // The first argument of a subscribe call is its listener. Calling them stands for the network's
  // return, with current() already mocked as connected.
  act(() => subscribe.mock.calls.forEach(([tell]) => tell()));
  await screen.findByText('Midnight');
});

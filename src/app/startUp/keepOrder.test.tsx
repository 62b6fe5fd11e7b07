/*
 * Checks what happens to an order when the token of the person ordering is refused. refuseAt()
 * opens pages, fills the order and ends the session; the first test looks at the pages left open,
 * the second at what the store holds once somebody has signed in.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import { navigate, navigationRef, type Destination } from '@/core/navigation/navigationRef';
import type { RouteName } from '@/core/navigation/routeParams';
import { personIs } from '@/core/session/person';
import { signOut } from '@/core/session/signOut';
import { markUnderWay, setActiveMerchant, setCartId } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { changeActiveLocation } from '@/location/activeLocation';

import { createStack } from '../navigation/createStack';
import { keepOrder } from './keepOrder';

const routes: RouteName[] = ['Feed', 'RestaurantsDetails', 'CartScreen', 'PaymentOptions', 'Auth'];
const Blank = () => null;
const Stack = createStack(routes.map((name) => ({ name, screen: Blank })));
const home = { id: 3, lat: 19.06, lon: 72.83 };

// Called once for the whole module, before any session ends, as it registers what is to be kept at
// that moment.
keepOrder();

/** Asha looks at these pages when her token is refused. Returns those that are open afterwards. */
async function refuseAt(pages: RouteName[], order: 'cart' | 'first dish' | 'nothing') {
  // Ends whatever the test before left behind, before person 7 comes in.
  await signOut('logout');
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack initial="Feed" />
    </NavigationContainer>,
  );
  // Each page gets its own act, so they are stacked in the order given.
  for (const page of pages) act(() => navigate(...([page] as unknown as Destination)));
  personIs(7);
  changeActiveLocation(home, 'delivery');
  store.dispatch(setActiveMerchant(1014));
  if (order === 'cart') store.dispatch(setCartId(51));
  if (order === 'first dish') store.dispatch(markUnderWay({ 'dish 4': 1 }));
  await act(() => signOut('rejected'));
  // From the bottom of the stack to the top, so the page in front comes last.
  return navigationRef.getRootState()!.routes.map(({ name }) => name);
}

// Sign-in opens over the menu and the cart, whatever the order holds. From the payment page the
// user is first taken back to the cart, and at the feed nothing opens, even with a cart.
test.each<[pages: RouteName[], order: Parameters<typeof refuseAt>[1], open: RouteName[]]>([
  [['RestaurantsDetails'], 'nothing', ['Feed', 'RestaurantsDetails', 'Auth']],
  [['RestaurantsDetails'], 'first dish', ['Feed', 'RestaurantsDetails', 'Auth']],
  [['RestaurantsDetails'], 'cart', ['Feed', 'RestaurantsDetails', 'Auth']],
  [['CartScreen'], 'cart', ['Feed', 'CartScreen', 'Auth']],
  // There is nothing to pay for until the cart has been read again.
  [['CartScreen', 'PaymentOptions'], 'cart', ['Feed', 'CartScreen', 'Auth']],
  [['Feed'], 'cart', ['Feed']],
])('whose token is refused at %j with %s has %j open', async (pages, order, open) => {
  expect(await refuseAt(pages, order)).toEqual(open);
});

// The columns are who signs in, the restaurant opened since (0 for none), and the order and places
// expected. With 1020 open the old order is dropped, but the place still comes back.
test.each([
  ['the same person', 7, 0, { cartId: 51, activeMerchant: 1014 }, [home]],
  ['somebody else', 8, 0, { cartId: null, activeMerchant: 0 }, []],
  ['who has opened another menu since', 7, 1020, { cartId: null, activeMerchant: 1020 }, [home]],
])('the order waits for %s', async (_, id, merchantSince, order, places) => {
  await refuseAt(['CartScreen'], 'cart');
  // Set before the person is known, because the kept order is put back only if no restaurant is
  // active at that moment.
  store.dispatch(setActiveMerchant(merchantSince));
  personIs(id);
  expect(store.getState().cartReducer).toMatchObject(order);
  expect(store.getState().addressReducer.activeLocation).toMatchObject(places);
  expect(store.getState().addressReducer.activeLocation).toHaveLength(places.length);
});

/*
 * Drives FoundDishes on a screen with real navigation, against a fake backend that answers for the
 * dish and then for the cart. Fake timers run throughout, because the menu opens only after a
 * delay that follows the closing of the sheet. The tests follow a press from the dish request to
 * the cart and the menu, a reply that comes after the user has left, and the picture of a dish
 * that has none.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { cartAt, rememberCart } from '@/core/session/merchantCarts';

import { FoundDishes } from './FoundDishes';

const DOSA = { pos_item_id: 31, name: 'Dosa', merchant: { id: 8, name: 'Podi & Brass' } };
const LIST = { loading: null, failed: false, hasNextPage: false, loadNext: async () => {} };

/** Results for "dosa", searched for pickup. Replies about a dish wait for `release` when `isHeld`. */
function show({ isHeld = false } = {}) {
  // Does nothing until a held gate replaces it. A Promise runs its executor at once, so the real
  // resolver is in place before `show` returns.
  let release = () => {};
  const gate = isHeld ? new Promise<void>((resolve) => (release = resolve)) : undefined;
  const item = { id: 11, name: 'Dosa', display_item_price: 90, is_item_available: true };
  const requests = answerRequests(async ({ path }): Promise<Answer> => {
    if (path.endsWith('menu_item')) {
      await gate;
      return { status: 200, body: { items: item } };
    }
    return { status: 200, body: { cart_id: 650, merchant_id: 8, cart_items: [] } };
  });
  renderScreen({
    Home: () => (
      <FoundDishes
        list={LIST}
        dishes={[DOSA]}
        text="dosa"
        orderType="take_away"
        empty={{ title: '', subtitle: '' }}
      />
    ),
    Feed: null,
    RestaurantsDetails: null,
  });
  return { requests, release: () => act(async () => release()) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pressDish = () => fireEvent.press(screen.getByRole('button', { name: /^Dosa/ }));

test('a dish joins the cart that its restaurant has, once, and then shows in the menu', async () => {
  await rememberCart(8, 650);
  const { requests } = show();
  // The cart must be remembered before this press, since the expected `cart_id` of 650 comes from
  // there.
  pressDish();
  const add = await screen.findByRole('button', { name: 'ADD ITEM (₹90.00)' });
  fireEvent.press(add);
  fireEvent.press(add);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('RestaurantsDetails'), {
    timeout: 5000,
  });
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    merchantId: 8,
    orderType: 'take_away',
    jump_to_category: 2,
    search_query: 'dosa',
    search_pos_item_id: 31,
  });
  // The first request asks for the dish, and the rest are additions. The array match also compares
  // lengths, so a second addition from the double press would fail it.
  const [asked, ...added] = requests;
  expect(Object.fromEntries(asked!.query)).toMatchObject({
    merchant_id: '8',
    ordering_type: 'take_away',
    pos_item_id: '31',
  });
  expect(added.map(({ body }) => body)).toMatchObject([{ merchant_id: 8, cart_id: 650, id: 11 }]);
  expect(await cartAt(8)).toBe(650);
});

test('a sheet that comes late stays away from whoever has gone on', async () => {
  const { release } = show({ isHeld: true });
  pressDish();
  act(() => navigate('Feed'));
  await release();
  act(() => navigationRef.goBack());
  expect(screen.queryByText(/ADD ITEM/)).toBeNull();
  // This press works only if the late reply has cleared the awaited dish, as `open` ignores a dish
  // that is still awaited.
  pressDish();
  expect(await screen.findByText(/ADD ITEM/)).toBeVisible();
});

test('a dish without a picture shows the one that is set for such dishes', () => {
  // Replaced before rendering, because DOSA has no picture of its own.
  const set = jest.replaceProperty(globalSession, 'FALLBACK_IMG_FOR_ITEM', 'https://cdn/dish.png');
  show();
  const addresses = screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source?.uri);
  expect(addresses).toContainEqual(expect.stringContaining('cdn/dish.png'));
  set.restore();
});

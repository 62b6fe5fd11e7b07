import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { answerRequests } from '@/core/net/testBackend';
import { cartAt } from '@/core/session/merchantCarts';
import { endSession } from '@/core/session/sessionEnd';
import {
  resetReduxAfterPayment,
  setActiveMerchant,
  setCart,
  setCartId,
  setServiceAble,
} from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { readMenuItem } from '../itemTypes';
import { AddRemoveItem } from '../steppers/AddRemoveItem';
import { DishSheets } from './DishSheets';
import { ItemDetails } from './ItemDetails';

/**
 * Worked prices: the dish is 90, Cheese makes it 130, and Soda with Kulfi comes to 90 beside it.
 */
const dosa = readMenuItem({
  id: 11,
  name: 'Dosa',
  display_item_price: 90,
  is_item_available: true,
  addons: [
    {
      type: 'checkbox',
      items: [{ item_id: 1, type: 'addons', name: 'Cheese', display_price: 40 }],
    },
  ],
  upsell: [
    {
      type: 'checkbox',
      items: [
        { item_id: 21, name: 'Soda', display_price: 30 },
        { item_id: 22, name: 'Kulfi', display_price: 60 },
      ],
    },
  ],
})!;

/** Answers with a cart that grows with each dish. Replies wait for `release` when `isHeld`. */
function openKitchen({ isHeld = false } = {}) {
  const lines: object[] = [];
  // Requests that have arrived and are not yet answered; `atOnce` keeps the highest value this
  // reaches.
  let underWay = 0;
  let atOnce = 0;
  let release = () => {};
  // One promise serves all held requests, so a single `release` lets every one of them through.
  const gate = isHeld ? new Promise<void>((resolve) => (release = resolve)) : undefined;
  const requests = answerRequests(async ({ body }) => {
    const { id, merchant_id } = body as { id: number; merchant_id: number };
    underWay += 1;
    atOnce = Math.max(atOnce, underWay);
    // Without a pause here a request would be over before an overlapping one could be counted.
    await (gate ?? new Promise((resolve) => setTimeout(resolve, 5)));
    underWay -= 1;
    lines.push({ id: 100 + lines.length, item_id: id, name: 'Dish', quantity: 1 });
    // The lines are copied, so a reply that was already given doesn't grow with later dishes.
    return { status: 200, body: { cart_id: 700, merchant_id, cart_items: [...lines] } };
  });
  // `mostAtOnce` is a function because the peak is still 0 when this object is made.
  return { requests, release: () => release(), mostAtOnce: () => atOnce };
}

const show = (content: ReactElement) => render(<Provider store={store}>{content}</Provider>);

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

// Merchant 5 is open and serviceable at the start of each test; the search test then takes the
// latter away.
beforeEach(async () => {
  endSession();
  await keyValueStore.clear();
  store.dispatch(resetReduxAfterPayment());
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setServiceAble({ is_serviceable: true }));
});

test('the dish goes into the cart with its options, then what was chosen beside it, in turns', async () => {
  const { requests, mostAtOnce } = openKitchen();
  show(
    <DishSheets>
      <AddRemoveItem item={dosa} />
    </DishSheets>,
  );
  // Kulfi is pressed before Soda below, so that the requests can show that they follow the presses
  // and not the menu.
  press('Add Dosa');
  for (const name of [/Cheese/, /Kulfi/, /Soda/]) {
    fireEvent.press(screen.getByRole('checkbox', { name }));
  }
  press('ADD ITEM (₹130.00) + ₹90.00');

  await waitFor(() => expect(requests).toHaveLength(3), { timeout: 10_000 });
  await waitFor(() => expect(store.getState().cartReducer.cart.cart_items).toHaveLength(3));
  // The first dish has no cart yet. `addToCart` takes 700 from its reply and passes that on to the
  // dishes that follow.
  expect(requests.map(({ body }) => body)).toMatchObject([
    { id: 11, cart_id: null, selected_customization: [{ type: 'addons', item_id: 1 }] },
    { id: 22, cart_id: 700, selected_customization: [], offer_id: null },
    { id: 21, cart_id: 700 },
  ]);
  // `addToCart` starts the dishes beside this one without waiting for them, so the peak of 1 shows
  // that they still take turns.
  expect(mostAtOnce()).toBe(1);
  await waitFor(() => expect(screen.queryByText('Cheese')).toBeNull(), { timeout: 10_000 });
  expect(screen.getByLabelText('1 in the cart')).toBeTruthy();
});

test('a dish that a search found begins a cart at its own restaurant; a late reply moves nobody', async () => {
  const { requests, release } = openKitchen({ isHeld: true });
  store.dispatch(setCartId(600));
  store.dispatch(setCart({ cart_id: 600, merchant_id: 5, cart_items: [] }));
  // A dish from a search is passed on as always served, so its button has to work without this.
  store.dispatch(setServiceAble(null));
  const onDishPopupClose = jest.fn();
  show(
    <ItemDetails
      visible
      dishSearchDetail
      itemDetails={dosa}
      restaurentDetail={{ id: 8, name: 'Podi & Brass' }}
      orderType="take_away"
      onDishPopupClose={onDishPopupClose}
    />,
  );
  press('ADD ITEM (₹90.00)');
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]!.body).toMatchObject({
    merchant_id: 8,
    cart_id: null,
    ordering_type: 'take_away',
  });
  press('Close');
  // `visible` stays true here, so it is the unmounting that marks the sheet as no longer open.
  screen.unmount();
  release();
  // Once 700 is noted for restaurant 8 the late reply has been dealt with; checking the open cart
  // earlier would prove nothing.
  await waitFor(async () => expect(await cartAt(8)).toBe(700));
  expect(store.getState().cartReducer.cartId).toBe(600);
  // A single call: the dish was added after the sheet had gone, so 'item_added' isn't reported.
  expect(onDishPopupClose.mock.calls).toEqual([['popup_close']]);
});

test('the dish that an offer needs goes in as its gift', async () => {
  const { requests } = openKitchen();
  const onClose = jest.fn();
  show(<ItemDetails visible freeItem itemDetails={dosa} onClose={onClose} />);
  press(/ADD ITEM/);
  await waitFor(() => expect(onClose).toHaveBeenCalledWith(true), { timeout: 10_000 });
  expect(requests[0]!.body).toMatchObject({ autoadded: true, offer_id: null });
});

test('what was chosen for a dish that is refused stays there for another try', async () => {
  // Read anew at each request, so clearing it below changes the answer to the second try.
  let isSoldOut = true;
  const requests = answerRequests(() =>
    isSoldOut
      ? { status: 422, body: { message: 'Out of cheese' } }
      : { status: 200, body: { cart_id: 700, merchant_id: 5, cart_items: [] } },
  );
  const onClose = jest.fn();
  show(<ItemDetails visible itemDetails={dosa} onClose={onClose} />);
  fireEvent.press(screen.getByRole('checkbox', { name: /Cheese/ }));
  press(/ADD ITEM/);
  await waitFor(() => expect(requests).toHaveLength(1));
  isSoldOut = false;
  // The price is the proof that Cheese is still chosen: 90 + 40.
  fireEvent.press(await screen.findByRole('button', { name: 'ADD ITEM (₹130.00)' }));
  await waitFor(() => expect(onClose).toHaveBeenCalledWith(false), { timeout: 10_000 });
});

/*
 * Checks how offers, tokens and gifts travel to the backend, using the real store and a fake
 * backend that records the requests. Each test starts from the same cart, 700 at restaurant 5,
 * with a paid dish and the same dish as a gift. The tests compare the recorded requests in order,
 * so an extra or missing one fails them.
 */
import { answerRequests } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import {
  resetReduxAfterPayment,
  setActiveMerchant,
  setCart,
  setCartId,
} from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { removeOffer } from './cartOffers';
import type { CartLine } from './cartTypes';
import { refreshCart } from './refreshCart';
import { dishOfLine, returnGift } from './steppers/steppedDish';
import { wishFor } from './wishFor';

/**
 * Both lines share item_id 11, so only the line's id, 2 here and 1 for the paid one, tells them
 * apart.
 */
const gift: CartLine = {
  ...{ id: 2, item_id: 11, name: 'Raita', quantity: 1, subtotal: 40, status: 'autoadded' },
  discounted_price: 0,
};
const paid: CartLine = { ...gift, id: 1, status: 'added', discounted_price: undefined };
const cartWith = (...lines: CartLine[]) => ({
  ...{ cart_id: 700, merchant_id: 5, item_count: lines.length, sub_total: 80 },
  cart_items: lines,
});

// The merchant and cart id set here are the 5 and 700 that the expected bodies carry.
beforeEach(() => {
  endSession();
  store.dispatch(resetReduxAfterPayment());
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setCart(cartWith(paid, gift)));
  store.dispatch(setCartId(700));
});

test('quick presses on the token switch end with what it shows, and are followed by one reading', async () => {
  const requests = answerRequests(() => ({ status: 200, body: cartWith(paid) }));
  // Reads the cart again only if the wish reports success, as a caller would.
  const press = async (isOn: boolean) => {
    if (await wishFor('redeemsTokens', isOn)) await refreshCart();
  };
  // Five overlapping calls leave two requests: the middle press is never sent, and the readings
  // merge into one that follows the change.
  await Promise.all([press(false), press(true), press(false), refreshCart(), refreshCart()]);
  expect(requests.map(({ path, body }) => [path, body])).toEqual([
    ['v1/carts/remove_offer', { merchant_id: 5, cart_id: 700, remove_tokens: true }],
    ['v1/carts/info', { merchant_id: 5, cart_id: 700, ordering_type: 'delivery' }],
  ]);
});

// Redeeming names no offer, and removing the offer sends remove_tokens as false, which spares the
// tokens.
test('tokens and the offer go on and off each by themselves', async () => {
  const requests = answerRequests(() => ({ status: 200, body: cartWith(paid) }));
  await wishFor('redeemsTokens', true);
  await removeOffer();
  expect(requests.map(({ body }) => body)).toEqual([
    { merchant_id: 5, cart_id: 700, redeem_tokens: true },
    { merchant_id: 5, cart_id: 700, remove_tokens: false },
  ]);
});

test.each([
  ['took the gift along', cartWith(paid), ['v1/carts/remove_offer']],
  ['left it there', cartWith(paid, gift), ['v1/carts/remove_offer', 'v1/carts/remove']],
])('giving a gift back when its offer %s', async (_name, after, paths) => {
  // Only the second path answers without the gift in every case; the first one answers as the
  // table row says.
  const requests = answerRequests(({ path }) => ({
    status: 200,
    body: path === 'v1/carts/remove' ? cartWith(paid) : after,
  }));
  await returnGift({ item: dishOfLine(gift), place: 'cart' }, gift);
  expect(requests.map(({ path }) => path)).toEqual(paths);
  // The second request must name the gift's line, or the paid dish would go instead.
  if (paths.length > 1) expect(requests[1]!.body).toMatchObject({ cart_item_id: gift.id });
  expect(store.getState().cartReducer.cart.cart_items).toEqual([
    expect.objectContaining({ id: paid.id }),
  ]);
});

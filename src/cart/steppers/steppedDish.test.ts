import { answerRequests } from '@/core/net/testBackend';
import {
  resetReduxAfterPayment,
  setActiveMerchant,
  setCart,
  setCartId,
} from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import type { CartInfo, CartLine } from '../cartTypes';
import { dishOfLine, removeOne, returnGift } from './steppedDish';

const kulfi = { item_id: 11, name: 'Kulfi' };
/**
 * Shares `item_id` 11 with the paid line, so only the line ids, 1 and 2, tell them apart.
 */
const gift: CartLine = { ...kulfi, id: 1, quantity: 1, subtotal: 0, status: 'autoadded' };
const paid: CartLine = { ...kulfi, id: 2, quantity: 2, subtotal: 120 };
/**
 * The gift comes first, so taking simply the first line would name 1 and fail the first test.
 */
const cart: CartInfo = {
  ...{ cart_id: 700, merchant_id: 5, item_count: 3, sub_total: 120 },
  cart_items: [gift, paid],
  reward_applied: { reward_category: 'Free Item' },
};
const dish = { item: dishOfLine(paid), place: 'menu' as const };

/** The lines that are taken from. `left` is the cart without its offer. */
function openCart(left: CartInfo): () => unknown[] {
  const requests = answerRequests(({ path }) => ({
    status: 200,
    body: path === 'v1/carts/remove_offer' ? left : cart,
  }));
  // Both tests share one store, so it is reset before the cart is put in.
  store.dispatch(resetReduxAfterPayment());
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setCart(cart));
  store.dispatch(setCartId(700));
  // A function, because the requests are made only after the cart is open.
  return () =>
    requests
      .filter(({ path }) => path === 'v1/carts/remove')
      .map(({ body }) => (body as { cart_item_id: number }).cart_item_id);
}

test('minus takes from the dishes that it counts, not the gift beside them', async () => {
  const taken = openCart(cart);
  await removeOne(dish);
  expect(taken()).toEqual([2]);
});

test('a gift that outlasts its offer is taken out itself', async () => {
  const { reward_applied: _, ...left } = cart;
  // Both lines keep their quantities, so `returnGift` finds no fewer units than before and goes on
  // to take one away. The paid line now comes first: falling back to the first line would name 2
  // instead of 1.
  const taken = openCart({ ...left, cart_items: [paid, gift] });
  await returnGift(dish);
  expect(taken()).toEqual([1]);
});

/*
 * Keeps two payments that were cut off, calls lookForPayments for two screens and checks the
 * request and the message that follow.
 */
import { answerRequests } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { toasts } from '@/core/util/toast';
import { keepPayment } from '@/payment/keptPayments';

import { lookForPayments } from './lookForPayments';

const HOUR = 3_600_000;
const keep = (cart: number, age: number) =>
  keepPayment({
    ...{ merchant_id: 5, cart_id: cart, payload: { razorpay_order_id: `order_${cart}` } },
    ...{ begun_at: Date.now() - age, dishes: '', terms: '', purchase: { restaurant: {} } },
  });

test('on FOOD people hear of an order whose payment was cut off, whichever cart they go on with', async () => {
  const requests = answerRequests(() => ({ status: 200, body: { order_id: 900 } }));
  // Listens before anything is looked for, so the message can't be missed. Awaiting it also means
  // that the request has been answered before requests are compared.
  const told = new Promise((resolve) => toasts.listen(({ message }) => resolve(message)));
  store.dispatch(setUserProfile({ id: 7 }));
  await keep(70, HOUR / 2);
  await keep(71, 2 * HOUR);
  lookForPayments('Feed');
  lookForPayments('Home');
  expect(await told).toBe(strings.lblOrderConfirm);
  // Both calls together send one request, for the payment half an hour old and not for the one of
  // two hours.
  expect(requests.map(({ body }) => body)).toEqual([
    expect.objectContaining({ razorpay_order_id: 'order_70' }),
  ]);
});

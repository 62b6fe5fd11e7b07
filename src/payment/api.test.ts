import { answerRequests, type Answer } from '@/core/net/testBackend';

import { verifyPayment } from './api';

/** Whoever takes one of the others for a no lets the person pay for the same cart again. */
test.each<[string, Answer, boolean, object | null]>([
  ['no reply', 'timeout', false, null],
  ['a backend in trouble', { status: 502, body: { message: 'Oops' } }, false, { message: 'Oops' }],
  ['a reply that says nothing', { status: 200, body: 'OK' }, false, {}],
  ['a record about something else', { status: 200, body: { message: 'Received' } }, false, {}],
  ['too many questions', { status: 429, body: {} }, false, {}],
  ['a no', { status: 422, body: { message: 'No funds' } }, true, { message: 'No funds' }],
])('whether the money has come: %s', async (_, answer, isRefused, refusal) => {
  answerRequests(async () => answer);
  const payload = { razorpay_order_id: 'order_1' };
  expect(await verifyPayment(5, payload)).toEqual({ data: null, refusal, isRefused });
});

import { answerRequests, type Answer } from '@/core/net/testBackend';

import { verifyPayment } from './api';

/** Whoever takes one of these for a no lets the person pay for the same cart again. */
test.each<[string, Answer, object | null]>([
  ['no reply', 'timeout', null],
  ['a backend in trouble', { status: 502, body: { message: 'Bad gateway' } }, null],
  ['a reply that says nothing', { status: 200, body: 'OK' }, null],
  ['a record about something else', { status: 200, body: { message: 'Received' } }, null],
  ['too many questions', { status: 429, body: {} }, null],
  ['a no', { status: 422, body: { message: 'No funds' } }, { message: 'No funds' }],
  [
    'a no from a backend that takes it for trouble',
    { status: 500, body: { error_message: 'No funds' } },
    { error_message: 'No funds' },
  ],
])('whether the money has come: %s', async (_, answer, refusal) => {
  answerRequests(async () => answer);
  expect(await verifyPayment(5, { razorpay_order_id: 'order_1' })).toEqual({
    data: null,
    refusal,
  });
});

/*
 * Checks how verifyPayment tells a plain no from replies that leave it open whether the money has
 * come, with each reply served by a fake backend.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { verifyPayment } from './api';

const payload = { razorpay_order_id: 'order_1' };

// Someone has to be signed in, or isRefused would be false for the 422 as well.
beforeEach(() => void store.dispatch(setUserProfile({ id: 7 })));

/** Whoever takes one of the others for a no lets the person pay for the same cart again. */
test.each<[string, Answer, boolean, object | null]>([
  ['no reply', 'timeout', false, null],
  ['a backend in trouble', { status: 502, body: { message: 'Oops' } }, false, { message: 'Oops' }],
  ['a reply that says nothing', { status: 200, body: 'OK' }, false, {}],
  ['a record about something else', { status: 200, body: { message: 'Received' } }, false, {}],
  ['too many questions', { status: 429, body: {} }, false, {}],
  ['a no', { status: 422, body: { message: 'No funds' } }, true, { message: 'No funds' }],
])('whether the money has come: %s', async (_, answer, isRefused, words) => {
  answerRequests(async () => answer);
  // Data is null for the two replies with status 200 too, because neither body reads as a
  // verification.
  expect(await verifyPayment(5, payload)).toEqual({ data: null, words, isRefused });
});

test('whose session has ended is refused, and has paid perhaps', async () => {
  // Without a viewer, the 403 is not even looked at when isRefused is worked out.
  store.dispatch(setUserProfile(null));
  answerRequests(() => ({ status: 403 }));
  expect(await verifyPayment(5, payload)).toMatchObject({ isRefused: false });
});

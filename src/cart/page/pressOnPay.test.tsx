/*
 * Checks what becomes of a press on PAY when something else happens before it is through: a slow
 * reply, a change of mind, a late word about outlets or the end of the session. Each test delays
 * replies on the fake clock and acts in the gap, so the lengths of the waits must keep their
 * order.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { Answer } from '@/core/net/testBackend';
import { personIs } from '@/core/session/person';
import { endSession } from '@/core/session/sessionEnd';
import { strings } from '@/core/tables/strings';
import { toasts } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';
import { wait } from '@/platform/wait';

import { beAtHome, cart, openWith, pass, press, route, upi, card } from './testCart';

beforeEach(async () => {
  beAtHome();
  await keyValueStore.clear();
});
afterEach(() => jest.useRealTimers());

test('a press on PAY that has ended leaves the button to the next one, though the cart still changes', async () => {
  // The reply takes 20 seconds. About 16 have gone when the button is checked, so the press has
  // ended by itself while the dish is still on its way.
  const late = wait(20_000).then((): Answer => ({ status: 200, body: cart }));
  await openWith({ saved_vpa: [upi] }, { 'v1/carts/add': () => late });
  await press('Add one more Dosa');
  await press(/^PAY ₹95/);
  expect(screen.getByText(strings.lblInitiatingPayment)).toBeTruthy();
  await pass(15_000);
  expect(screen.queryByText(strings.lblInitiatingPayment)).toBeNull();
  expect(screen.getByRole('button', { name: /^PAY ₹95/, busy: false })).toBeTruthy();
  // Lets the late reply arrive within the test.
  await pass(5000);
});

test.each([
  ['another address', 'CHANGE', 'CartScreen'],
  ['another way to pay', /^Pay using/, 'PaymentOptions'],
])('who goes on to %s right after PAY has changed their mind', async (_, next, page) => {
  let answer = (_: Answer) => {};
  const late = new Promise<Answer>((resolve) => (answer = resolve));
  const requests = await openWith({ saved_vpa: [upi] }, { 'v1/carts/add': () => late });
  await press('Add one more Dosa');
  fireEvent.press(screen.getByRole('button', { name: /^PAY ₹95/ }));
  // PAY is still waiting for the dish here. The reply that would let it go on comes only after the
  // person has moved on.
  await pass(300);
  await press(next);
  answer({ status: 200, body: cart });
  await pass(1000);
  expect(route()?.name).toBe(page);
  expect(requests.map(({ path }) => path)).not.toContain('v2/payments');
});

test.each<[string, object, string]>([
  ['its CVV', { saved_cards: [card] }, 'CONFIRM'],
  ['a yes to the pickup', { saved_vpa: [upi] }, 'GOT IT. PROCEED TO PAYMENT'],
])(
  'who closes the question for %s right after they have answered pays nothing',
  async (_, tokens, yes) => {
    // The pickup question needs a take-away cart; the card is tried with delivery, so that only
    // its CVV is asked for.
    const mode = 'saved_cards' in tokens ? 'delivery' : 'take_away';
    const body = { ...cart, ordering_type: mode, order_type: mode };
    const requests = await openWith(tokens, { 'v1/carts/info': () => ({ status: 200, body }) });
    await press(/^PAY ₹95/);
    const field = screen.queryByPlaceholderText('CVV');
    if (field) fireEvent.changeText(field, '123');
    // The press helper would let 600 ms pass; Close has to come 200 ms after the answer.
    fireEvent.press(screen.getByRole('button', { name: yes }));
    await pass(200);
    await press('Close');
    await pass(1000);
    expect(requests.map(({ path }) => path)).not.toContain('v2/payments');
  },
);

test('a late word that another outlet is nearer moves nobody who pays', async () => {
  const nearer = { is_serviceable: false, nearest_serviceable_outlet: 6 };
  await openWith(
    { saved_vpa: [upi] },
    {
      'v1/listings/check_serviceability': () =>
        wait(3000).then(() => ({ status: 200, body: nearer })),
      'v2/payments': () => wait(5000).then(() => ({ status: 422, body: { message: 'No' } })),
    },
  );
  await press(/^PAY ₹95/);
  // The word about outlet 6 has come after 3 seconds, but the payment, which takes 5, is still
  // open. The page must stay, so that the refusal can be shown on it.
  await pass(4000);
  expect(route()?.name).toBe('CartScreen');
  expect(screen.getByText(strings.lblInitiatingPayment)).toBeTruthy();
  await pass(3000);
  expect(screen.getByText('No')).toBeTruthy();
});

test('who is signed out over a payment is told that, and nothing of an order', async () => {
  personIs(1);
  const told: unknown[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  let answer: Answer | Promise<Answer> = { status: 200, body: cart };
  await openWith({ saved_vpa: [upi] }, { 'v1/carts/info': () => answer });
  // Set after the page has opened, so only the reading at PAY waits for the 401. The session ends
  // first, and the late 401 must not raise a toast.
  answer = wait(5000).then(() => ({ status: 401 }));
  await press(/^PAY ₹95/);
  act(() => endSession('rejected'));
  await pass(6000);
  stop();
  expect(told).toEqual([]);
});

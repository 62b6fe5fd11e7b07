/*
 * Presses PAY on a cart page whose backend is played by the test, and looks at which requests go
 * out, what is on the screen and where the person ends up. The list that openWith returns keeps
 * growing, so a test filters it, counts from an earlier state or empties it before the press that
 * matters. Replies are functions over local variables: changing such a variable after the page has
 * opened plays another device or a new price. Time is fake and moves only through press and pass,
 * so the order of presses, replies and waits is part of each case.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import type { Answer } from '@/core/net/testBackend';
import { setRefreshCart } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';
import { keyValueStore } from '@/platform/keyValueStore';

import { beAtHome, card, cart, line, openWith, pass, press, route, upi } from './testCart';

const stateListeners = () => jest.mocked(AppState.addEventListener).mock.calls;
/** Modules listen from the start, pages while they are open. */
const early = stateListeners();
/**
 * The event name is ignored, so whatever was registered with AppState hears 'active'. The early
 * list keeps listeners registered at import within reach even if the mock's record is cleared
 * between tests.
 */
const comeBack = () =>
  act(() => [...early, ...stateListeners()].forEach(([, listener]) => listener('active')));

// The store and the storage are shared by the tests, so each starts again signed out, at outlet 5,
// with address 3 and nothing kept.
beforeEach(async () => {
  beAtHome();
  await keyValueStore.clear();
});
// beAtHome switches to the fake clock.
afterEach(() => jest.useRealTimers());

test('PAY uses what it says; when the total has changed the person agrees to the new one', async () => {
  const refusal = { error_code: 20, message: 'New prices', cart_info: { gross_amount: 99 } };
  const orders = { 'v2/payments': () => ({ status: 422, body: refusal }) };
  const requests = await openWith({ saved_vpa: [upi], saved_cards: [card] }, orders);
  expect(screen.getByRole('button', { name: /^Pay using asha@ybl/ })).toBeTruthy();
  const readings = () => requests.filter(({ path }) => path === 'v1/carts/info').length;
  const before = readings();
  await press(/^PAY ₹95/);
  expect(screen.getByText(/from ₹95 to ₹99/)).toBeTruthy();
  // From the press to the question about ₹99 the cart may be read just once.
  expect(readings()).toBe(before + 1);
  await press('PAY ₹99');
  expect(route()?.name).toBe('PaymentOptions');
});

test('PAY waits for a dish that is still on its way, and for a yes to the new total', async () => {
  let total = 95;
  const reply = () => ({ status: 200, body: { ...cart, gross_amount: total } });
  let answer = (_: Answer) => {};
  // The reply to the added dish is held back until the test calls answer.
  const late = new Promise<Answer>((resolve) => (answer = resolve));
  const requests = await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/add': () => late, 'v1/carts/info': reply },
  );
  const orders = () => requests.filter(({ path }) => path === 'v2/payments');
  await press('Add one more Dosa');
  await press(/^PAY ₹95/);
  expect(orders()).toEqual([]);
  // Raised before the reply is released, so that the reply and any later reading agree on ₹185.
  // The waiting press was for ₹95, so it must lapse and not go on with the higher total; only the
  // press on ₹185 orders.
  total = 185;
  answer(reply());
  await pass(100);
  expect(orders()).toEqual([]);
  await press(/^PAY ₹185/);
  expect(orders()).toHaveLength(1);
});

test('a dish that is taken out right after PAY counts: nothing is ordered that isn’t there', async () => {
  const two = { ...cart, cart_items: [{ ...line, quantity: 2 }], gross_amount: 185 };
  let now: object = two;
  const reply = () => ({ status: 200, body: now });
  const remove = () => {
    now = cart;
    return reply();
  };
  let refuse = (_: Answer) => {};
  // The payment stays open until the test calls refuse, which keeps the cart covered in the second
  // part.
  const order = () => new Promise<Answer>((resolve) => (refuse = resolve));
  const requests = await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/info': reply, 'v1/carts/remove': remove, 'v2/payments': order },
  );
  const sent = (path: string) => requests.filter((request) => request.path === path).length;
  const minus = () => fireEvent.press(screen.getByRole('button', { name: 'Remove one Dosa' }));
  // The press helper would let 600 ms go by, too late for this case. After 300 ms the minus still
  // counts and the payment is dropped; in the second part, after 500 ms, the payment has the cart
  // and the minus does nothing.
  fireEvent.press(screen.getByRole('button', { name: /^PAY ₹185/ }));
  await pass(300);
  minus();
  await pass(1000);
  expect([sent('v1/carts/remove'), sent('v2/payments')]).toEqual([1, 0]);

  // A press that comes while the payment covers the cart changes nothing in it.
  now = two;
  // Makes the page read the cart again, so that it shows two dishes and ₹185 as at the start.
  act(() => void store.dispatch(setRefreshCart(true)));
  await pass(100);
  fireEvent.press(screen.getByRole('button', { name: /^PAY ₹185/ }));
  await pass(500);
  minus();
  await pass(600);
  expect([sent('v1/carts/remove'), sent('v2/payments')]).toEqual([1, 1]);

  // Afterwards it counts again.
  refuse({ status: 422, body: { message: 'Not now' } });
  await pass(100);
  await press('Close');
  // The same button works once the refusal has been closed, so the second removal goes out.
  minus();
  await pass(600);
  expect(sent('v1/carts/remove')).toBe(2);
});

// The total alone can't decide: the second row keeps ₹95 but swaps Dosa for Idli. In the third the
// total is missing, which must not pass for an unchanged one.
test.each<[string, object]>([
  ['another address, which costs more', { gross_amount: 120 }],
  ['another dish for the same money', { cart_items: [{ ...line, item_id: 12, name: 'Idli' }] }],
  ['nothing but its dishes', { gross_amount: undefined }],
])('a cart that another device has given %s is not ordered unseen', async (_, change) => {
  let now: object = cart;
  const requests = await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/info': () => ({ status: 200, body: now }) },
  );
  // The page still shows the cart it opened with. Only what the press itself sends is left in the
  // list.
  now = { ...cart, ...change };
  requests.length = 0;
  await press(/^PAY ₹95/);
  expect(requests.map(({ path }) => path)).not.toContain('v2/payments');
  // The press puts the address on the cart, and that reply already carries the change, since
  // openCart answers this path like v1/carts/info.
  expect(requests).toContainEqual(expect.objectContaining({ method: 'put', path: 'v1/carts/700' }));
});

// The first row is a successful reply that calls the cart unserviceable, on both paths; the second
// is a refusal of the address alone, while readings of the cart stay fine.
test.each<[string, string[], Answer]>([
  [
    'a slot that has passed',
    ['v1/carts/info', 'v1/carts/700'],
    { status: 200, body: { ...cart, is_serviceable: false, message: 'It is too late for 12:30' } },
  ],
  [
    'an address that is refused',
    ['v1/carts/700'],
    { status: 422, body: { message: 'It is too late for 12:30' } },
  ],
])('%s is told at PAY, before anything is ordered', async (_, paths, answer) => {
  // Until the press the backend answers normally, so the message can't come from opening the page.
  let isPressed = false;
  const reply = (of: string) => () =>
    isPressed && paths.includes(of) ? answer : { status: 200, body: cart };
  const requests = await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/info': reply('v1/carts/info'), 'v1/carts/700': reply('v1/carts/700') },
  );
  const told: unknown[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  isPressed = true;
  await press(/^PAY ₹95/);
  stop();
  // One toast exactly, though in the first row two paths carry the same message.
  expect(told).toEqual(['It is too late for 12:30']);
  expect(requests.map((request) => request.path)).not.toContain('v2/payments');
});

test('who comes back to the app sees what another device made of the cart, and keeps the address', async () => {
  let total = 95;
  const reply = () => ({ status: 200, body: { ...cart, gross_amount: total } });
  const requests = await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/info': reply, 'v1/carts/700': reply },
  );
  const told = () => requests.filter(({ method }) => method === 'put').map(({ body }) => body);
  // Opening the page has put the address on the cart once. Coming back does so once more, and
  // toMatchObject also checks the length of the list.
  expect(told()).toMatchObject([{ address_id: 3 }]);
  total = 185;
  comeBack();
  await pass(100);
  expect(screen.getByRole('button', { name: /^PAY ₹185/ })).toBeTruthy();
  expect(told()).toMatchObject([{ address_id: 3 }, { address_id: 3 }]);
});

test('who comes back after they deleted the address on another device still has their dishes', async () => {
  // After the deletion the address list is empty and putting the address on the cart gives 404,
  // but v1/carts/info still returns the cart. The 404 must therefore not be read as a lost cart:
  // the dish stays and the page asks for an address.
  let isDeleted = false;
  const home = { id: 3, address_name: 'Home', lat: 12.97, lon: 77.64 };
  await openWith(
    { saved_vpa: [upi] },
    {
      'v1/user_address': () => ({ status: 200, body: isDeleted ? [] : [home] }),
      'v1/carts/700': () => (isDeleted ? { status: 404, body: {} } : { status: 200, body: cart }),
    },
  );
  isDeleted = true;
  comeBack();
  await pass(100);
  expect(screen.getByText('Dosa')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'ADD ADDRESS' })).toBeTruthy();
});

test('what PAY said is what may be paid, also after the question about a pickup', async () => {
  const pickup = { ...cart, order_type: 'take_away', ordering_type: 'take_away' };
  let total = 95;
  const requests = await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/info': () => ({ status: 200, body: { ...pickup, gross_amount: total } }) },
  );
  const orders = () => requests.filter(({ path }) => path === 'v2/payments').length;
  // Pressed without letting time pass, so the total turns to ₹99 while the press is still being
  // worked out. It ends before the pickup question is even asked.
  fireEvent.press(screen.getByRole('button', { name: /^PAY ₹95/ }));
  total = 99;
  act(() => void store.dispatch(setRefreshCart(true)));
  await pass(600);
  expect(orders()).toBe(0);
  expect(screen.queryByText('GOT IT. PROCEED TO PAYMENT')).toBeNull();

  await press(/^PAY ₹99/);
  // Now the total changes from ₹99 to ₹120 while the question is open. The yes belongs to ₹99, so
  // it orders nothing, and a new press and a new yes are needed.
  total = 120;
  act(() => void store.dispatch(setRefreshCart(true)));
  await press('GOT IT. PROCEED TO PAYMENT');
  expect(orders()).toBe(0);

  await press(/^PAY ₹120/);
  await press('GOT IT. PROCEED TO PAYMENT');
  expect(orders()).toBe(1);
});

test('an address whose change got no reply is put on the cart before it is paid', async () => {
  // Both the address and the reading fail while the page opens. PAY ₹95 is there all the same,
  // because openCart puts the known cart in the store.
  let isOnline = false;
  const reply = (): Answer => (isOnline ? { status: 200, body: cart } : 'offline');
  const requests = await openWith(
    { saved_vpa: [upi] },
    { 'v1/carts/700': reply, 'v1/carts/info': reply },
  );
  isOnline = true;
  requests.length = 0;
  await press(/^PAY ₹95/);
  // The order counts: the address goes first, the payment last.
  expect(requests.at(0)).toMatchObject({ path: 'v1/carts/700', body: { address_id: 3 } });
  expect(requests.at(-1)).toMatchObject({ path: 'v2/payments' });
});

test('a saved card pays once its CVV is there; the chip leads to the other ways', async () => {
  const requests = await openWith({ saved_cards: [card] });
  await press(/^PAY ₹95/);
  expect(screen.getByText(/card ending in 1111/)).toBeTruthy();
  expect(requests.some(({ path }) => path === 'v2/payments')).toBe(false);
  fireEvent.changeText(screen.getByPlaceholderText('CVV'), '123');
  await press('CONFIRM');
  // openCart has no answer for v2/payments here and gives 500, hence the failure on the next line.
  expect(requests.some(({ path }) => path === 'v2/payments')).toBe(true);
  expect(screen.getByText('Payment failed')).toBeTruthy();
  await press('Close');
  await press(/^Pay using card ending in 1111/);
  expect(route()?.name).toBe('PaymentOptions');
});

test('without anything saved PAY leads to all ways to pay', async () => {
  // The backend returns no saved tokens, so there is nothing to pay with in one touch.
  await openWith({});
  await press(/^PAY ₹95/);
  expect(route()?.name).toBe('PaymentOptions');
});

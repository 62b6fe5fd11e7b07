/*
 * Runs the cart screen against a backend whose answers each test sets by path, and checks what is
 * shown, requested and navigated to. openCart opens the screen with these answers and gives back
 * the list of requests, which goes on growing. pass lets time go by, so that delayed replies and
 * follow-up steps can arrive before the checks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import type { Answer, SentRequest } from '@/core/net/testBackend';
import { cartAt, rememberCart } from '@/core/session/merchantCarts';
import { endSession } from '@/core/session/sessionEnd';
import { viewer } from '@/core/session/viewer';
import { resetReduxAfterPayment, setRefreshCart, setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { keyValueStore } from '@/platform/keyValueStore';

import type { CartInfo } from '../cartTypes';
import { takeFromLine } from '../changeDishes';
import { wishFor } from '../wishFor';
import { beAtHome, cart, line, openCart, pass, route, type Answers } from './testCart';

beforeEach(beAtHome);
// Puts real timers back, so that faked ones don't carry over into the next test.
afterEach(() => jest.useRealTimers());

test('a payment may empty the cart under its own screen; the page itself then leads Home', async () => {
  await openCart();
  // The confirmation now covers the cart page, which stays mounted beneath. Emptying the cart must
  // not navigate from there; only going back to the page does.
  act(() => navigate('OrderConfirmation'));
  act(() => void store.dispatch(resetReduxAfterPayment()));
  expect(route()?.name).toBe('OrderConfirmation');
  act(() => navigationRef.goBack());
  expect(route()?.name).toBe('Home');
});

// Only the 404 counts as word that the cart is empty. After the other failures the dishes already
// known stay on the page.
test.each<[string, Answer, RegExp]>([
  ['refused', { status: 404, body: {} }, /no items in your cart/],
  ['put off', { status: 422, body: { cart_operations_in_progress: true } }, /Dosa/],
  ['lost', 'offline', /Dosa/],
  ['broken', { status: 500, body: { message: 'Out of order.' } }, /Dosa/],
])('when reading the cart is %s', async (_name, answer, shown) => {
  const read = () => answer;
  // Applying an offer fails in all four cases, so that the outcome rests on the reading alone.
  await openCart({ 'v1/carts/info': read, 'v1/carts/apply_offer': () => ({ status: 500 }) });
  expect(screen.getByText(shown)).toBeTruthy();
});

/**
 * Each takes one field out of the cart and keeps the rest, for replies that succeed but are
 * incomplete.
 */
const { cart_items: _lines, ...withoutLines } = cart;
const { gross_amount: _total, ...withoutTotal } = cart;
test.each<[string, Answer]>([
  ['could not be read', { status: 500 }],
  ['came without its dishes', { status: 200, body: withoutLines }],
  ['came without a total', { status: 200, body: withoutTotal }],
])('a cart of an earlier run that %s is asked for again', async (_name, first) => {
  // The handlers look this up at each request, so the new value below changes the answer of all
  // three paths at once.
  let answer = first;
  const paths = ['v1/carts/info', 'v1/carts/700', 'v1/carts/apply_offer'];
  await openCart(Object.fromEntries(paths.map((path) => [path, () => answer])), {});
  answer = { status: 200, body: cart };
  fireEvent.press(screen.getByRole('button', { name: 'REFRESH' }));
  await pass(600);
  expect(screen.getByText('Dosa')).toBeTruthy();
});

test('only a cart that could be read is the one to go on with at its restaurant', async () => {
  await keyValueStore.clear();
  // An older cart, 690, is on record for restaurant 5. Failed readings must leave it there, and
  // the first good one replaces it by 700.
  await rememberCart(5, 690);
  const outdated = { status: 404, body: { message: 'No such cart' } };
  await openCart({ 'v1/carts/info': () => outdated, 'v1/carts/apply_offer': () => outdated }, {});
  expect(await cartAt(5)).toBe(690);
  // The second opening has to start from a fresh screen, not from the one that failed.
  screen.unmount();
  await openCart({}, {});
  expect(await cartAt(5)).toBe(700);
});

test('a cart of an earlier run is told once where it goes', async () => {
  const requests = await openCart({}, {});
  const about = (wanted: string) => requests.filter(({ path }) => path === wanted);
  expect(about('v1/carts/700')).toMatchObject([{ method: 'put', body: { address_id: 3 } }]);
  // Empties the list in place, since the screen's requests go on being added to this same list.
  // Only what the refresh causes is counted below: one reading, and no second message about the
  // address.
  requests.length = 0;
  act(() => void store.dispatch(setRefreshCart(true)));
  await pass(100);
  expect([about('v1/carts/info').length, about('v1/carts/700').length]).toEqual([1, 0]);
});

test('an address that was deleted elsewhere leaves the dishes, and another one is asked for', async () => {
  // The empty list arrives 50 ms late, so the page has to cope with the address vanishing after it
  // has opened.
  const list = async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    return { status: 200, body: [] };
  };
  await openCart({ 'v1/user_address': list, 'v1/carts/700': () => ({ status: 404, body: {} }) });
  await pass(200);
  expect(screen.getByText('Dosa')).toBeTruthy();
  expect(screen.getByRole('button', { name: strings.btnAddAddress })).toBeTruthy();
  // The place itself is still shown, though its saved address is gone.
  expect(screen.getByText(/Hill Road/)).toBeTruthy();
});

test('an outlet that serves the address takes over, with a cart of its own', async () => {
  const answer = { is_serviceable: false, nearest_serviceable_outlet: 8 };
  await openCart({ 'v1/listings/check_serviceability': () => ({ status: 200, body: answer }) });
  // The dishes of the old outlet are gone before the change of screen, which comes only with the
  // time passed next.
  expect(screen.queryByText('Dosa')).toBeNull();
  await pass(500);
  expect(route()).toMatchObject({
    name: 'RestaurantsDetails',
    params: { merchantId: 8, forceChange: true, isFromBumper: true, source: 'Cart' },
  });
  // Tells that outlet 8 was chosen automatically and starts with a new cart.
  expect(store.getState().cartReducer.autoChangedOutlet).toEqual({
    merchant_id: 8,
    new_cart: true,
  });
});

test('dishes that a slot takes out are named once, even if the menu has put it on the cart', async () => {
  const slot = { strDate: 'March 14 (Sunday)', strTime: { id: '07:30 PM' } };
  // The reply to the new slot still contains the cart, and names in message what was taken out.
  const reduced = { ...cart, autoremoved_items: true, message: ['Idli'] };
  await openCart({ 'v1/carts/700': () => ({ status: 200, body: reduced }) });
  await act(async () => void (await wishFor('slot', slot)));
  // Counts all matches, so a second popup with the same dish would fail the test.
  expect(screen.getAllByText(/Idli/)).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: strings.btnGotIt.toUpperCase() }));
  await pass(600);
  expect(screen.queryByText(/Idli/)).toBeNull();
});

test.each([1, 2, 5])(
  'when %d replies in a row get lost, they are named all the same, but not what the person took out',
  async (losses) => {
    // Idli gets id 2 and item_id 12, Vada 3 and 13, so neither is mistaken for the first line.
    const [idli, vada] = ['Idli', 'Vada'].map((name, at) => ({
      ...line,
      id: 2 + at,
      item_id: 12 + at,
      name,
    }));
    const whole = { ...cart, cart_items: [line, idli!, vada!] };
    let [now, lost]: [CartInfo, number] = [whole, 0];
    // Counts down with each request: if lost is 2, two requests time out and the third gets the
    // cart as it is by then.
    const answer = (): Answer => (lost-- > 0 ? 'timeout' : { status: 200, body: now });
    // The dish goes before the reply is made, so the change holds on the server even if its reply
    // is lost. The filter compares objects, so it needs the very idli or vada from above.
    const takeOut = (gone: object) => {
      now = { ...now, cart_items: now.cart_items?.filter((one) => one !== gone) };
      return answer();
    };
    await openCart(
      {
        'v1/carts/info': answer,
        'v1/carts/apply_offer': answer,
        'v1/carts/700': ({ body }) =>
          'pre_order_date' in (body as object) ? takeOut(idli!) : answer(),
        'v1/carts/remove': () => takeOut(vada!),
      },
      whole,
    );
    // Set only now, so that opening the screen isn't disturbed.
    lost = losses;
    const slot = { strDate: 'March 14 (Sunday)', strTime: { id: '07:30 PM' } };
    // Both changes start together, without waiting for each other, so their losses and replies
    // mix.
    act(() => {
      void wishFor('slot', slot);
      void takeFromLine(vada!);
    });
    // Long enough for the repeated attempts after up to five losses.
    await pass(8000);
    // Idli went with the slot and is named; Vada was taken out by the person and is not.
    expect(screen.getAllByText(/•/).map(({ props }) => props.children)).toEqual([' • Idli ']);
    expect(screen.queryByText('Vada')).toBeNull();
  },
);

test('quick presses on a line count as one, and the bill follows the reply', async () => {
  const two = { ...cart, cart_items: [{ ...line, quantity: 2 }], gross_amount: 185 };
  // Stands for the state of the server: readings after the addition show two dishes and the new
  // total.
  let isAdded = false;
  const now = () => ({ status: 200, body: isAdded ? two : cart });
  const requests = await openCart({
    'v1/carts/info': now,
    'v1/carts/add': () => {
      isAdded = true;
      return now();
    },
  });
  // Looked up anew for each press, as the button may have been rendered again.
  const plus = () => screen.getByRole('button', { name: 'Add one more Dosa' });
  for (let press = 0; press < 10; press += 1) fireEvent.press(plus());
  await pass(600);
  // Ten presses lead to a single request, and the quantity goes up by one, from 1 to 2.
  expect(requests.filter(({ path }) => path === 'v1/carts/add')).toHaveLength(1);
  expect(screen.getByLabelText('2 in the cart')).toBeTruthy();
  expect(screen.getByText('PAY ₹185')).toBeTruthy();
});

test('a note to the chef shows at once, and goes at once', async () => {
  // The reply to a note is held back for 4 seconds, so what shows after 600 ms can't come from it.
  await openCart({
    'v1/carts/700': ({ body }) =>
      'cooking_instructions' in (body as object)
        ? new Promise((resolve) => setTimeout(resolve, 4000, { status: 200, body: cart }))
        : { status: 200, body: cart },
  });
  fireEvent.press(screen.getByText(strings.lblInstructionForChef));
  fireEvent.changeText(screen.getByLabelText(strings.lblAddSpecialInstruction), 'No nuts');
  fireEvent.press(screen.getByRole('button', { name: strings.btnConfirm }));
  await pass(600);
  expect(screen.getByText('No nuts')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Remove the instructions' }));
  expect(screen.getByText(strings.lblInstructionForChef)).toBeOnTheScreen();
  // Lets the held replies to both the note and its removal arrive before the test ends.
  await pass(10_000);
});

test.each<[string, Answer, string]>([
  ['was refused', { status: 422, body: { message: 'Too late' } }, 'CartScreen'],
  ['ended the session', { status: 401, body: {} }, 'Auth'],
])('a note to the chef that %s is still in its field', async (_, refusal, next) => {
  // Other changes go to the same path, so the note is known by its field, and only the note is
  // refused.
  const isNote = ({ body }: SentRequest) => 'cooking_instructions' in (body as object);
  const answers: Answers = {
    'v1/carts/700'(sent) {
      if (!isNote(sent)) return { status: 200, body: cart };
      if (next === 'Auth') endSession('rejected');
      return refusal;
    },
  };
  const open = () => fireEvent.press(screen.getByText(strings.lblInstructionForChef));
  const field = () => screen.getByLabelText(strings.lblAddSpecialInstruction);
  // Kept from before the session may end, so that the same person can be signed in again below.
  const asha = viewer();
  await openCart(answers);
  open();
  fireEvent.changeText(field(), 'No nuts');
  fireEvent.press(screen.getByRole('button', { name: strings.btnConfirm }));
  await pass(600);
  expect(route()?.name).toBe(next);

  // They have signed in again.
  store.dispatch(setUserProfile(asha));
  // The text has to outlive the screen: the field is opened on a new one and still holds it.
  screen.unmount();
  await openCart(answers);
  open();
  expect(field().props.value).toBe('No nuts');
  // Who closes it means that.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  open();
  expect(field().props.value).toBe('');
});

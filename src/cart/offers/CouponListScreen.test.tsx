/*
 * Drives the coupon screen through a rendered navigation stack, a scripted backend and the real
 * shared store. The tests check the outcome in three places: the words on the screen, the ordered
 * list of cart requests, and the cart kept in the store. Two fixtures run through them: a cart
 * that already carries the coupon OLD, and four coupons picked so that their order and their terms
 * differ. Because the old coupon is taken off before a new one is tried, much of the checking is
 * about whether OLD comes back after a failure. Time is faked, so a test has to let it pass before
 * it looks at results.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import {
  resetReduxAfterPayment,
  setActiveMerchant,
  setActiveRestaurant,
  setCart,
  setCartId,
  setMenuItems,
  setServiceAble,
} from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';

import type { CartInfo } from '../cartTypes';
import { readMenuItem } from '../itemTypes';
import CouponListScreen from './CouponListScreen';

/**
 * The total of 320 is the one with OLD applied. The last tests set it against 380, the total
 * without that coupon.
 */
const cart: CartInfo = {
  ...{ cart_id: 700, merchant_id: 5, item_count: 1, sub_total: 300, gross_amount: 320 },
  reward_applied: { promotional_code: 'OLD' },
};
/**
 * `more` is spread last, so it overrides the defaults, such as the savings of 0.
 */
const offer = (id: number, promotional_code: string, more: object = {}) => ({
  ...{ id, promotional_code, title: `About ${promotional_code}`, savings: 0, is_enabled: true },
  ...more,
});
/**
 * Against the sub total of 300, LARGE just meets its minimum of 300 while BIGCART falls short of
 * 500. FRIEND differs by its type, which decides whether the id or the code is sent.
 */
const coupons = [
  offer(1, 'SMALL', { savings: 20 }),
  offer(2, 'BIGCART', { savings: 200, minimum_order_value: 500 }),
  offer(3, 'LARGE', { savings: 90, minimum_order_value: 300 }),
  offer(4, 'FRIEND', { savings: 50, type: 'app_referral_offers' }),
];
const kulfi = readMenuItem({
  ...{ id: 91, pos_item_id: '41', name: 'Kulfi', display_item_price: 60, is_item_available: true },
})!;

const applied = { ...cart, discount_amount: 90, reward_applied: { promotional_code: 'NEW' } };
/**
 * Advancing inside `act` lets React apply the state changes that the replies cause. Even 0 ms is
 * useful, since the async form also lets pending promises settle.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Tells the attempt to restore the old coupon from the attempt to apply a new one, as both go to
 * the same path.
 */
const isOld = ({ body }: SentRequest) => (body as { offer_code?: string }).offer_code === 'OLD';

/** The list over the cart page. `apply` answers what is asked for, in turns. The old coupon is good. */
async function openCoupons(...apply: Answer[]): Promise<SentRequest[]> {
  const requests = answerRequests((request) => {
    const { path } = request;
    if (path === 'v1/offers') return { status: 200, body: coupons };
    // Each new attempt uses up one answer. When none is left the attempt is refused with a bare
    // 422, so a test that passes no answers gets refusals throughout.
    if (path === 'v1/carts/apply_offer' && !isOld(request)) return apply.shift() ?? { status: 422 };
    return { status: 200, body: cart };
  });
  renderScreen({ CartScreen: null, CouponsList: CouponListScreen }, 'CouponsList');
  await pass(0);
  return requests;
}

/**
 * Reduces the cart requests to pairs of path end and coupon, in the order sent. A coupon sent by
 * id gives its number, one sent by code gives its text, and a removal gives undefined.
 */
const changes = (requests: SentRequest[]) =>
  requests
    .filter(({ path }) => path.startsWith('v1/carts/'))
    .map(({ path, body }) => {
      const { offer_id, offer_code } = body as Record<string, unknown>;
      return [path.slice('v1/carts/'.length), offer_id ?? offer_code];
    });

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(600);
};

// The store outlives a single test, so the cart, restaurant and ids are set anew each time. Fake
// timers come first, so that whatever is started afterwards runs on them.
beforeEach(() => {
  jest.useFakeTimers();
  endSession();
  store.dispatch(resetReduxAfterPayment());
  store.dispatch(setActiveMerchant(5));
  store.dispatch(setActiveRestaurant({ id: 5, name: 'Dosa Corner', on_demand: true }));
  store.dispatch(setServiceAble({ is_serviceable: true }));
  store.dispatch(setCart(cart));
  store.dispatch(setCartId(700));
});
afterEach(() => jest.useRealTimers());

test('the best coupon comes first, and one that asks for more can only be looked at', async () => {
  const requests = await openCoupons();
  const names = screen.getAllByText(/^(SMALL|BIGCART|LARGE|FRIEND)$/).map((one) => one.children[0]);
  // LARGE, FRIEND and SMALL follow their savings of 90, 50 and 20. BIGCART saves 200 but comes
  // last, because the cart of 300 is below its minimum of 500.
  expect(names).toEqual(['LARGE', 'FRIEND', 'SMALL', 'BIGCART']);
  fireEvent.press(screen.getByText('About BIGCART'));
  await pass(0);
  expect(changes(requests)).toEqual([]);
  await press('View details of BIGCART');
  await press('APPLY OFFER');
  // Applying from the details does send coupon 2. No answer was scripted, so it meets the 422 and
  // OLD is applied again.
  expect(changes(requests)).toEqual([
    ['remove_offer', undefined],
    ['apply_offer', 2],
    ['apply_offer', 'OLD'],
  ]);
});

test("coupons that can't be had are asked for again", async () => {
  // Replies are handed out by turn, whatever the path, so this test relies on the two loads of the
  // list being the only requests.
  const replies = [{ status: 500 }, { status: 200, body: coupons }];
  answerRequests(() => replies.shift()!);
  renderScreen({ CouponsList: CouponListScreen }, 'CouponsList');
  await pass(0);
  // A failed load must not be shown as an empty list.
  expect(screen.queryByText('There is no coupon available.')).toBeNull();
  await press('REFRESH');
  expect(screen.getByText('LARGE')).toBeTruthy();
});

test('a coupon takes the place of the old one, and the cart page celebrates it', async () => {
  const requests = await openCoupons({ status: 200, body: applied });
  fireEvent.press(screen.getByText('About LARGE'));
  await pass(0);
  // Success ends the sequence here: there is no third request, because OLD has been replaced.
  expect(changes(requests)).toEqual([
    ['remove_offer', undefined],
    ['apply_offer', 3],
  ]);
  expect(store.getState().cartReducer).toMatchObject({ cart: applied, offerAppliedData: applied });
  expect(navigationRef.getCurrentRoute()?.name).toBe('CartScreen');
});

test('a refused code can be mended; a referral goes by its code', async () => {
  const refusal = { status: 422, body: { message: 'Not a code of ours.' } };
  // Two refusals are needed, one for the typed code and one for FRIEND. The attempts to restore
  // OLD don't use up any.
  const requests = await openCoupons(refusal, refusal);
  const field = screen.getByPlaceholderText('Enter your coupon code here...');
  fireEvent.changeText(field, ' feast ');
  await press('Apply the code');
  expect(screen.getByText('Not a code of ours.')).toBeTruthy();
  // The button is gone while the refusal stands, and changing the text clears the refusal.
  expect(screen.queryByRole('button', { name: 'Apply the code' })).toBeNull();
  fireEvent.changeText(field, '');
  expect(screen.queryByText('Not a code of ours.')).toBeNull();
  await press('Apply FRIEND');
  // The typed code goes out with its spaces, and FRIEND goes by its code instead of its id 4. Each
  // refusal is followed by OLD.
  expect(changes(requests).filter(([path]) => path === 'apply_offer')).toEqual([
    ['apply_offer', ' feast '],
    ['apply_offer', 'OLD'],
    ['apply_offer', 'FRIEND'],
    ['apply_offer', 'OLD'],
  ]);
});

test('a gift that the cart lacks is chosen first, and then the coupon is applied again', async () => {
  store.dispatch(setMenuItems({ items: { 41: kulfi } }));
  // The reply names the dish by the number 41, while the dish itself holds the text '41' and the
  // menu is keyed by 41.
  const missing = { status: 422, body: { message: 'Add Kulfi.', pos_item_id: 41 } };
  const requests = await openCoupons(missing, { status: 200, body: applied });
  await press('Apply LARGE');
  expect(screen.getByText('Kulfi')).toBeTruthy();
  await press('ADD ITEM (₹60.00)');
  // In the first round OLD is removed, LARGE is refused for want of the gift, and OLD is put back.
  // Adding the gift then starts a second round, which has to remove OLD again before LARGE
  // succeeds.
  expect(changes(requests).map(([path]) => path)).toEqual([
    ...['remove_offer', 'apply_offer', 'apply_offer', 'add', 'remove_offer', 'apply_offer'],
  ]);
  expect(requests.find(({ path }) => path === 'v1/carts/add')?.body).toMatchObject({
    ...{ id: 91, autoadded: true, offer_id: null },
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe('CartScreen');
});

/**
 * Shared as one object because the test below compares `answer` with it by identity to pick the
 * expected words.
 */
const refused = { status: 422, body: { message: 'No.' } };
test.each<[string, Answer, boolean, number]>([
  ['a bad code the old coupon comes back', refused, true, 320],
  [
    'a bad code the total is the one without the old coupon, if that has expired',
    refused,
    false,
    380,
  ],
  ['a code that never arrived the old coupon comes back', 'offline', true, 320],
])('after %s', async (_, answer, isOldGood, total) => {
  // The cart as it stands with no coupon. Its total of 380 stays in the store when OLD can't be
  // restored.
  const bare = { ...cart, gross_amount: 380, reward_applied: null };
  answerRequests((request) => {
    const { path } = request;
    if (path === 'v1/offers') return { status: 200, body: coupons };
    if (path !== 'v1/carts/apply_offer') return { status: 200, body: bare };
    if (!isOld(request)) return answer;
    return isOldGood ? { status: 200, body: cart } : refused;
  });
  renderScreen({ CartScreen: null, CouponsList: CouponListScreen }, 'CouponsList');
  await pass(0);
  fireEvent.changeText(screen.getByPlaceholderText('Enter your coupon code here...'), 'BAD');
  await press('Apply the code');
  const words = answer === refused ? 'No.' : strings.lblSomethingWent;
  expect(screen.getByText(words)).toBeTruthy();
  expect(store.getState().cartReducer.cart.gross_amount).toBe(total);
});

test('a coupon whose reply got lost is celebrated all the same', async () => {
  // Stands for the backend's own memory. It turns true before the connection fails, so later cart
  // replies carry the reward although the screen never got a reply to its attempt.
  let isApplied = false;
  const rewarded = { ...cart, reward_applied: { id: 77, promotional_code: 'NEW' } };
  answerRequests(({ path }) => {
    if (path === 'v1/offers') return { status: 200, body: coupons };
    if (path === 'v1/carts/apply_offer') {
      isApplied = true;
      return 'offline';
    }
    return { status: 200, body: isApplied ? rewarded : { ...cart, reward_applied: null } };
  });
  renderScreen({ CartScreen: null, CouponsList: CouponListScreen }, 'CouponsList');
  await pass(0);
  fireEvent.changeText(screen.getByPlaceholderText('Enter your coupon code here...'), 'NEW');
  await press('Apply the code');
  expect(store.getState().cartReducer.offerAppliedData).toMatchObject({ cart_id: cart.cart_id });
});

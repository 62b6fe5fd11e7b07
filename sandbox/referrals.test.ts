/*
 * Plays two people against a newly opened sandbox over its API and compares what several endpoints
 * say about the same tokens, friends and coupons. The first test reads the inviter's state, lets a
 * friend join with a code and checks the differences, down to the offers that both then get. The
 * second walks through the paged history of tokens and rebuilds the balance from its entries.
 */
import { readCart } from '@/cart/cartTypes';
import type { Offer } from '@/cart/offerTypes';
import type { JoinedFriends } from '@/landing/types';
import type { TokenTransactionPage, UserReferral } from '@/rewards/types';

import { findRestaurant } from './data/restaurants';
import { dishesOf } from './rules/cart/dishes';
import { openSandbox } from './testing';

const PRIYA = '9876543210';

test('a friend who joins by a code brings tokens, a coupon, and is news once', async () => {
  const { call, get, signIn } = await openSandbox();
  const priya = await signIn(PRIYA);
  const total = async () =>
    (await get<{ total_tokens: number }>('/v1/token_transactions/total', priya)).total_tokens;
  const referral = async () =>
    (await get<UserReferral>('/v1/app_referrals/user_referral', priya)).user_details;
  const news = () => get<JoinedFriends>('/v1/app_referrals/latest_friends_joined', priya);
  // Read before the friend joins, because the account already has tokens of its own: the checks
  // below count from here.
  const before = [await total(), (await referral()).referred_friends.length];
  expect((await news()).friends).toEqual([]);

  const asha = await signIn('9123456780');
  const form = { name: 'Asha Rao', username: 'asha.eats', email: 'asha@example.com' };
  const join = () =>
    call('POST', '/v1/users/complete_profile', { ...form, referral_code: 'PRIYA100' }, asha);
  await join();
  // The same form again must change nothing: 250 tokens and one friend are expected in all, not
  // 500 and two.
  await join();

  const after = await referral();
  expect([await total(), after.referred_friends.length]).toEqual([
    before[0]! + 250,
    before[1]! + 1,
  ]);
  expect((await news()).friends).toMatchObject([{ name: 'Asha Rao' }]);
  // The read above has already handed out the news, so the order of these two lines matters.
  expect((await news()).friends).toEqual([]);

  const codes = async (token: string) =>
    (await get<Offer[]>('/v1/offers?merchant_id=1014', token)).map((one) => one.promotional_code);
  // The newest coupon is expected at the end of the list.
  const [coupon] = after.available_coupons.map(({ promo_code: code }) => code).slice(-1);
  expect(coupon).toMatch(/^ASHA/);
  expect(await codes(priya)).toContain(coupon);
  // What the invitation promises to a friend.
  expect(await codes(asha)).toContain('PRIYA100');

  // It wants a whole meal.
  const [dish] = dishesOf(findRestaurant(1014)!);
  const named = { merchant_id: 1014, cart_id: null };
  const added = await call('POST', '/v1/carts/add', { ...named, id: dish!.id }, asha);
  const cart = readCart(added.body)!;
  const code = { ...named, cart_id: cart.cart_id, offer_code: 'PRIYA100' };
  // With a dish at ₹180 the answer asks for ₹319 more. The dish has to cost less than ₹499 for
  // this message to fit.
  expect((await call('POST', '/v1/carts/apply_offer', code, asha)).body).toMatchObject({
    message: `Add items worth ₹${499 - cart.sub_total} more to claim it.`,
  });
});

test('what is earned, spent and expired adds up to the balance', async () => {
  const { get, signIn } = await openSandbox();
  const token = await signIn(PRIYA);
  const seen: NonNullable<TokenTransactionPage['transactions']> = [];
  let page: TokenTransactionPage;
  let number = 1;
  do {
    page = await get(`/v1/token_transactions?page_no=${number++}`, token);
    seen.push(...page.transactions!);
  } while (page.has_next_page);
  const sum = (type: string) =>
    seen
      .filter((one) => one.transaction_type === type)
      .reduce((total, one) => total + one.no_of_tokens, 0);

  const balance = sum('earn') - sum('redeem') - sum('expire');
  // Without this an empty history would pass, as 0 equals 0.
  expect(balance).toBeGreaterThan(0);
  expect(page.total_tokens).toBe(balance);
  expect(page.rupee_value_of_redeemed_tokens).toBe(sum('redeem') / 10);
  // Ten tokens make a rupee, and the balance counts whole rupees only: 1,255 tokens are worth 125.
  expect(await get('/v1/token_transactions/total', token)).toEqual({
    total_tokens: balance,
    total_earned_tokens: sum('earn'),
    total_redeemed_tokens: sum('redeem'),
    rupee_value_of_tokens: Math.floor(balance / 10),
  });
});

/*
 * Renders the whole referrals screen against a pretended backend and the real store, then checks
 * the coupon count, following a friend and the shared text. The last test calls the message
 * function directly, without a screen. Time is faked throughout, so each step has to be let pass
 * explicitly before its result can be looked for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { referralMessage } from './referralMessage';
import ReferralsScreen from './ReferralsScreen';

const { Share } = jest.requireActual('react-native');

const friend = (user_id: number, following = false) => ({
  user_id,
  name: `Friend ${user_id}`,
  following,
});
/**
 * The figures depend on each other: 5 friends less 1 redeemed and 2 available make 2 locked
 * coupons. Changing one of them changes the total that the first test expects.
 */
const referral = {
  referral_code: 'ASHA100',
  offer_savings: 250,
  offer_savings_title: '₹250 off',
  referral_program_data: { title: 'How it works', list: ['Share your code'] },
  user_details: {
    referred_friends: [friend(1, true), friend(2), friend(3), friend(4), friend(5)],
    available_coupons: [
      { promo_code: 'ONE', savings_title: '₹150 off', expiry_date: '05 Mar 2028' },
      { promo_code: 'TWO', savings_title: '₹150 off', expiry_date: '06 Mar 2028' },
    ],
    available_coupons_savings: 300,
    rewards_redeemed: 1,
    total_saved: 150,
  },
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * The async form lets promises settle as the timers advance, so this is also how answers of the
 * backend reach the screen.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * A get is answered with the referral and other methods with an empty success, which is enough for
 * a follow to go through. The returned list goes on growing as the test makes requests.
 */
async function open() {
  const requests = answerRequests(({ method }) => ({
    status: 200,
    body: method === 'get' ? referral : {},
  }));
  store.dispatch(setUserProfile({ id: 7, name: 'Asha', profile_completed: true }));
  renderScreen({ ReferralsScreen });
  await pass(100);
  return requests;
}

// `getByText` fails on several matches as well as on none, so "4" has to be on the screen exactly
// once.
test('coupons that are still to come are counted with those that are there', async () => {
  await open();
  screen.getByText('₹150 off.Valid till 05 Mar 2028.');
  screen.getByText('Coupons worth ₹300 available to redeem.');
  // Five friends, one coupon used, two to use.
  screen.getByText('4');
});

test('a friend is followed once, and the button goes when it has said so', async () => {
  const requests = await open();
  expect(screen.queryByRole('button', { name: /Follow.* Friend 1$/ })).toBeNull();
  const button = screen.getByRole('button', { name: 'Follow Friend 2' });
  // No time passes between the two presses, so the second comes before the first has been
  // answered.
  fireEvent.press(button);
  fireEvent.press(button);
  await pass(100);
  expect(requests.filter(({ path }) => path === 'v1/feed/profiles/2/follow')).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'Following Friend 2' })).toBeDisabled();
  await pass(2000);
  expect(screen.queryByRole('button', { name: /Friend 2$/, disabled: true })).toBeNull();
});

test('what friends read ends with the link on a line of its own', async () => {
  const shared: string[] = [];
  jest
    .spyOn(Share, 'share')
    .mockImplementation(async (content) => shared.push((content as { message: string }).message));
  await open();
  fireEvent.press(screen.getByRole('button', { name: 'SHARE CODE' }));
  await pass(1000);
  // `[^]*` crosses line breaks, which `.` does not, and `\n\S+` then demands that the last line is
  // the link without any spaces.
  expect(shared).toEqual([
    expect.stringMatching(/₹250 off .*\*ASHA100\*[^]*\n\S+referral_code=ASHA100\S+$/),
  ]);
});

test('words of the flag service have their places filled once', () => {
  const words = '${referralCode} saves ${offerSavings}: ${referralCode}';
  const filled = (template?: string) =>
    referralMessage(template, { offer_savings: 250, referral_code: '$&' });
  // The code `$&` is a special pattern in a replacement string and would put the matched place
  // back in. It comes out as it is because the replacement is a function. The second
  // `${referralCode}` stays, since a string pattern replaces the first match only.
  expect(filled(words)).toBe('$& saves 250: ${referralCode}');
  // A template of one space counts as blank, so the built-in words are used.
  expect(filled(' ')).toMatch(/^Hey foodie!\n.*\n.*₹250.*\n.*\n$/);
});

/*
 * Checks the wording for both sides of a referral, including a detail with no amount and no name.
 */
import { referralNews } from './referralNews';

test('who came through a link reads its title as it was meant', () => {
  const titleOf = (offerSavingsTitle: string) =>
    referralNews({ referralPopUp: true, offerSavings: 100, offerSavingsTitle }).title;
  // Every underscore becomes a blank, but only the first Rs. becomes a rupee sign, as the next
  // line shows.
  expect(titleOf('Flat_Rs.100_off')).toBe('Flat ₹100 off');
  expect(titleOf('Rs.100_or_Rs.50')).toBe('₹100 or Rs.50');
});

test('the friend who invited reads who came, and the title as it is', () => {
  const detail = { referralPopUp: false, offerSavingsTitle: 'Flat_Rs.100' };
  expect(referralNews({ ...detail, offerSavings: '75', fromUser: 'Asha' })).toEqual({
    message: 'Hurray Asha used your referral code! You now have a ₹75 OFF coupon. Redeem now!😃',
    title: 'Flat_Rs.100',
  });
  // Without savings and fromUser the text falls back to "a friend" and a plain "coupon".
  expect(referralNews(detail).message).not.toMatch(/undefined|₹/);
});

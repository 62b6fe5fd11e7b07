import type { ReferralDetail } from '@/core/store/types';

/** What the pop-up tells who came through a friend's invitation, or the friend who gets the reward. */
export function referralNews(detail: Partial<ReferralDetail>): { message: string; title: string } {
  const { offerSavings, offerSavingsTitle = '', referralPopUp, fromUser } = detail;
  const savings = offerSavings ? `₹${offerSavings} ` : '';
  if (referralPopUp) {
    return {
      message: `Congratulations on unlocking a ${savings}referral discount!😃`,
      // It travels in a link, where it has neither blanks nor a rupee sign.
      title: offerSavingsTitle.replaceAll('_', ' ').replace('Rs.', '₹'),
    };
  }
  const coupon = savings ? `${savings}OFF coupon` : 'coupon';
  return {
    message: `Hurray ${fromUser || 'a friend'} used your referral code! You now have a ${coupon}. Redeem now!😃`,
    title: offerSavingsTitle,
  };
}

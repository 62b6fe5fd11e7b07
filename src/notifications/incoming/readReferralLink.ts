import type { ReferralDetail } from '@/core/store/types';
import { isStringNonEmpty } from '@/core/util/values';

/** Ten digits, whatever stands between them but letters. */
const PHONE_NUMBER = /(\p{N}[^\p{L}\p{N}]*){10}/u;
const WEB_ADDRESS = /:\/\/|\.\p{L}{2}/u;
const CODE = /^[\p{L}\p{N}_-]{1,30}$/u;
const DIGITS_OF_A_PHONE = 10;

const isCode = (text: string): boolean =>
  CODE.test(text) && text.replace(/\P{N}/gu, '').length < DIGITS_OF_A_PHONE;

/**
 * Anybody can write such a link, and the app shows its words as its own: they must not send people to
 * another place, or have them call somebody.
 */
export function readReferralLink(query: Readonly<Record<string, string>>) {
  const {
    referral_code: referralCode,
    offer_savings = '',
    offer_savings_title: title = '',
  } = query;
  if (!isStringNonEmpty(referralCode) || !isCode(referralCode)) return undefined;
  const leadsAway = PHONE_NUMBER.test(title) || WEB_ADDRESS.test(title);
  return {
    referralCode,
    offerSavings: offer_savings,
    offerSavingsTitle: leadsAway ? '' : title,
    referralPopUp: true,
  } satisfies ReferralDetail;
}

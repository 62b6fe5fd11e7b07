/*
 * Puts the message and its link together first, and only then starts sharing, device registration
 * and analytics.
 */
import { registerDevice } from '@/auth/api';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { getFlagValue } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { shareMessage } from '@/sharing/handOn';
import { CreateReferralLink } from '@/sharing/shareLinks';

import type { UserReferral } from '../types';
import { referralMessage } from './referralMessage';

/** Sends friends the code with a link that carries it. Without a link there is nothing to share. */
export async function shareCode(referral: UserReferral, pageSource?: string): Promise<void> {
  const { referral_code: code, offer_savings: savings, offer_savings_title: title } = referral;
  const template = getFlagValue(FEATURE_FLAG_KEY.referral)?.['share message'];
  // A rejection becomes null, so a failed link and an empty one end alike: nothing is shared,
  // registered or reported.
  const text = await CreateReferralLink(
    code,
    savings,
    title,
    referralMessage(template, referral),
  ).catch(() => null);
  if (!text) return;

  // None of these is awaited, so the event does not tell whether the person finished sharing.
  void registerDevice();
  void shareMessage(text);
  void combinedEvents('referral_shared', { Coupon_code: code, Page_source: pageSource });
}

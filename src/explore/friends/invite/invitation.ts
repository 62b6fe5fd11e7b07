import type { UserReferral } from '@/rewards/types';
import { CreateExploreReferralLink } from '@/sharing/shareLinks';

type Code = Pick<UserReferral, 'referral_code' | 'offer_savings'>;

/** A link takes the place of the brackets. */
const words = (referral: Code | null): string =>
  [
    'Hey foodie! 🍽\uFE0F',
    "I've started using Morsle to keep track of the restaurants I've been to, and it's a game changer 😍 Instead of asking around on WhatsApp, you can see my favourite spots and explore new places based on where your friends have been.",
    "Download Morsle and let's discover new restaurants together! 🎉",
    '[Invite Link]',
    ...(referral
      ? [`Use my code ${referral.referral_code} to get ${referral.offer_savings} Morsle tokens!`]
      : []),
    "Trust me, it's super fun and makes planning our next hangout so much easier! 🙌",
  ].join('\n');

/** What a friend reads who is asked to join; null when no link could be had. */
export const writeInvitation = (referral: Code | null): Promise<string | null> =>
  CreateExploreReferralLink(words(referral)).catch(() => null);

import { number, record, type Read } from '@/core/net/records';
import { readReferringUser, type ReferringUser } from '@/core/store/tokenSlice';

/** How the request for a one-time code ended; "tooMany" when the number has to wait for a while. */
export type CodeRequest = 'sent' | 'tooMany' | 'failed';

/** What finishing the sign-up answers. */
export type CompletedProfile = Read<typeof readCompletedProfile>;
export const readCompletedProfile = record({
  tokens_earned: number,
  followed_user: readReferringUser,
});

/** What a new user fills in, as it is sent. */
export interface SignUpDetails {
  name: string;
  username: string;
  email: string;
  referral_code?: string;
}

export type SignUpOutcome =
  | { kind: 'completed'; tokensEarned: number; referrer: ReferringUser }
  /** In the backend's own words, whichever field it objects to. */
  | { kind: 'refused'; reason: string }
  | { kind: 'failed' };

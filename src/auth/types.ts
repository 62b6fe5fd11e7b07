import type { ReferringUser } from '@/core/store/tokenSlice';
import type { UserProfile } from '@/core/store/types';

/** The account as the backend returns it when a code is verified and when the account is read. */
export interface UserInfo extends UserProfile {
  /** The user's saved locations, passed on to product analytics as they are. */
  address?: unknown;
}

/** What the social side of the platform adds to an account. */
export type SocialProfile = Pick<UserProfile, 'image_url' | 'profile_completed' | 'profile'>;

/** How the request for a one-time code ended; "tooMany" when the number has to wait for a while. */
export type CodeRequest = 'sent' | 'tooMany' | 'failed';

/** What a new user fills in, as it is sent. */
export interface SignUpDetails {
  name: string;
  username: string;
  email: string;
  referral_code?: string;
}

export type SignUpOutcome =
  | { kind: 'completed'; tokensEarned: number; referrer: Partial<ReferringUser> }
  /** In the backend's own words, whichever field it objects to. */
  | { kind: 'refused'; reason: string }
  | { kind: 'failed' };

import { anyRecord, number, record, text, type Read } from '@/core/net/records';
import { readReferringUser, type ReferringUser } from '@/core/store/tokenSlice';
import {
  readSocialProfile,
  readUserInfo,
  type UserInfo,
  type UserProfile,
} from '@/core/store/types';

/** How the request for a one-time code ended; "tooMany" when the number has to wait for a while. */
export type CodeRequest = { kind: 'sent' | 'tooMany' } | Failed;

/** "refused" is the backend's word on a code. Without any the same code may still be right. */
export type CodeCheck = { kind: 'accepted'; user: UserInfo } | { kind: 'refused' } | Failed;

/** No usable answer came. */
interface Failed {
  kind: 'failed';
  /** In words for the person. */
  reason: string;
}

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
  | Failed;

/** What is to change of one's own profile. Fields that are left out stay as they are. */
export interface ProfileChange {
  name?: string;
  email?: string;
  mobile?: string;
  username?: string;
  display_name?: string;
  bio?: string;
  instagram_handle?: string;
  /** A picture as "data:image/jpeg;base64,…", or null to delete it. */
  image_url?: string | null;
  /** "DD-MM-YYYY" */
  date_of_birth?: string | null;
}

/** One's own profile as a change of it comes back: the account and its social side in one record. */
export interface SavedProfile extends UserProfile {
  access_type?: string;
}

const readAccess = record({ access_type: text });

/** Reads what it can: a change that the backend has made counts, whatever its reply looks like. */
export const savedProfileOf =
  (id: number) =>
  (sent: unknown): SavedProfile => {
    const own = { ...anyRecord(sent), id };
    return { id, ...readUserInfo(own), ...readSocialProfile(own), ...readAccess(own) };
  };

export type SaveOutcome =
  | { isSaved: true; profile: SavedProfile }
  /** In words for the person. */
  | { isSaved: false; reason: string };

export interface UserInfo {
  id: number;
  name: string;
  email: string;
  /** Ten digits, without the country code. */
  mobile: string;
  country_code: string;
  /** ISO date. */
  date_of_birth: string | null;
  token: string;
  new_user: boolean;
}

export interface SocialProfile {
  username: string;
  display_name: string;
  bio: string;
  status: string;
  instagram_handle: string;
  total_followers: number;
  total_following: number;
  total_posts: number;
}

/** A profile as others see it; the person's own also carries the account fields. */
export interface ProfileReply {
  id: number;
  /** Empty for nobody's picture, never null. */
  image_url: string;
  profile_completed: boolean;
  access_type: 'public' | 'private';
  profile: SocialProfile;
  name?: string;
  email?: string;
  mobile?: string;
  country_code?: string;
  date_of_birth?: string | null;
}

export interface CompleteProfileReply {
  tokens_earned: number;
  followed_user?: { name: string; user_id: number; username: string; image_url: string };
}

export interface AppVersion {
  minimum_supported_version: string;
  current_version: string;
}

/** What a refused request carries. `status` is read on a 401 only. */
export interface ErrorBody {
  message: string;
  error_message?: string;
  error_code?: string;
  /** The dish that a refused offer wants in the cart. */
  pos_item_id?: number;
  status?: 'blacklist' | 'cool_off' | 'signed_out';
}

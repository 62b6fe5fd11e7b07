/** What a profile holds beyond what the app reads of it so far. */
export interface MoreOfProfile {
  id: number;
  access_type: 'public' | 'private';
  profile: { instagram_handle: string; total_followers: number; total_posts: number };
  /** Of the person's own profile only. */
  name?: string;
  email?: string;
  mobile?: string;
  country_code?: string;
  date_of_birth?: string | null;
}

/** A row of likers, followers or people to follow. */
export interface ListedPerson {
  id: number;
  display_name: string;
  username: string;
  /** Empty without a picture. */
  image_url: string;
  followed_by_user: 0 | 1;
}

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

/** What a profile holds beyond what the app reads of it so far. */
export interface MoreOfProfile {
  access_type: 'public' | 'private';
  profile: { instagram_handle: string };
  /** Of the person's own profile only. */
  email?: string;
  mobile?: string;
  country_code?: string;
  date_of_birth?: string | null;
}

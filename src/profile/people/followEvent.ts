import type { FollowUser } from '../types';

/** What "Profile Followed" tells when somebody is followed from a list of people. */
export const followEvent = (
  { id, display_name, username = '' }: FollowUser,
  source: 'Follower list' | 'Onboarding follow page' | 'Liked users page',
  isFollowed: boolean,
) => ({
  Profile_ID: id,
  Display_name: display_name,
  Username: username,
  Follow_source: source,
  Status: isFollowed ? 'Follow' : 'Unfollow',
  Post_ID: '',
  Comment_ID: '',
  Verified_type: '',
});

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { countFollowing } from '@/feed/follow/countFollowing';

import type { FollowUser } from '../types';
import { followEvent } from './followEvent';

/** What follows when somebody has been followed, or isn't any more. Only the first is reported. */
export const reportFollow =
  (source: 'Follower list' | 'Onboarding follow page') =>
  (person: FollowUser, isFollowed: boolean): void => {
    if (isFollowed) void combinedEvents('profile_followed', followEvent(person, source, true));
    countFollowing(isFollowed ? 1 : -1);
  };

import type { SignInReason } from '@/core/session/askToSignIn';
import type { Id } from '@/core/store/types';
import type { PostHost } from '@/feed/types';

import { reportCommentLikedOnOwnProfile, reportCommentLikedOnProfile } from './profileEvents';

/** All in which one's own profile and those of others differ while they list posts and comments. */
export interface ProfileRules {
  host: PostHost;
  likeEndpoint: 'FEED_POST' | 'FEED_QUESTIONS';
  /** The like of a reply names the reply, not the post that it stands under. */
  likesReplies: boolean;
  /** Reports hear of a like that is taken back, too. */
  reportsUnlikes: boolean;
  reportCommentLike: typeof reportCommentLikedOnProfile;
  /** What guests sign in for who want to like something. */
  signInReason: SignInReason;
  /** What the moderators took down can only be looked at. */
  locksRejected: boolean;
  /** How near the end is when more is fetched, in heights of the list. */
  endReachedThreshold: number;
  /** How far one scrolls until the name stands in the bar above, as a share of the screen's height. */
  compactFrom: number;
}

export const ownRules: ProfileRules = {
  host: { screenName: 'own profile', isFromProfile: true },
  likeEndpoint: 'FEED_POST',
  likesReplies: true,
  reportsUnlikes: true,
  reportCommentLike: reportCommentLikedOnOwnProfile,
  signInReason: 'social',
  locksRejected: true,
  endReachedThreshold: 0.7,
  compactFrom: 5,
};

export const publicRules = (profileId: Id): ProfileRules => ({
  host: { screenName: 'public profile', isFromProfile: true, profileId },
  likeEndpoint: 'FEED_QUESTIONS',
  likesReplies: false,
  reportsUnlikes: false,
  reportCommentLike: reportCommentLikedOnProfile,
  signInReason: 'page',
  locksRejected: false,
  endReachedThreshold: 2,
  compactFrom: 20,
});

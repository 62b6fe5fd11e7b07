import { useState } from 'react';

import { triggerFollowCTANudgeEvent, type NudgeSource } from '@/core/analytics/postEvents';
import { isFollowed } from '@/core/marks/marks';
import { isViewer, viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { changePost, postOf, usePost } from '@/feed/postRecords';

const REST_MS = 700;

const asksToFollow = ({ show_profile_follow_nudge: isWanted, user_data: author }: FeedPost) =>
  isWanted === true && !(author && isFollowed(author.id)) && !isViewer(author?.id);

/** Who takes part in a post that asks for it is invited to follow its author. */
export function useFollowNudge(slug: string, source: NudgeSource) {
  const [hasBegun, setHasBegun] = useState(false);
  // Who follows the author elsewhere needs it no more.
  const isWanted = usePost(slug)?.show_profile_follow_nudge === true;
  return {
    isOn: hasBegun && isWanted,
    /** The person has liked, voted or written something. */
    start(): void {
      const post = postOf(slug);
      if (hasBegun || !post || !asksToFollow(post)) return;
      setHasBegun(true);
      triggerFollowCTANudgeEvent(post, viewer(), source);
    },
    /** The button has bounced. */
    rest(): void {
      setTimeout(() => setHasBegun(false), REST_MS);
    },
    /** The person has followed the author, or doesn't any more. */
    settle(): void {
      changePost(slug, { show_profile_follow_nudge: false });
      setHasBegun(false);
    },
  };
}

export type FollowNudge = ReturnType<typeof useFollowNudge>;

/** For the header on a post's own page. */
export const authorProps = (post: FeedPost, nudge: FollowNudge) => ({
  profile: post,
  profileID: 'Post page',
  followSource: 'Post page',
  postID: post.id,
  shouldPulse: post.show_profile_follow_nudge,
  toggleNudge: nudge.isOn,
  onStopNudge: nudge.rest,
  onFollowPress: nudge.settle,
});

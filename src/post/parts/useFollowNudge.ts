import { useState } from 'react';

import { triggerFollowCTANudgeEvent } from '@/core/analytics/postEvents';
import type { FeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { changePost, postOf } from '@/feed/postRecords';

const REST_MS = 700;

const viewer = () => store.getState().cartReducer.userProfile;

const asksToFollow = (post: FeedPost): boolean =>
  post.show_profile_follow_nudge === true &&
  post.poster_followed !== 1 &&
  String(post.user_data?.id) !== String(viewer()?.id);

/** Who takes part in a post that asks for it is invited to follow its author. */
export function useFollowNudge(slug: string, source: 'Post detail' | 'Recco detail') {
  const [isOn, setIsOn] = useState(false);
  return {
    isOn,
    /** The person has liked, voted or written something. */
    start(): void {
      const post = postOf(slug);
      if (isOn || !post || !asksToFollow(post)) return;
      setIsOn(true);
      triggerFollowCTANudgeEvent(post, viewer(), source);
    },
    /** The button has bounced. */
    rest: () => void setTimeout(() => setIsOn(false), REST_MS),
    /** The person has followed the author, or doesn't any more. */
    settle(): void {
      changePost(slug, { show_profile_follow_nudge: false });
      setIsOn(false);
    },
  };
}

export type FollowNudge = ReturnType<typeof useFollowNudge>;

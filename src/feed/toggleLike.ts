import { sendLastWish } from '@/core/marks/lastWish';
import { markPostLiked } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import type { FeedPost } from '@/core/store/socialTypes';

import { checkPost } from './fetchPost';
import { changePost, postOf } from './postRecords';

interface Handlers {
  /** Questions are liked under their own path on their page. */
  endpoint?: 'FEED_POST' | 'FEED_QUESTIONS';
  /** The backend has the like. Given the post as it was before. */
  onLiked?: (before: FeedPost) => void;
  /** The backend has taken the like back. Given the post as it was before. */
  onUnliked?: (before: FeedPost) => void;
  /** The like or unlike has failed and is undone. The message is the backend's, if it gave one. */
  onRefused?: (message: string | undefined) => void;
}

/** Likes a post, or takes the like back. It shows at once; of several presses the last counts. */
export async function toggleLike(
  slug: string,
  { endpoint = 'FEED_POST', onLiked, onUnliked, onRefused }: Handlers = {},
): Promise<void> {
  const before = postOf(slug);
  if (!before) return;
  const isLiked = before.liked_by_user !== 1;
  const settle = markPostLiked(slug, isLiked);
  if (before.show_pulse_like) changePost(slug, { show_pulse_like: false });

  const path = pathTo(apiEndpoints[endpoint], slug, isLiked ? 'like' : 'unlike');
  const send = () => requestCall(path, { slug });
  const { isDone, failure } = await sendLastWish({
    thing: `post ${slug}`,
    isOn: isLiked,
    send,
    settle,
  });
  if (isDone) (isLiked ? onLiked : onUnliked)?.(before);
  if (!failure) return;
  onRefused?.(failure.data?.message);
  void checkPost(slug, failure);
}

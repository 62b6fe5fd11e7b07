import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import type { ApiError } from '@/core/net/results';
import { onPersonLeft } from '@/core/session/person';
import type { FeedPost } from '@/core/store/socialTypes';

import { checkPost } from './fetchPost';
import { changePost, holdPost, postOf } from './postRecords';
import { updateLikeCountLabel } from './updateLikeCountLabel';

const LIKE_FIELDS = [
  'liked_by_user',
  'total_likes',
  'user_likes_to_show_on_feed_post_image',
] as const;
type LikeState = Pick<FeedPost, (typeof LIKE_FIELDS)[number]>;

interface Handlers {
  /** Questions are liked under their own path on their page. */
  endpoint?: 'FEED_POST' | 'FEED_QUESTIONS';
  /** The backend has the like; the post as it was before. */
  onLiked?: (before: FeedPost) => void;
  /** The same once the like is taken back. */
  onUnliked?: (before: FeedPost) => void;
  /** The like or unlike was refused and is undone. The message is the backend's, if it gave one. */
  onRefused?: (message: string | undefined) => void;
}

interface Running {
  /** What the backend has. */
  confirmed: LikeState;
  failure?: ApiError;
}

/** Likes and unlikes on their way, by post. */
const likes = new Map<string, Running>();
onPersonLeft(() => likes.clear());

const likeStateOf = (post: FeedPost): LikeState => ({
  liked_by_user: post.liked_by_user,
  total_likes: post.total_likes,
  user_likes_to_show_on_feed_post_image: post.user_likes_to_show_on_feed_post_image,
});

function flipped(post: FeedPost): LikeState {
  const liked = post.liked_by_user !== 1;
  const preview = post.user_likes_to_show_on_feed_post_image;
  return {
    liked_by_user: liked ? 1 : 0,
    total_likes: Math.max(0, post.total_likes + (liked ? 1 : -1)),
    user_likes_to_show_on_feed_post_image: preview && {
      // A like that was the only one takes its face along.
      users: !liked && post.total_likes === 1 ? [] : preview.users,
      content: updateLikeCountLabel(preview.content, liked ? 'plus' : 'minus'),
    },
  };
}

/**
 * Likes a post, or takes the like back. It shows at once; further presses while the request runs
 * only change what is wanted in the end, which is then sent after it.
 */
export async function toggleLike(slug: string, handlers: Handlers = {}): Promise<void> {
  const post = postOf(slug);
  if (!post) return;
  const earlier = likes.get(slug);
  if (earlier) {
    const isBack = earlier.confirmed.liked_by_user !== post.liked_by_user;
    changePost(slug, isBack ? earlier.confirmed : flipped(post));
    return;
  }

  const release = holdPost(slug, LIKE_FIELDS);
  const like: Running = { confirmed: likeStateOf(post) };
  likes.set(slug, like);
  changePost(slug, { ...flipped(post), show_pulse_like: false });
  try {
    await sendUntilSettled(slug, like, post, handlers);
  } finally {
    if (likes.get(slug) === like) likes.delete(slug);
    release();
    if (like.failure) void checkPost(slug, like.failure);
  }
}

async function sendUntilSettled(
  slug: string,
  like: Running,
  before: FeedPost,
  { endpoint = 'FEED_POST', ...handlers }: Handlers,
): Promise<void> {
  const wanted = postOf(slug);
  if (!wanted || wanted.liked_by_user === like.confirmed.liked_by_user) return;

  const action = wanted.liked_by_user === 1 ? 'like' : 'unlike';
  const { status, message } = await requestCall(pathTo(apiEndpoints[endpoint], slug, action), {
    slug,
  });
  // The person has left, and the next one may like the same post.
  if (likes.get(slug) !== like) return;
  if (!status) {
    like.failure = message;
    changePost(slug, like.confirmed);
    handlers.onRefused?.(message.data?.message);
    return;
  }
  like.confirmed = likeStateOf(wanted);
  if (action === 'like') handlers.onLiked?.(before);
  else handlers.onUnliked?.(before);
  await sendUntilSettled(slug, like, wanted, { endpoint, ...handlers });
}

import type { Id } from '@/core/store/types';

interface Post {
  id: Id;
  merchants?: unknown;
  liked_by_user?: unknown;
  total_likes?: unknown;
  total_comments?: unknown;
  user_likes_to_show_on_feed_post_image?: unknown;
}

type Change = 'update' | 'remove' | 'liked' | 'comments';

/**
 * A list of posts after one of them changed. "update" puts a post that isn't there in front; the
 * other changes leave the list as it is then.
 */
export function manageLocalFeed<FeedPost extends Post>(
  list: readonly FeedPost[],
  post: Partial<FeedPost> & Pick<FeedPost, 'id'>,
  change: Change,
  postType?: string,
): FeedPost[] {
  const current = list.find(({ id }) => id === post.id);
  if (!current) return change === 'update' ? [post as FeedPost, ...list] : [...list];
  const replaceBy = (changed: FeedPost) => list.map((item) => (item === current ? changed : item));

  switch (change) {
    case 'remove':
      return list.filter((item) => item !== current);
    case 'update': {
      // A saved question comes back without the restaurants that were recommended so far.
      const kept = postType === 'question' ? { merchants: current.merchants } : {};
      return replaceBy({ ...(post as FeedPost), ...kept });
    }
    case 'liked': {
      const { liked_by_user, total_likes, user_likes_to_show_on_feed_post_image } = post;
      return replaceBy({
        ...current,
        liked_by_user,
        total_likes,
        user_likes_to_show_on_feed_post_image,
      });
    }
    case 'comments':
      return replaceBy({ ...current, total_comments: post.total_comments });
  }
}

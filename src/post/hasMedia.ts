import type { FeedPost } from '@/core/store/socialTypes';

/** A simple post with photos or videos shows them full-screen, and swipes go through them first. */
export const hasMedia = (post: FeedPost | undefined): boolean =>
  post?.post_type === 'simple_post' && !!post.media_data?.length;

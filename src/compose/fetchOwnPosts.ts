import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { listOf, or, record } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { viewer } from '@/core/session/viewer';
import { readFeedPost, type FeedPost, type PostType } from '@/core/store/socialTypes';

const readPosts = record({ posts: or(listOf(readFeedPost), []) });

/** What the person who uses the app has posted, the latest first. Null when nobody could say. */
export async function fetchOwnPosts(type: PostType): Promise<readonly FeedPost[] | null> {
  const user = viewer();
  if (!user) return null;
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, user.id, 'posts'),
    { filter_by: 'posted_by_user', page_no: 1, post_type: type },
    'v1/',
    { read: readPosts },
  );
  return data && data.posts;
}

import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { readFeedPost } from '@/core/store/socialTypes';
import { expectPosts } from '@/feed/postRecords';

/** Brings the record of a post up to date. False when there is no such post, or no answer. */
export async function fetchPost(slug: string, signal?: AbortSignal): Promise<boolean> {
  const keep = expectPosts();
  const { data } = await getRequestCall(pathTo(apiEndpoints.FEED_POST, slug), {}, 'v1/', {
    read: readFeedPost,
    signal,
  });
  return !signal?.aborted && data !== undefined && data !== null && keep([data]).length > 0;
}

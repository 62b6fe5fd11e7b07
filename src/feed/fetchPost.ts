import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { isRefused } from '@/core/net/results';
import { readFeedPost } from '@/core/store/socialTypes';

import { expectPosts } from './postRecords';

/** Brings the record of a post up to date: "gone" once there is no such post, null without an answer. */
export async function fetchPost(
  slug: string,
  signal?: AbortSignal,
): Promise<'there' | 'gone' | null> {
  const keep = expectPosts();
  const { data, message } = await getRequestCall(pathTo(apiEndpoints.FEED_POST, slug), {}, 'v1/', {
    read: readFeedPost,
    signal,
  });
  if (signal?.aborted) return null;
  if (!data) return message && isRefused(message) ? 'gone' : null;
  return keep([data]).length > 0 ? 'there' : null;
}

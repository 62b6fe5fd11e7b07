import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { isRefused, whyMissing, type ApiError } from '@/core/net/results';
import { readFeedPost } from '@/core/store/socialTypes';

import { expectPosts, losePost } from './postRecords';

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
  if (!data) return whyMissing(message);
  return keep([data]).length > 0 ? 'there' : null;
}

/**
 * For a request about a post that has failed. A refusal may mean that its author has deleted the post or
 * made it private, which takes it out of everything that shows it, or that it has changed elsewhere.
 */
export async function checkPost(slug: string, failure: ApiError): Promise<void> {
  if (isRefused(failure) && (await fetchPost(slug)) === 'gone') losePost(slug);
}

import { useEffect, useState } from 'react';

import { apiEndpoints } from '@/core/net/endpoints';
import { listOf, number, or, personName, record, text, type Read } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { readFeedPost } from '@/core/store/socialTypes';

import { expectPosts } from '../postRecords';

/** The people whose photos and videos the strip is made of. */
export type MediaUsers = Read<typeof readMediaUsers>;
const readMediaUsers = record({
  user_count: or(number, 0),
  user_data: or(listOf(record({ name: or(personName, ''), image_url: text })), []),
});

const readMediaPosts = record({
  posts: or(listOf(readFeedPost), []),
  media_users: readMediaUsers,
});

/** The posts of the strip, by slug, and who wrote them. */
export interface MediaPosts {
  slugs: readonly string[];
  users?: MediaUsers;
}

export async function fetchMediaPosts(signal: AbortSignal): Promise<MediaPosts | null> {
  const keep = expectPosts();
  const { data } = await getRequestCall(apiEndpoints.GET_MEDIA_FEEDS, {}, 'v1/', {
    read: readMediaPosts,
    signal,
  });
  return data && !signal.aborted ? { slugs: keep(data.posts), users: data.media_users } : null;
}

/**
 * Recent posts with photos and videos. For the screen rather than the strip itself, which goes whenever
 * it is scrolled out of view: they are asked for once.
 */
export function useMediaPostData(isWanted: boolean): MediaPosts | undefined {
  const [loaded, setLoaded] = useState<MediaPosts>();

  const isMissing = isWanted && !loaded;
  useEffect(() => {
    if (!isMissing) return;
    const abort = new AbortController();
    void fetchMediaPosts(abort.signal).then((media) => media && setLoaded(media));
    return () => abort.abort();
  }, [isMissing]);

  return loaded;
}

import { useEffect, useState } from 'react';

import { apiEndpoints } from '@/core/net/endpoints';
import { listOf, number, or, record, text, type Read } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { useAppSelector } from '@/core/store/hooks';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';

import { expectPosts } from '../postRecords';

/** The people whose photos and videos the strip is made of. */
export type MediaUsers = Read<typeof readMediaUsers>;
const readMediaUsers = record({
  user_count: or(number, 0),
  user_data: or(listOf(record({ name: or(text, ''), image_url: text })), []),
});

const readMediaPosts = record({
  posts: or(listOf(readFeedPost), []),
  media_users: readMediaUsers,
});

/** Recent posts with photos and videos, asked for once. */
export function useMediaPostData(): { mediaPostData: FeedPost[]; mediaUsersData?: MediaUsers } {
  const [loaded, setLoaded] = useState<{ slugs: string[]; users?: MediaUsers }>();
  const records = useAppSelector(({ postReducer }) => postReducer);

  useEffect(() => {
    const abort = new AbortController();
    const keep = expectPosts();
    void getRequestCall(apiEndpoints.GET_MEDIA_FEEDS, {}, 'v1/', {
      read: readMediaPosts,
      signal: abort.signal,
    }).then(({ data }) => {
      if (data && !abort.signal.aborted) {
        setLoaded({ slugs: keep(data.posts), users: data.media_users });
      }
    });
    return () => abort.abort();
  }, []);

  return {
    // One that was deleted since is gone.
    mediaPostData: loaded?.slugs.flatMap((slug) => records[slug] ?? []) ?? [],
    mediaUsersData: loaded?.users,
  };
}

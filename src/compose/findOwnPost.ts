import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { listOf, or, record } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { viewer } from '@/core/session/viewer';
import { readFeedPost, type FeedPost, type PostType } from '@/core/store/socialTypes';

import type { MediaItem } from './useMediaUploader';

const readPosts = record({ posts: or(listOf(readFeedPost), []) });

const namesOf = (media: readonly { media_name?: string }[] = []) =>
  media.map(({ media_name: name }) => name).join();

/** The one of the writer's latest posts that says just this. */
export async function findOwnPost(
  type: PostType,
  { body, media_data: media }: { body: string; media_data?: readonly MediaItem[] },
): Promise<FeedPost | undefined> {
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, viewer()?.id ?? '', 'posts'),
    { filter_by: 'posted_by_user', page_no: 1, post_type: type },
    'v1/',
    { read: readPosts },
  );
  return data?.posts.find(
    (post) => post.body.trim() === body.trim() && namesOf(post.media_data) === namesOf(media),
  );
}

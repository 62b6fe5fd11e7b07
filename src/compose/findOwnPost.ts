import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { listOf, or, record } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { viewer } from '@/core/session/viewer';
import { readFeedPost, type FeedPost, type PostType } from '@/core/store/socialTypes';

const readPosts = record({ posts: or(listOf(readFeedPost), []) });

interface Said {
  body: string;
  media_data?: readonly { media_name?: string }[];
}

const namesOf = ({ media_data: media = [] }: Said) =>
  media.map(({ media_name: name }) => name).join();

/** Whether two posts or comments have the same words and pictures. */
export const saySame = (one: Said, other: Said): boolean =>
  one.body.trim() === other.body.trim() && namesOf(one) === namesOf(other);

/** The writer's latest post, if it says just this. An older one with the same words is another. */
export async function findOwnPost(type: PostType, written: Said): Promise<FeedPost | undefined> {
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, viewer()?.id ?? '', 'posts'),
    { filter_by: 'posted_by_user', page_no: 1, post_type: type },
    'v1/',
    { read: readPosts },
  );
  const latest = data?.posts[0];
  return latest && saySame(latest, written) ? latest : undefined;
}

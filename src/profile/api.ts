/*
 * Fetches a person's profile and the pages of what they wrote or liked. Besides returning the
 * answer, both functions pass what it tells about follows, likes or posts on to the shared marks
 * and records. Each gets its `keep` function before the request and calls it once data has come,
 * so a failed request leaves nothing behind there.
 */
import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { whyMissing } from '@/core/net/results';
import type { Page } from '@/core/paging/page';
import type { Id } from '@/core/store/types';
import { mentionMarks } from '@/feed/postMarks';
import { expectPosts } from '@/feed/postRecords';

import {
  readProfile,
  readProfileComments,
  readProfilePosts,
  type Profile,
  type ProfileComment,
  type ProfileFilter,
  type ProfileTab,
} from './types';

/** Somebody's profile; "gone" once the backend has none, null when no answer came. */
export async function fetchProfile(id: Id, signal?: AbortSignal): Promise<Profile | 'gone' | null> {
  // Must come before the request: `keep` is made ahead of the wait and used after it, so the two
  // calls enclose the time in which the answer was under way.
  const keep = expectMarks();
  const { data, message } = await getRequestCall(pathTo(apiEndpoints.USER_PROFILE, id), {}, 'v1/', {
    read: readProfile,
    signal,
  });
  // Two outcomes need telling apart here, a profile that no longer exists and an answer that never
  // came, and the message decides between them.
  if (!data) return whyMissing(message);
  keep({ people: [{ id: data.id, isFollowed: data.is_following }] });
  return data;
}

/** What a profile lists: a post, by its slug, or a comment. */
export type ProfileEntry = string | ProfileComment;

export interface ProfileQuery {
  userId: Id;
  filter: ProfileFilter;
  tab: ProfileTab;
  /** Others' profiles name the person once more. */
  id?: Id;
}

/** What somebody has written or liked, page by page. */
export async function fetchProfilePostsPage(
  { userId, filter, tab, id }: ProfileQuery,
  page_no: number,
  signal: AbortSignal,
): Promise<Page<ProfileEntry> | null> {
  // Compared with undefined, so the parameter is left out of the request altogether when no `id`
  // was given.
  const params = { filter_by: filter, page_no, ...(id !== undefined && { id }) };
  // Comments have an endpoint of their own and stay whole in the list, whereas posts are handed to
  // the records and listed by slug.
  if (tab === 'comments') {
    const keep = expectMarks();
    const { data } = await getRequestCall(
      pathTo(apiEndpoints.USER_PROFILE, userId, 'comments'),
      params,
      'v1/',
      { read: readProfileComments, signal },
    );
    if (!data) return null;
    // Comments without a post drop out here: three comments of which one has no post give two
    // posts. The comments themselves all stay in the returned page.
    const posts = data.comments.flatMap(({ post_info: post }) => post ?? []);
    // One answer feeds three kinds of marks: the comments, the restaurants mentioned in them or in
    // their posts, and whether the posts' authors are followed. Posts that name no author add no
    // person.
    keep({
      comments: data.comments,
      restaurants: mentionMarks([...data.comments, ...posts]),
      people: posts.flatMap(({ user_data: author, poster_followed: isFollowed }) =>
        author ? [{ id: author.id, isFollowed }] : [],
      ),
    });
    return { items: data.comments, hasNextPage: data.has_next_page };
  }
  // Posts go through `expectPosts` instead of `expectMarks`, because its `keep` also yields the
  // items for the page.
  const keep = expectPosts();
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, userId, 'posts'),
    { ...params, post_type: tab },
    'v1/',
    { read: readProfilePosts, signal },
  );
  // Without data the result is null, as in the branch for comments, so callers can tell a failed
  // page from an empty one.
  return data && { items: keep(data.posts), hasNextPage: data.has_next_page };
}

/*
 * Builds the row of slugs that one swipes through, with the opened post in front and further pages
 * loaded on demand. Each page comes either from a person's posts or from the filtered feed, and
 * both answers are brought to the same form of items and a flag for more.
 */
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { flag, listOf, or, record } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { usePagedList } from '@/core/paging/usePagedList';
import { knownPoint } from '@/core/session/activePoint';
import { viewer } from '@/core/session/viewer';
import { readFeedPost } from '@/core/store/socialTypes';
import { expectPosts } from '@/feed/postRecords';

import type { HorizontalFeedParams } from './types';

/**
 * Shared by both readers: the feed has its posts under `feeds`, a profile under `posts`.
 */
const posts = or(listOf(readFeedPost), []);
const readFeedPage = record({ feeds: posts, has_next_page: or(flag, false) });
const readProfilePage = record({ posts, has_next_page: or(flag, false) });

type Following = Pick<HorizontalFeedParams, 'type' | 'filters' | 'isFromProfile' | 'profileId'>;

/** What one swipes on to: more posts of the type, from the feed as it was filtered or by the person. */
async function fetchFurtherPosts(
  { type: post_type, filters, isFromProfile, profileId = viewer()?.id }: Following,
  page_no: number,
  signal: AbortSignal,
) {
  const keep = expectPosts();
  if (isFromProfile) {
    // With neither a given id nor a signed-in person there is nobody to ask for, so the list ends
    // without a request.
    if (profileId === undefined) return { items: [], hasNextPage: false };
    const { data } = await getRequestCall(
      pathTo(apiEndpoints.USER_PROFILE, profileId, 'posts'),
      { filter_by: 'posted_by_user', page_no, post_type },
      'v2/',
      { read: readProfilePage, signal },
    );
    // Without data the answer is passed on as it is, which keeps it distinct from an empty last
    // page.
    return data && { items: keep(data.posts), hasNextPage: data.has_next_page };
  }
  // Without filters both values are undefined, and the feed is asked for by type, place and page.
  const { sort_by, tag_category_ids } = filters ?? {};
  const { data } = await getRequestCall(
    apiEndpoints.GET_FEEDS,
    { sort_by, tag_category_ids, post_type, ...knownPoint(), page_no },
    'v1/',
    { read: readFeedPage, signal },
  );
  return data && { items: keep(data.feeds), hasNextPage: data.has_next_page };
}

/** The opened post and those after it, as slugs. */
export function useHorizontalFeeds({ slug, ...following }: HorizontalFeedParams) {
  const { items, loadAhead } = usePagedList<string>({
    keyOf: (one) => one,
    load: (page, signal) => fetchFurtherPosts(following, page, signal),
  });
  // The opened post may turn up in a loaded page too. Opened on "b", the items a, b, c give b, a,
  // c, so no slug of the opened post appears twice.
  return {
    slugs: [slug, ...items.filter((one) => one !== slug)],
    loadFurther: () => void loadAhead(),
  };
}

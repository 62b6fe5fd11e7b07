/*
 * Loads the lists of one person page by page and counts them. The paged list keeps slugs only: the
 * posts go into shared records through `expectPosts`, and `usePosts` reads them back from there.
 * On the viewer's own page a newly made list makes it load again.
 */
import { useEffect } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { useCountedList } from '@/core/paging/useCountedList';
import { useIsViewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { postEventProperties } from '@/feed/events/postEventProperties';
import { expectPosts, usePosts } from '@/feed/postRecords';

import { listMade } from '../makeList';
import { readListsPage } from '../types';

/** The lists that a person has made, page by page, and how many there are. */
export function useCuratedList({ userId }: { userId: Id }) {
  const { total, ...list } = useCountedList<string>({
    query: String(userId),
    keyOf: (slug) => slug,
    async load(page_no, signal) {
      const keep = expectPosts();
      const { data } = await getRequestCall(
        pathTo(apiEndpoints.USER_PROFILE, userId, 'posts'),
        { filter_by: 'posted_by_user', page_no, post_type: 'list' },
        'v2/',
        { read: readListsPage, signal },
      );
      // An aborted request gives null even if its data came, so that a late page is neither kept
      // nor added.
      if (!data || signal.aborted) return null;
      return {
        items: keep(data.posts),
        total: data.total_results,
        hasNextPage: data.has_next_page,
      };
    },
  });
  const isOwn = useIsViewer(userId);
  const { renew } = list;
  // Only the viewer's own page listens, since a list made here is the viewer's. What `listen`
  // returns serves as the cleanup.
  useEffect(() => (isOwn ? listMade.listen(() => void renew()) : undefined), [isOwn, renew]);

  // Can be shorter than `list.items`, and the count below makes up for it: a total of 12 with 10
  // slugs loaded and 9 posts left gives 12 - (10 - 9) = 11.
  const curatedList = usePosts(list.items);
  // Those that were deleted since.
  const count = total - (list.items.length - curatedList.length);
  return { ...list, curatedList, count };
}

/** The list as it was before the like. */
export const trackPostLikedEvent = (before: FeedPost): void =>
  void combinedEvents('post_liked', {
    ...postEventProperties(before, 'shared'),
    Post_source: 'Profile screen',
    Status: '',
  });

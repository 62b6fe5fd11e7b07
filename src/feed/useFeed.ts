import { useEffect, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { usePagedList } from '@/core/paging/usePagedList';
import { useAppSelector } from '@/core/store/hooks';
import { EVENT_KEYS } from '@/core/tables/enums';
import { useDebounce } from '@/core/util/debounce';
import { eventBus } from '@/core/util/eventBus';
import { within } from '@/platform/within';

import { fetchFeedPage, type FeedEntry } from './feedPage';
import type { FeedFilters } from './types';
import { startingWith, useNewPosts } from './useNewPosts';
import { reportViewedPosts } from './viewedPosts';

/** Several choices in a row are one change. */
const FILTER_PAUSE_MS = 500;

/** The posts needn't wait longer for the word that others have been seen. */
const LONGEST_REPORT_MS = 2000;

const UNFILTERED: FeedFilters = { sort_by: 'recommended', tagNames: [] };

export const keyOfEntry = (entry: FeedEntry): string =>
  typeof entry === 'string' ? entry : `curated ${entry.id}`;

/**
 * The feed of the active location, page by page. Its filters and place make up the `query`: a change
 * starts the list anew, and pages for the old one are dropped. `latestBuzz` is a post to begin with;
 * `onNewPost` runs before a post that the person has just written comes first.
 */
export function useFeed(latestBuzz?: string, onNewPost?: () => void) {
  const [filters, setFilters] = useState(UNFILTERED);
  const placeChanges = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const changeFilters = useDebounce(setFilters, FILTER_PAUSE_MS);
  /** The ranking of what is shown, for analytics. */
  const algo = useRef('');
  const begunWith = useRef<string>(undefined);

  const { sort_by: sort, post_type: type, tag_category_ids: tags } = filters;
  const list = usePagedList<FeedEntry>({
    query: JSON.stringify([sort, type, tags, placeChanges, latestBuzz]),
    keyOf: keyOfEntry,
    load: async (page, signal) => {
      if (page === 1) {
        algo.current = '';
        await within(LONGEST_REPORT_MS, reportViewedPosts(), undefined);
      }
      const result = await fetchFeedPage(filters, page, signal);
      if (!result || signal.aborted) return null;
      algo.current = result.algo;
      // A refresh goes without it.
      if (page !== 1 || !latestBuzz || latestBuzz === begunWith.current) return result;
      begunWith.current = latestBuzz;
      return { ...result, items: startingWith<FeedEntry>(latestBuzz, result.items) };
    },
  });

  const { change, refresh } = list;
  useNewPosts(({ slug, post_type }) => {
    if (type !== undefined && type !== post_type) return;
    onNewPost?.();
    change((entries) => startingWith<FeedEntry>(slug, entries));
  });
  // A list has changed, which may be among the posts.
  useEffect(() => eventBus.on(EVENT_KEYS.UNSAVE_RESTAURANT, () => void refresh()), [refresh]);

  /** Without posts that were deleted since they came. */
  const items = useAppSelector(
    ({ postReducer }) =>
      list.items.filter((entry) => typeof entry !== 'string' || postReducer[entry]),
    shallowEqual,
  );

  return { list: { ...list, items }, filters, changeFilters, algo };
}

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { LoadPage, Page } from '@/core/paging/page';
import { usePagedList } from '@/core/paging/usePagedList';

import {
  fetchSuggestedRestaurants,
  searchForAnswer,
  searchForComment,
  searchRestaurants,
  searchTags,
  type FoundPage,
  type RestaurantSearch,
} from './api';
import type { MentionSuggestion } from './types';

interface Options extends RestaurantSearch {
  /** Null waits. */
  query: string | null;
  /** Offers restaurants while the query is empty. */
  fetchSuggestedMerchants?: boolean;
}

const keyOf = ({ id }: MentionSuggestion) => id;

/** Restaurants to choose from. A newer query, and none other, calls off the search for an older one. */
export function useRestaurantSearch({ query, fetchSuggestedMerchants, ...options }: Options) {
  return useSearch(query, async (page, signal) => {
    const text = query ?? '';
    const found =
      fetchSuggestedMerchants && !text
        ? await fetchSuggestedRestaurants(page, signal)
        : await searchRestaurants(text, page, options, signal);
    if (found && !signal.aborted) reportPlaces(found, 'Post', text);
    return found;
  });
}

/** Restaurants to name in a comment. Places of the map are asked for only when somebody wants more. */
export function useCommentSearch(query: string | null) {
  return useSearch(query, async (page, signal) => {
    const text = query ?? '';
    const found = await searchForComment(text, page, signal);
    if (!found || signal.aborted) return null;
    if (page === 1) reportSearch(text, found);
    reportPlaces(found, 'Comment', text);
    return found;
  });
}

/** Restaurants to name in an answer on a page of its own, which nothing opens. */
export function useAnswerSearch(query: string | null) {
  return useSearch(query, async (_, signal) => {
    const text = query ?? '';
    const found = await searchForAnswer(text, signal);
    if (found && !signal.aborted) reportSearch(text, found);
    return found;
  });
}

export const useTagSearch = ({ query }: { query: string | null }) =>
  useSearch(query, (_, signal) => searchTags(query ?? '', signal));

function useSearch(query: string | null, load: LoadPage<MentionSuggestion>) {
  const { items, loading, failed, hasNextPage, loadNext } = usePagedList({ query, load, keyOf });
  const isSearching = query !== null && loading === 'first';
  const hasNothing = loading === 'first' || (failed && items.length === 0);
  return {
    data: items,
    isLoading: isSearching || loading === 'next',
    /** Nothing has come for this query yet. */
    isSearching,
    /** Nothing will, until `loadNext` asks again. */
    hasFailed: failed && items.length === 0,
    hasNextPage: hasNextPage && !hasNothing,
    loadNext,
  };
}

const reportSearch = (query: string, { items }: Page<MentionSuggestion>): void =>
  void combinedEvents('recommendation_searched', {
    Search_term: query,
    Result_count: items.length,
  });

function reportPlaces(found: FoundPage, contentType: 'Post' | 'Comment', query: string): void {
  if (!found.isFromPlaces) return;
  void combinedEvents('google_places_requested', {
    Content_type: contentType,
    Search_text: query,
    Reccos_received_count: found.items.length,
  });
}

/*
 * Loads one page of the feed and turns it into entries to list. Posts are handed to the `keep`
 * function of expectPosts and stand in the page only by their slug, while curated cards stay
 * whole.
 */
import { apiEndpoints } from '@/core/net/endpoints';
import { flag, listOf, or, record, text, type Reader } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { knownPoint } from '@/core/session/activePoint';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';

import { readCuratedCard, type CuratedCard } from './curatedCard';
import { expectPosts } from './postRecords';
import type { FeedFilters } from './types';

/** What stands in the feed: a post, by its slug, or a card that the platform put together. */
export type FeedEntry = string | CuratedCard;

/**
 * The card reader gets only what the post reader has turned down with null or undefined.
 */
const readEntry: Reader<FeedPost | CuratedCard | undefined> = (sent) =>
  readFeedPost(sent) ?? readCuratedCard(sent);

const readPage = record({
  feeds: or(listOf(readEntry), []),
  has_next_page: or(flag, false),
  /** Names the ranking, for analytics. */
  feed_algo_type: or(text, ''),
});

export const isPost = (record: FeedPost | CuratedCard): record is FeedPost =>
  typeof record.id === 'number';

export interface FeedPage {
  items: FeedEntry[];
  hasNextPage: boolean;
  algo: string;
}

/** A page of the feed around the active location. */
export async function fetchFeedPage(
  { sort_by, post_type, tag_category_ids }: FeedFilters,
  page: number,
  signal: AbortSignal,
): Promise<FeedPage | null> {
  const keep = expectPosts();
  const { data } = await getRequestCall(
    apiEndpoints.GET_FEEDS,
    {
      sort_by,
      post_type,
      tag_category_ids,
      ...knownPoint(),
      page_no: page,
      curated_content: page === 1,
    },
    'v1/',
    { read: readPage, signal },
  );
  // Comes before `keep`, so the posts of an aborted request aren't handed on.
  if (!data || signal.aborted) return null;

  // Posts whose slug `keep` doesn't return are dropped, cards never. A page can thus hold fewer
  // items than were sent, even none while `hasNextPage` is true.
  const kept = new Set(keep(data.feeds.filter(isPost)));
  return {
    items: data.feeds
      .map((entry) => (isPost(entry) ? entry.slug : entry))
      .filter((entry) => typeof entry !== 'string' || kept.has(entry)),
    hasNextPage: data.has_next_page,
    algo: data.feed_algo_type,
  };
}

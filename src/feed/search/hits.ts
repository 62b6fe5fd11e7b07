/*
 * Asks the backend what the feed holds for a term and reads the answer into typed hits. The types
 * are derived from the readers, so a field changes in one place, and `record_type` tells posts
 * from people wherever a hit is used.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { apiEndpoints } from '@/core/net/endpoints';
import {
  id,
  listOf,
  needed,
  number,
  oneOf,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';

const readPostHit = record({
  record_type: needed(oneOf('Post')),
  post_type: needed(oneOf('question', 'list', 'simple_post')),
  slug: needed(text),
  title: or(text, ''),
  total_recommendations: or(number, 0),
  /** "3 days ago" */
  format_created_at: or(text, ''),
});

const readPersonHit = record({
  record_type: needed(oneOf('User')),
  user_id: needed(id),
  display_name: or(personName, ''),
  username: personName,
  image_url: text,
});

export type PostHit = Read<typeof readPostHit>;
export type PersonHit = Read<typeof readPersonHit>;
/** What a search finds in the feed. */
export type FeedSearchHit = PostHit | PersonHit;

/** Without those that this version can't open. */
export const readHits = listOf<FeedSearchHit>((sent) => readPostHit(sent) ?? readPersonHit(sent));

export type FeedSearchPage = Read<typeof readPage>;
const readPage = record({ feeds: needed(readHits), total_results: number });

/** Null stands for a failure. The backend has one page for each term. */
export async function fetchHits(
  term: string,
  signal: AbortSignal,
): Promise<FeedSearchHit[] | null> {
  const { data } = await getRequestCall(
    apiEndpoints.SEARCH_FEED,
    { search_query: term, page_no: 1 },
    'v1/',
    { read: readPage, signal },
  );
  // An answer that comes after the search was given up counts as none, so it is neither shown nor
  // reported below.
  if (!data || signal.aborted) return null;
  // The count is the backend's own total, which may be missing. Nothing waits for the report.
  void combinedEvents('post_searched', { Search_term: term, Result_count: data.total_results });
  return data.feeds;
}

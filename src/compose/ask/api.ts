import { apiEndpoints } from '@/core/net/endpoints';
import {
  anyRecord,
  id,
  listOf,
  needed,
  number,
  or,
  record,
  text,
  type Read,
} from '@/core/net/records';
import { getRequestCall, requestCall } from '@/core/net/requests';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';
import { expectPosts } from '@/feed/postRecords';

/** A restaurant that was recommended for a question. */
export type SimilarRecco = Read<typeof readSimilarRecco>;
const readSimilarRecco = record({
  id: needed(id),
  restaurant_id: needed(id),
  name: or(text, ''),
  image_url: text,
});

/** What somebody has asked before. */
export type PastQuestion = Read<typeof readPastQuestion>;
const readPastQuestion = record({
  id: needed(id),
  title: or(text, ''),
  updated_at: text,
  slug: needed(text),
  restaurant_details: or(listOf(readSimilarRecco), []),
});

const readQuestionSearchResult = record({
  total_results: or(number, 0),
  feeds: or(listOf(readPastQuestion), []),
});

/** Every question is asked from here, wherever the person is. */
const PLACE = { lat: 19.069983352490773, lon: 72.83380832523108 };

/** Null when nobody could be asked. */
export async function findSimilarQuestions(
  question: string,
  signal: AbortSignal,
): Promise<PastQuestion[] | null> {
  const { data } = await getRequestCall(
    `${apiEndpoints.SEARCH_QUESTION}=${encodeURIComponent(question)}`,
    { ...PLACE, post_type: 'question' },
    'v1/',
    { read: readQuestionSearchResult, signal },
  );
  return data && (data.total_results > 0 ? data.feeds : []);
}

/** The reply may leave out that it is a question. */
const readQuestion = (sent: unknown) => readFeedPost({ ...anyRecord(sent), post_type: 'question' });

/** The new question leads the feed from now on. */
export async function postQuestion(body: string): Promise<FeedPost | null> {
  const keep = expectPosts();
  const { data } = await requestCall(
    apiEndpoints.FEED_QUESTIONS,
    { body, ...PLACE, tag_names: [], is_public: true },
    'v1/',
    { read: readQuestion },
  );
  if (!data) return null;
  keep([data]);
  eventBus.emit(EVENT_KEYS.POST_CREATED, data.slug);
  return data;
}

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

import { fetchOwnPosts } from '../fetchOwnPosts';
import type { DraftControls } from '../useDraft';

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
const POINT = { lat: 19.069983352490773, lon: 72.83380832523108 };

/** Null when nobody could be asked. */
export async function findSimilarQuestions(
  question: string,
  signal: AbortSignal,
): Promise<PastQuestion[] | null> {
  const { data } = await getRequestCall(
    `${apiEndpoints.SEARCH_QUESTION}=${encodeURIComponent(question)}`,
    { ...POINT, post_type: 'question' },
    'v1/',
    { read: readQuestionSearchResult, signal },
  );
  return data && (data.total_results > 0 ? data.feeds : []);
}

export type Asked =
  /** `question` is missing when the reply can't be read: then it has been asked all the same. */
  | { isPosted: true; question?: FeedPost }
  /** What to tell who asks. */
  | { isPosted: false; message: string };

/** The new question leads every feed that is open. */
export async function postQuestion({ piece }: DraftControls, body: string): Promise<Asked> {
  const keep = expectPosts();
  const sent = await piece.send(
    {
      words: piece.current().content,
      look: () => fetchOwnPosts('question'),
      send: () =>
        requestCall(apiEndpoints.FEED_QUESTIONS, {
          body,
          ...POINT,
          tag_names: [],
          is_public: true,
        }),
    },
    'Your question could not be sent. It is still there when you ask again.',
  );
  if (sent.state !== 'arrived') return { isPosted: false, message: sent.message };
  // The reply may leave out what kind of post it is.
  const question = readFeedPost({ ...anyRecord(sent.data), post_type: 'question' });
  if (!question) return { isPosted: true };
  keep([question]);
  eventBus.emit(EVENT_KEYS.POST_CREATED, question.slug);
  return { isPosted: true, question };
}

/*
 * Sends a new or a changed post through the draft's `piece` and turns the outcome into a `Stored`,
 * which holds either success or a message for the writer. Both ways build the same request body,
 * and both take a `keep` function before the request and call it only with a post that could be
 * read. Publishing also announces the post on the event bus and to analytics, which saving
 * doesn't.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { EVENT_NAME_FOR_SCREEN_NAME } from '@/core/analytics/pageNames';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall, requestCallPut } from '@/core/net/requests';
import { knownPoint } from '@/core/session/activePoint';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { EVENT_KEYS } from '@/core/tables/enums';
import { getRestaurantIdsAndRestaurantNames, namedRestaurants } from '@/core/text/mentions';
import { getPostTitle } from '@/core/text/textRuns';
import { eventBus } from '@/core/util/eventBus';
import { expectPosts, expectSaved } from '@/feed/postRecords';

import { fetchOwnPosts } from '../fetchOwnPosts';
import type { DraftControls } from '../useDraft';
import type { MediaItem } from '../useMediaUploader';

export interface MentionedInPost {
  id: Id;
  name: string;
  items: [];
  type: 'Restaurant';
}

/** What somebody has written, ready to be sent. */
export interface Written {
  body: string;
  media_data: MediaItem[];
  list_mentions?: { Restaurant: Record<string, MentionedInPost> };
}

/** `post` is missing when the reply can't be read: then the post is there all the same. */
export type Stored =
  | { isStored: true; post?: FeedPost }
  /** What to tell the writer. */
  | { isStored: false; message: string };

/**
 * Shared by sending, amending and saving, so a post carries the same fixed fields whichever way it
 * goes out. Fields set after `...written` win over any of the same name in it.
 */
const postBody = (written: Written) => ({
  ...written,
  post_type: 'simple_post',
  ...knownPoint(),
  // Its tags travel in the text.
  tag_names: [],
  is_public: true,
});

const putPost = (slug: string, written: Written) =>
  requestCallPut(pathTo(apiEndpoints.FEED_POST, slug), postBody(written));

/** A new post leads every feed that is open. `page` is where it was written. */
export async function publishPost(
  { piece }: DraftControls,
  written: Written,
  page: 'CreatePost' | 'PostFromFeedback',
): Promise<Stored> {
  const keep = expectPosts();
  // In `words` the piece's current content is spread last and wins over `written` on shared keys.
  // The request itself is built from `written` alone.
  const sent = await piece.send(
    {
      words: { ...written, ...piece.current().content },
      look: () => fetchOwnPosts('simple_post'),
      send: () => requestCall(apiEndpoints.FEED_POST, postBody(written)),
      // Puts the text on a post that is there already, by its slug, so no second one is made.
      amend: ({ slug }) => putPost(slug, written),
    },
    'Your post could not be sent. It is still there when you write the next one.',
  );
  if (sent.state !== 'arrived') return { isStored: false, message: sent.message };
  // An unreadable reply falls back on the post that was found. With neither, the result still
  // counts as stored, but no feed and no analytics hear of it.
  const post = readFeedPost(sent.data) ?? sent.found;
  if (!post) return { isStored: true };

  // Comes before the event, which carries only the slug: a listener that looks the post up should
  // find it.
  keep([post]);
  eventBus.emit(EVENT_KEYS.POST_CREATED, post.slug);
  const { ids, names } = getRestaurantIdsAndRestaurantNames(post);
  // Not awaited, so the writer doesn't wait for analytics. A post that names two restaurants gives
  // a count of 2, one that names none gives an empty string instead of 0.
  void combinedEvents('thread_created', {
    Post_title: getPostTitle(post),
    Post_ID: post.id,
    Merchant_count: namedRestaurants(post).length || '',
    Post_location: `${post.lat}, ${post.lon}`,
    Media_count: post.media_data?.length,
    Merchant_names: names,
    Merchant_IDs: ids,
    Source: EVENT_NAME_FOR_SCREEN_NAME[page],
  });
  return { isStored: true, post };
}

/** Changes a post wherever it shows. */
export async function savePost(
  { piece }: DraftControls,
  written: Written,
  slug: string,
): Promise<Stored> {
  const keep = expectSaved();
  const sent = await piece.send(
    { words: { ...written, ...piece.current().content }, send: () => putPost(slug, written) },
    'Your changes to the post could not be saved. They are still there when you edit it again.',
  );
  if (sent.state !== 'arrived') return { isStored: false, message: sent.message };
  const post = readFeedPost(sent.data);
  // Without a readable reply the records stay as they were, and the caller gets success with no
  // post.
  if (post) keep(post);
  return { isStored: true, post };
}

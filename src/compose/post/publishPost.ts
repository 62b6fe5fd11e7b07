import { combinedEvents } from '@/core/analytics/combinedEvents';
import { EVENT_NAME_FOR_SCREEN_NAME } from '@/core/analytics/pageNames';
import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall, requestCallPut } from '@/core/net/requests';
import { sendOnce } from '@/core/net/sendOnce';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import { EVENT_KEYS } from '@/core/tables/enums';
import { getRestaurantIdsAndRestaurantNames, namedRestaurants } from '@/core/text/mentions';
import { getPostTitle } from '@/core/text/textRuns';
import { eventBus } from '@/core/util/eventBus';
import { postMarks } from '@/feed/postMarks';
import { changePost, expectPosts } from '@/feed/postRecords';

import { findLatestPost } from '../findLatestPost';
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

function postBody(written: Written) {
  const [place] = store.getState().addressReducer.activeLocation;
  return {
    ...written,
    post_type: 'simple_post',
    lat: place?.lat,
    lon: place?.lon,
    // Its tags travel in the text.
    tag_names: [],
    is_public: true,
  };
}

/** A new post leads every feed that is open. `page` is where it was written. */
export async function publishPost(
  written: Written,
  page: 'CreatePost' | 'PostFromFeedback',
): Promise<Stored> {
  const keep = expectPosts();
  const { status, data, message } = await sendOnce({
    content: written,
    send: () => requestCall(apiEndpoints.FEED_POST, postBody(written)),
    findLatest: () => findLatestPost('simple_post'),
  });
  if (!status) return { isStored: false, message: message.message };
  const post = readFeedPost(data);
  if (!post) return { isStored: true };

  keep([post]);
  eventBus.emit(EVENT_KEYS.POST_CREATED, post.slug);
  const { ids, names } = getRestaurantIdsAndRestaurantNames(post);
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
export async function savePost(slug: string, written: Written): Promise<Stored> {
  const keepMarks = expectMarks();
  const { status, data, message } = await requestCallPut(
    pathTo(apiEndpoints.FEED_POST, slug),
    postBody(written),
  );
  if (!status) return { isStored: false, message };
  const post = readFeedPost(data);
  if (post) {
    keepMarks(postMarks([post]));
    changePost(slug, post);
  }
  return { isStored: true, post };
}

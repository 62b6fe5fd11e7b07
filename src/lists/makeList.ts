import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall, requestCall } from '@/core/net/requests';
import type { Piece } from '@/core/outbox/outbox';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import { createChannel } from '@/core/util/channel';
import { expectPosts, postOf } from '@/feed/postRecords';
import { wait } from '@/platform/wait';

import { readUserLists, type ListPostBody } from './types';
import { isGone, updateList, whyUnsaved } from './updateList';

/** Until the backend names a new list among the others, and counts it. */
const NAMED_AFTER_MS = 1000;
let named: Promise<void> = Promise.resolve();

/** Resolves once the last list that was made here is named among the others. */
export const listsNamed = (): Promise<void> => named;

/** The person has made a list, and it is named among the others. */
export const listMade = createChannel<void>();

/** The person's lists, as far as their names go. Null when nobody could say. */
export async function fetchOwnLists(): Promise<readonly FeedPost[] | null> {
  await named;
  const { data } = await getRequestCall(apiEndpoints.GET_LIST, { list_type: 'wishlist' }, 'v1/', {
    read: readUserLists,
  });
  // Its pictures are not its maker's.
  return data && data.lists.map(({ media_data: _, ...list }) => list);
}

/** `list` is missing when the reply can't be read: then the list is there all the same. */
export type Made = { isMade: true; list?: FeedPost } | { isMade: false; message: string };

/**
 * Makes a list, and only one. `correct` is for one that had arrived although its reply got lost, and whose
 * maker wants it otherwise by now.
 */
export async function makeList(
  piece: Pick<Piece<unknown, FeedPost>, 'send'>,
  body: ListPostBody,
  unsent: string,
  correct: (arrived: FeedPost) => ListPostBody = () => body,
): Promise<Made> {
  const keep = expectPosts();
  const sent = await piece.send(
    {
      // Its maker may have moved on since.
      words: { text: body.body, more: JSON.stringify({ ...body, lat: undefined, lon: undefined }) },
      look: fetchOwnLists,
      async send() {
        const reply = await requestCall(apiEndpoints.FEED_POST, body);
        named = wait(NAMED_AFTER_MS);
        return reply;
      },
      async amend({ slug }) {
        const data = await updateList(slug, correct);
        return data
          ? { status: true, message: '', data, statusCode: 200 }
          : { status: false, message: whyUnsaved(slug), data: undefined, isRefused: isGone(slug) };
      },
    },
    unsent,
  );
  if (sent.state !== 'arrived') return { isMade: false, message: sent.message };
  void named.then(() => listMade.send());
  const { found } = sent;
  const list = found ? (postOf(found.slug) ?? found) : readFeedPost(sent.data);
  if (list) keep([list]);
  return { isMade: true, list };
}

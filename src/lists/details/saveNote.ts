/*
 * Saves the text of a note about one restaurant of a list through an outbox piece. A restaurant
 * that already has a note gets a patch by that note's id; one without gets a creating request,
 * which also hands the outbox a `look` for what the server has by now and an `amend` for a note
 * found there. The writes and the closing refetch pass through `changeListInTurn` under the list's
 * slug.
 */
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall, requestCallPatch } from '@/core/net/requests';
import type { Delivery, Way } from '@/core/outbox/deliver';
import type { Piece } from '@/core/outbox/outbox';
import type { Found } from '@/core/outbox/words';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { mentionsOf, type MentionedRestaurant } from '@/core/text/mentions';
import { fetchPost } from '@/feed/fetchPost';
import { postOf } from '@/feed/postRecords';

import { changeListInTurn } from '../save/saves';

/** What the list says about a restaurant by now. Null when nobody could tell. */
async function fetchNotes(slug: string, restaurantId: number): Promise<readonly Found[] | null> {
  if ((await fetchPost(slug)) !== 'there') return null;
  // Read only after the fetch, from the post records. A list that doesn't mention this restaurant,
  // or has no note on it, gives [], which must stay distinct from null.
  const note = mentionsOf(postOf(slug)!).Restaurant?.[restaurantId]?.restaurant_notes;
  return note ? [note] : [];
}

/**
 * Writes what the owner of a list says about one of its restaurants, in turn with other changes of the list,
 * whose record follows.
 */
export async function saveNote(
  piece: Piece<string>,
  { slug, id: feed_post_id }: FeedPost,
  { id: restaurant_id, name, restaurant_notes: note }: MentionedRestaurant,
): Promise<Delivery<Found>> {
  const body = piece.current().content;
  const status = 'approved';
  const form = { user_id: viewer()?.id, restaurant_id, body, feed_post_id, status };
  const change = (id: Id) =>
    changeListInTurn(slug, () =>
      requestCallPatch(pathTo(apiEndpoints.RESTAURANT_NOTES, id), { body, status }),
    );
  const way: Way<Found> = note
    ? { words: { text: body }, send: () => change(note.id) }
    : {
        words: { text: body },
        isOnlyOne: true,
        send: () => changeListInTurn(slug, () => requestCall(apiEndpoints.RESTAURANT_NOTES, form)),
        look: () => fetchNotes(slug, restaurant_id),
        amend: ({ id }) => change(id),
      };
  const sent = await piece.send(
    way,
    `Your note about ${name} could not be saved. It is still there when you write it again.`,
  );
  // Not awaited, so the caller has its answer before the refetch ends.
  void changeListInTurn(slug, () => fetchPost(slug));
  return sent;
}

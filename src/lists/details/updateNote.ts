import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall, requestCallPatch } from '@/core/net/requests';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import type { MentionedRestaurant } from '@/core/text/mentions';
import { fetchPost } from '@/feed/fetchPost';

import { changeListInTurn } from '../save/saves';

/**
 * Writes what the owner of a list says about one of its restaurants, in turn with other changes of lists.
 * The list's record follows. Resolves to what went wrong, if anything did.
 */
export async function updateNote(
  { slug, id: feed_post_id }: FeedPost,
  { id: restaurant_id, restaurant_notes: note }: MentionedRestaurant,
  body: string,
): Promise<{ refusal: string } | undefined> {
  const user_id = viewer()?.id;
  const status = 'approved';
  const refusal = await changeListInTurn(slug, async () => {
    if (note) {
      const path = pathTo(apiEndpoints.RESTAURANT_NOTES, note.id);
      const changed = await requestCallPatch(path, { body, status });
      return changed.status ? undefined : changed.message;
    }
    const form = { user_id, restaurant_id, body, feed_post_id, status };
    const created = await requestCall(apiEndpoints.RESTAURANT_NOTES, form);
    return created.status ? undefined : created.message.message;
  });
  void changeListInTurn(slug, () => fetchPost(slug));
  return refusal === undefined ? undefined : { refusal };
}

import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCallPut } from '@/core/net/requests';
import { sessionNumber } from '@/core/session/sessionEnd';
import { readFeedPost, type FeedPost, type ListDraft } from '@/core/store/socialTypes';
import { EVENT_KEYS } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { mentionsOf, type MentionedRestaurant } from '@/core/text/mentions';
import { eventBus } from '@/core/util/eventBus';
import { fetchPost } from '@/feed/fetchPost';
import { postMarks } from '@/feed/postMarks';
import { changePost, losePost, postOf } from '@/feed/postRecords';

import { draftOfList } from './draftRules';
import { inTurn } from './save/inTurn';
import type { ListPostBody } from './types';

/** Lists that the backend no longer had when they were to be saved. */
const gone = new Set<string>();

/**
 * Saves a change of a list, and shows it wherever the list shows. Changes leave one after another, and
 * each begins with the list as the backend has it by then: what a body lacks, the list loses.
 *
 *     await updateList(slug, (saved) => bodyOfDraft(withoutRestaurant(saved, '71002')));
 *
 * Resolves to the saved list; to null when it was refused.
 */
export function updateList(
  slug: string,
  bodyFor: (saved: ListDraft) => ListPostBody,
): Promise<FeedPost | null> {
  const session = sessionNumber();
  return inTurn(async () => {
    // Its owner may have changed it on another device.
    const state = session === sessionNumber() && (await fetchPost(slug));
    gone.delete(slug);
    if (state === 'gone') {
      gone.add(slug);
      losePost(slug);
    }
    const list = postOf(slug);
    if (!list || session !== sessionNumber()) return null;
    const saved = await putList(slug, bodyFor(draftOfList(list)));
    if (saved) tellOfMoves(list, saved);
    return saved;
  });
}

/** A list as the backend has it by now, or as it was read before when there is no answer. */
export const readAgain = async (list: FeedPost): Promise<FeedPost> =>
  (await fetchPost(list.slug)) === 'there' ? (postOf(list.slug) ?? list) : list;

/** Sends a whole list that was read just now. Resolves as `updateList` does. */
export async function putList(slug: string, body: object): Promise<FeedPost | null> {
  const keepMarks = expectMarks();
  const { status, data: saved } = await requestCallPut(
    pathTo(apiEndpoints.FEED_POST, slug),
    body,
    'v1/',
    { read: readFeedPost },
  );
  if (!status) return null;
  keepMarks(postMarks([saved]));
  changePost(slug, saved);
  return saved;
}

/** What to say of a list that could not be saved: it may have been deleted elsewhere. */
export const whyUnsaved = (slug: string | undefined): string =>
  slug !== undefined && gone.has(slug) ? 'This list is gone.' : strings.lblSomethingWent;

type Restaurants = Record<string, MentionedRestaurant>;
const restaurantsOf = (list: FeedPost): Restaurants => mentionsOf(list).Restaurant ?? {};

/** Restaurants that have left the list or joined it. */
function tellOfMoves(before: FeedPost, after: FeedPost): void {
  const onlyIn = (all: Restaurants, others: Restaurants, is_saved: boolean) =>
    Object.entries(all).flatMap(([key, { merchant_id: id }]) =>
      key in others || id === undefined ? [] : { id, is_saved },
    );
  const [old, now] = [restaurantsOf(before), restaurantsOf(after)];
  const data = [...onlyIn(old, now, false), ...onlyIn(now, old, true)];
  if (data.length > 0) eventBus.emit(EVENT_KEYS.UNSAVE_RESTAURANT, { data });
}

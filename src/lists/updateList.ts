import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCallPut } from '@/core/net/requests';
import { sessionNumber } from '@/core/session/sessionEnd';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import { EVENT_KEYS } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { mentionsOf, type MentionedRestaurant } from '@/core/text/mentions';
import { eventBus } from '@/core/util/eventBus';
import { fetchPost } from '@/feed/fetchPost';
import { expectSaved, losePost, postOf } from '@/feed/postRecords';

import { changeListInTurn } from './save/saves';
import type { ListPostBody } from './types';

/** Lists that the backend no longer had when they were to be saved. */
const gone = new Set<string>();

/**
 * Saves a change of a list, and shows it wherever the list shows. Changes leave one after another, and
 * each begins with the list as the backend has it by then: what a body lacks, the list loses. While nobody
 * can say what it holds, nothing is written over it.
 *
 *     await updateList(slug, (saved) => bodyOfDraft(withoutRestaurant(draftOfList(saved), '71002')));
 *
 * Resolves to the list as it is then, also where `bodyFor` finds nothing to change; to null when it could
 * not be read or saved.
 */
export function updateList(
  slug: string,
  bodyFor: (saved: FeedPost) => ListPostBody | undefined,
): Promise<FeedPost | null> {
  const session = sessionNumber();
  return changeListInTurn(slug, async () => {
    if (session !== sessionNumber()) return null;
    const state = await fetchPost(slug);
    gone.delete(slug);
    if (state === 'gone') {
      gone.add(slug);
      losePost(slug);
    }
    const list = state === 'there' && postOf(slug);
    if (!list || session !== sessionNumber()) return null;
    const body = bodyFor(list);
    if (!body) return list;

    const keep = expectSaved();
    const { status, data: saved } = await requestCallPut(
      pathTo(apiEndpoints.FEED_POST, slug),
      body,
      'v1/',
      { read: readFeedPost },
    );
    if (!status) return null;
    keep(saved);
    tellOfMoves(list, saved);
    return saved;
  });
}

/** Whether the backend no longer had a list when it was to be saved. */
export const isGone = (slug: string): boolean => gone.has(slug);

/** What to say of a list that could not be saved: it may have been deleted elsewhere. */
export const whyUnsaved = (slug: string): string =>
  isGone(slug) ? 'This list is gone.' : strings.lblSomethingWent;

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

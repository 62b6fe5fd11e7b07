/*
 * Sends what the settings page holds, either as a new list or as a change to a saved one. Both
 * ways build the body with `withSettings` and report to analytics once a list has come back.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { Piece } from '@/core/outbox/outbox';
import { knownPoint } from '@/core/session/activePoint';
import type { FeedPost, ListDraft } from '@/core/store/socialTypes';
import { EVENT_KEYS } from '@/core/tables/enums';
import { namedRestaurants } from '@/core/text/mentions';
import { eventBus } from '@/core/util/eventBus';

import { bodyOfDraft, draftOfList, withSettingsOf } from '../draftRules';
import { makeList, type Made } from '../makeList';
import type { ListPostBody } from '../types';
import { updateList } from '../updateList';
import { listEventUtility } from './listEvents';

/**
 * The point is spread last, so it wins over a field of the same name from the draft.
 */
const withSettings = (draft: ListDraft): ListPostBody => ({
  ...bodyOfDraft(draft),
  description: draft.description,
  ...knownPoint(),
});

/** Makes the list. It then leads every feed that is open. */
export async function createList(piece: Piece<null, FeedPost>, draft: ListDraft): Promise<Made> {
  // Built once, so the event and the request tell the same settings and the same point.
  const body = withSettings(draft);
  listEventUtility('list_settings_added', draft, body);
  const made = await makeList(
    piece,
    body,
    'Your list could not be saved. It is still there when you make the next one.',
  );
  // A list can count as made without its record at hand. Then there is no slug to announce and
  // nothing to report.
  if (made.isMade && made.list) {
    eventBus.emit(EVENT_KEYS.POST_CREATED, made.list.slug);
    reportSaved(made.list);
  }
  return made;
}

/** Changes what a saved list says of itself. All that its owner left alone stays as it is by now. */
export async function saveSettings(slug: string, draft: ListDraft): Promise<boolean> {
  // The callback gets the list as it is at the time of saving and lays the draft's changed
  // settings over it. Null means that it wasn't saved.
  const list = await updateList(slug, (saved) =>
    withSettings(withSettingsOf(draftOfList(saved), draft)),
  );
  if (list) reportSaved(list);
  return list !== null;
}

const reportSaved = (list: FeedPost): void =>
  void combinedEvents('list_created', {
    Post_title: list.body,
    List_description: list.description,
    Post_ID: list.id,
    Visibility: list.is_public ? 'Public' : 'Private',
    Post_tags: list.tag_names.join(', '),
    Merchant_count: namedRestaurants(list).length,
    Post_location: `${list.lat ?? ''}, ${list.lon ?? ''}`,
  });

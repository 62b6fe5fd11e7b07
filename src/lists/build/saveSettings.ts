import { combinedEvents } from '@/core/analytics/combinedEvents';
import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { readFeedPost, type FeedPost, type ListDraft } from '@/core/store/socialTypes';
import { EVENT_KEYS } from '@/core/tables/enums';
import { namedRestaurants } from '@/core/text/mentions';
import { eventBus } from '@/core/util/eventBus';
import { expectPosts } from '@/feed/postRecords';

import { bodyOfDraft, draftOfList, withSettingsOf } from '../draftRules';
import { here } from '../here';
import type { ListPostBody } from '../types';
import { updateList } from '../updateList';
import { listEventUtility } from './listEvents';

/** `list` is missing when the reply can't be read: then the list is there all the same. */
type Created = { isCreated: false } | { isCreated: true; list?: FeedPost };

const withSettings = (draft: ListDraft): ListPostBody => ({
  ...bodyOfDraft(draft),
  description: draft.description,
  ...here(),
});

/** Makes the list. It then leads every feed that is open. */
export async function createList(draft: ListDraft): Promise<Created> {
  const body = withSettings(draft);
  listEventUtility('list_settings_added', draft, body);
  const keep = expectPosts();
  const { status, data } = await requestCall(apiEndpoints.FEED_POST, body);
  if (!status) return { isCreated: false };
  const list = readFeedPost(data);
  if (!list) return { isCreated: true };
  keep([list]);
  eventBus.emit(EVENT_KEYS.POST_CREATED, list.slug);
  reportSaved(list);
  return { isCreated: true, list };
}

/** Changes what a saved list says of itself. All that its owner left alone stays as it is by now. */
export async function saveSettings(slug: string, draft: ListDraft): Promise<boolean> {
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

/*
 * Asks the backend to unpin a curated card and, once it agrees, reports that to analytics without
 * waiting for the report.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { viewer } from '@/core/session/viewer';

import type { CuratedCard } from '../curatedCard';

/** Reports want them, though no single post is meant. */
const NO_POST = {
  Status: '',
  Profile_ID: '',
  Post_time: '',
  Post_tags: '',
  Merchant_names: '',
  Merchant_IDs: '',
  Media_count: '',
  Like_count: '',
  Comment_count: '',
  Creator_ID: '',
  Creator_username: '',
};

/** Closes a card for good. Answers whether the backend agreed. */
export async function unPinCuratedList(card: CuratedCard): Promise<boolean> {
  const path = pathTo(apiEndpoints.FEED_POST, card.slug, 'unpin');
  // Encoded because it becomes part of a query. A card without a version sends an empty one.
  const version = encodeURIComponent(card.version ?? '');
  const { status } = await requestCall(`${path}?version=${version}`);
  // A refusal ends here, so no event tells of a card that is still pinned.
  if (!status) return false;

  const user = viewer();
  // NO_POST is spread first, so a key that is set again below wins over its empty text.
  void combinedEvents('post_unpinned', {
    ...NO_POST,
    Username: user?.profile?.username,
    Display_name: user?.profile?.display_name,
    User_ID: user?.id,
    Post_type: card.post_type,
    Post_title: card.title,
    Post_source: card.id === 'curated_lists' ? 'Curated lists card' : 'Curated restaurants card',
    Post_ID: card.id,
    Post_card_position: card.index,
  });
  return true;
}

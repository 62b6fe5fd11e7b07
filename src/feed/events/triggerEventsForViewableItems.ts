import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { FeedPost } from '@/core/store/socialTypes';

import { postEventProperties } from './postEventProperties';

interface ViewedRow {
  item: FeedPost | { id: string; title?: string; post_type?: string };
  index: number;
}

/**
 * Reports how far somebody has scrolled, by the row before the last one in view. `algo` names the
 * ranking that the backend used.
 */
export function triggerEventsForViewableItems(
  rows: readonly ViewedRow[],
  algo: string,
  tagNames: readonly string[],
): void {
  const row = rows.at(-2);
  const isPost = row && typeof row.item.id === 'number';
  void combinedEvents('social_feed_scrolled', {
    Social_card_position: row?.index,
    Algo: algo,
    Quick_filter_name: tagNames.join(','),
  });
  void combinedEvents('post_card_viewed', {
    ...(isPost
      ? postEventProperties(row.item as FeedPost, 'scrolledPast')
      : { Post_type: row?.item.post_type, Post_ID: row?.item.id, Post_title: row?.item.title }),
    Post_feed_type: 'social feed',
    Post_card_position: row?.index,
    Algo: algo,
  });
}

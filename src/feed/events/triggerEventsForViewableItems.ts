import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { FeedPost } from '@/core/store/socialTypes';
import type { ShownRow } from '@/platform/longList/types';

import type { CuratedCard } from '../curatedCard';
import { isPost } from '../feedPage';
import { postEventProperties } from './postEventProperties';

/**
 * Reports how far somebody has scrolled, by the row before the last one in view. `algo` names the
 * ranking that the backend used.
 */
export function triggerEventsForViewableItems(
  rows: readonly ShownRow<FeedPost | CuratedCard>[],
  algo: string,
  tagNames: readonly string[],
): void {
  const row = rows.at(-2);
  const item = row?.item;
  void combinedEvents('social_feed_scrolled', {
    Social_card_position: row?.index,
    Algo: algo,
    Quick_filter_name: tagNames.join(','),
  });
  void combinedEvents('post_card_viewed', {
    ...(item && isPost(item)
      ? postEventProperties(item, 'scrolledPast')
      : { Post_type: item?.post_type, Post_ID: item?.id, Post_title: item?.title }),
    Post_feed_type: 'social feed',
    Post_card_position: row?.index,
    Algo: algo,
  });
}

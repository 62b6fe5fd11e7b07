import { combinedEvents } from '@/core/analytics/combinedEvents';
import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import type { FeedPost } from '@/core/store/socialTypes';

import { postEventProperties } from '../events/postEventProperties';

/** Tells the backend, which then shows the person other posts. */
export const markedPostViewed = ({ id }: FeedPost): void =>
  void requestCall(apiEndpoints.BULK_VIEW_POST_UPDATE, { post_ids: [id] });

/** Reports count from 0 what was seen and from 1 what was pressed. */
export const reportCardViewed = (post: FeedPost, position: number): void =>
  void combinedEvents('post_card_viewed', {
    ...postEventProperties(post, 'stripCardViewed'),
    Post_feed_type: 'Media category',
    Post_card_position: position,
  });

export const reportCardPressed = (post: FeedPost, position: number): void =>
  void combinedEvents('post_card_clicked', {
    ...postEventProperties(post, 'stripCardPressed'),
    Post_feed_type: 'Media category',
    Post_card_position: position + 1,
  });

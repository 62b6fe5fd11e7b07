import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';

import { postSourceOf } from '../postActions';
import { merchantCount, postEventProperties } from '../postEventProperties';
import type { PostCardProps } from '../types';

/** Opens the page of a question or list. */
export function openFromCard(
  navigation: AppNavigation,
  { post, index, host }: Omit<PostCardProps, 'actions'>,
): void {
  const { id, slug, body, post_type: type, user_data: author } = post;
  navigation.navigate('HorizontalFeed', {
    type,
    slug,
    filters: host.filters,
    isFromProfile: host.isFromProfile,
    ...(type === 'question' && { feedId: id }),
  });

  const properties = postEventProperties(post, 'cardOpened');
  const opened = {
    ...properties,
    Post_feed_type: host.screenName,
    Post_card_position: index,
    Merchant_count: merchantCount(properties.Merchant_IDs),
    Post_source: postSourceOf(host),
  };
  void combinedEvents('post_card_clicked', opened);
  void combinedEvents('post_detail_viewed', opened);
  void combinedEvents('restaurant_list_viewed', {
    Post_ID: id,
    Post_title: body,
    Post_type: type,
    Profile_ID: author?.id,
  });
}

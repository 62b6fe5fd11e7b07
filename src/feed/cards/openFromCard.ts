/*
 * Moves from a card to the page of its post and reports that to analytics. Both ways of opening
 * navigate first and then build one set of properties, which goes out under two event names. The
 * occasion they name decides which fields of the post those properties come from. No event is
 * awaited, so the caller goes on at once.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';

import {
  merchantCount,
  postEventProperties,
  type PostOccasion,
} from '../events/postEventProperties';
import { postSourceOf } from '../postActions';
import type { PostCardProps } from '../types';

type Card = Omit<PostCardProps, 'actions'>;

function reportOpened({ post, index, host }: Card, occasion: PostOccasion): void {
  const properties = postEventProperties(post, occasion);
  // The count is taken from the joined IDs: "12, 30" gives 2.
  const opened = {
    ...properties,
    Post_feed_type: host.screenName,
    Post_card_position: index,
    Merchant_count: merchantCount(properties.Merchant_IDs),
    Post_source: postSourceOf(host),
  };
  void combinedEvents('post_card_clicked', opened);
  void combinedEvents('post_detail_viewed', opened);
}

/** Opens the page of a question or list. */
export function openFromCard(navigation: AppNavigation, card: Card): void {
  const { post, host } = card;
  const { id, slug, body, post_type: type, user_data: author } = post;
  // For a list the spread of false adds no key, so feedId goes along for a question only.
  navigation.navigate('HorizontalFeed', {
    type,
    slug,
    filters: host.filters,
    isFromProfile: host.isFromProfile,
    profileId: host.profileId,
    ...(type === 'question' && { feedId: id }),
  });
  reportOpened(card, 'cardOpened');
  void combinedEvents('restaurant_list_viewed', {
    Post_ID: id,
    Post_title: body,
    Post_type: type,
    Profile_ID: author?.id,
  });
}

/** Opens the page of a simple post at its text, or at one of its photos and videos. */
export function openSimplePost(navigation: AppNavigation, card: Card, media?: number): void {
  const { post, host } = card;
  // Compared with undefined because 0 is a valid position: it opens the first photo or video, not
  // the text.
  navigation.navigate('HorizontalFeed', {
    type: 'simple_post',
    slug: post.slug,
    filters: host.filters,
    isFromProfile: host.isFromProfile,
    profileId: host.profileId,
    postSection: media === undefined ? 'content' : 'media',
    index: media ?? 0,
  });
  reportOpened(card, 'simplePostOpened');
}

/*
 * Takes a reader from a comment to another page: to whoever wrote it, or to a restaurant that its
 * text names. Opening an author depends on who is signed in and on the page still being in front.
 * Opening a restaurant goes along with an analytics event, whose source follows from the post's
 * type and from whether a reply was pressed.
 */
import { mayTakePart } from '@/auth/socialGate';
import { onMerchantCardClickEvent } from '@/core/analytics/postEvents';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { isViewer, viewer } from '@/core/session/viewer';
import type { Author, PostType } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { pressedRestaurant, type PressedName } from '@/core/text/mentions';
import { onMerchantOrTagPressFromFeed } from '@/core/util/mentionPress';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';

import type { Comment } from '../types';

/**
 * Opens who wrote a comment or its post, once however often the name is pressed. Guests stay where
 * they are.
 */
export function openCommentAuthor(navigation: AppNavigation, { id }: Author): void {
  // The first press moves this page out of focus, so that a second one ends here.
  if (!viewer() || !navigation.isFocused()) return;
  if (isViewer(id)) navigation.navigate('OwnProfile');
  else if (mayTakePart(navigation)) openProfile(navigation, id);
}

const SOURCES = {
  simple_post: 'Post comments',
  question: 'Question comments',
  list: 'List comments',
} as const;

interface Pressed {
  name: PressedName;
  comment: Comment;
  /** Of a reply. */
  parent?: Comment;
  /** Of the comment in its list, from 0. */
  index: number;
  type: PostType;
  postId?: Id;
}

/** A restaurant that a comment or reply names was pressed. */
export function openNamedRestaurant(
  navigation: AppNavigation,
  { name, comment, parent, index, type, postId }: Pressed,
): void {
  // The feed's own handler gets the press and the function that navigates. Without the return, the
  // general path below would handle the same press again.
  if (type === 'simple_post' && !parent) {
    onMerchantCardClickEvent({
      source: SOURCES[type],
      id: postId,
      commentId: comment.id,
      commentPosition: index,
    });
    onMerchantOrTagPressFromFeed(navigation, comment, name, navigateToRestaurantDetails);
    return;
  }
  const restaurant = pressedRestaurant(comment, name);
  // A name without a restaurant opens nothing and reports nothing.
  if (!restaurant) return;
  // The order of the spreads counts: `merchant_info` wins over fields of the same name, while
  // `restaurantId` still takes the restaurant's own id.
  navigateToRestaurantDetails(
    navigation,
    { ...restaurant, ...restaurant.merchant_info, restaurantId: restaurant.id },
    { id: comment.id, type: 'Feed::Comment' },
  );
  onMerchantCardClickEvent(
    parent
      ? { source: SOURCES.list, id: parent.id, commentId: comment.id }
      : { source: SOURCES[type], id: postId, commentId: comment.id, commentPosition: index },
  );
}

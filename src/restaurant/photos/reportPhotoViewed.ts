/*
 * Sends one analytics event for the photo at a position, filling in post details where it came out
 * of a post.
 */
import type { Id } from '@/core/store/types';

import { triggerRestaurantEvent } from '../restaurantEvents';
import type { RestaurantPhoto } from './createCustomImageArray';

/** `position` counts all photos of the restaurant from 0. */
export function reportPhotoViewed(
  photos: readonly RestaurantPhoto[],
  position: number,
  restaurantId: Id,
): void {
  const photo = photos[position];
  // A position outside the array ends here without an event.
  if (!photo) return;
  const { user, post } = photo;
  // Photos without a post send empty strings for the post fields. The ?? keeps a real 0, so a post
  // without likes reports 0.
  triggerRestaurantEvent('restaurant_photo_viewed', {
    Restaurant_ID: restaurantId,
    Restaurant_photo_position: position,
    Restaurant_photo_type: post ? 'Post' : 'Uploaded',
    Post_ID: post?.id ?? '',
    Post_title: post?.title ?? '',
    Creator_ID: post?.user_data?.id ?? '',
    Creator_username: post?.user_data?.username ?? '',
    Total_likes: post?.total_likes ?? '',
    Total_comments: post?.total_comments ?? '',
    Media_count: post ? photos.filter((one) => one.post).length : '',
    Uploader_ID: user?.id,
    Uploader_username: user?.username,
  });
}

import type { TrackedRestaurant } from '@/core/store/socialTypes';
import { RATING_ID } from '@/ui/rating/ratings';

import type { RestaurantSocialDetails } from '../types';

/**
 * A restaurant of which the person has just told that they were there, before the backend says so. Its
 * word, once it has come, counts alone.
 */
export function withVisit(
  details: RestaurantSocialDetails,
  { rating = RATING_ID.noRating, comment, media_data = [] }: TrackedRestaurant,
): RestaurantSocialDetails {
  if (details.list_type === 'been_to') return details;
  const counts = details.been_to_count;
  const media = media_data.map((file) => ({ ...file, media_type: file.media_type ?? 'image' }));
  return {
    ...details,
    list_type: 'been_to',
    been_to_count: { ...counts, [rating]: (counts[rating] ?? 0) + 1 },
    track_restaurant: { restaurant: { rating, comment }, media },
  };
}

import type { Author, FeedPost, PostMediaItem } from '@/core/store/socialTypes';
import { formatDate } from '@/core/util/dates';

import type { RestaurantSocialDetails } from '../types';

/** A photo or video of a restaurant: added to its page, or out of a post about it. */
export interface RestaurantPhoto {
  media: PostMediaItem;
  user: Author | undefined;
  createDate: string;
  /** Missing where it was added to the page. */
  post?: FeedPost;
}

/** All of them in one row: first what people added, then post by post. */
export function createCustomImageArray({
  restaurant_medias: medias,
}: Pick<RestaurantSocialDetails, 'restaurant_medias'>): RestaurantPhoto[] {
  const { user_restaurant_media_detail: added = [], post_restaurant_photos_detail: posts = [] } =
    medias ?? {};
  return [
    ...added.map(({ user, created_at, ...media }) => ({
      media,
      user,
      createDate: formatDate({ date: created_at, outputFormat: 'DD MMMM' }),
    })),
    ...posts.flatMap((post) =>
      (post.media_data ?? []).map((media) => ({
        media,
        user: post.user_data,
        createDate: post.created_date,
        post,
      })),
    ),
  ];
}

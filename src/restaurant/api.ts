import { expectMarks } from '@/core/marks/marks';
import { statusMarks } from '@/core/marks/statusMarks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { asSent } from '@/core/net/records';
import { getRequestCall, requestCall, type ApiVersion } from '@/core/net/requests';
import { whyMissing, type ReadResult } from '@/core/net/results';
import type { Page } from '@/core/paging/page';
import { viewer } from '@/core/session/viewer';
import type { FeedPost, UploadedMedia } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { postMarks } from '@/feed/postMarks';
import { expectPosts } from '@/feed/postRecords';
import { readUserLists } from '@/lists/types';

import {
  readFriendRatings,
  readRestaurantDetails,
  type Contribution,
  type FriendRating,
  type RestaurantSocialDetails,
} from './types';

/** All that the page of a restaurant shows; "gone" once there is none, null when no answer came. */
export async function fetchRestaurant(
  restaurantId: Id,
  signal?: AbortSignal,
): Promise<RestaurantSocialDetails | 'gone' | null> {
  const path = pathTo(apiEndpoints.FEED_RESTAURANT_DETAILS, restaurantId);
  const { data, message } = await fetchDetails(path, {}, signal);
  return data ?? whyMissing(message);
}

/** What the card of a restaurant on the map of friends shows; null when it can't be had. */
export const fetchRestaurantPreview = async (
  restaurantId: Id,
  signal?: AbortSignal,
): Promise<RestaurantSocialDetails | null> =>
  (
    await fetchDetails(
      apiEndpoints.EXPLORE_FRIENDS_RESTAURANT_DETAILS,
      { id: restaurantId },
      signal,
    )
  ).data;

async function fetchDetails(
  path: Parameters<typeof getRequestCall>[0],
  params: { id?: Id },
  signal: AbortSignal | undefined,
): Promise<ReadResult<RestaurantSocialDetails>> {
  const keepMarks = expectMarks();
  const keepPosts = expectPosts();
  const reply = await getRequestCall(path, params, 'v1/', { read: readRestaurantDetails, signal });
  const { data } = reply;
  if (data) {
    const { id: restaurant_id, merchant_id, list_type, is_saved, featured_data } = data;
    const marks = statusMarks(list_type);
    const restaurant = {
      restaurant_id,
      merchant_id,
      ...marks,
      is_saved: marks.is_saved ?? is_saved,
    };
    keepMarks({ restaurants: [restaurant] });
    keepPosts(featured_data);
  }
  return reply;
}

/** Friends who have been to a restaurant or saved it, with their own scores. */
export async function fetchFriendRatings(
  restaurantId: Id,
  status: 'been_to' | 'wishlist',
  page: number,
  signal: AbortSignal,
): Promise<Page<FriendRating> | null> {
  const { data } = await getRequestCall(
    apiEndpoints.EXPLORE_FRIENDS_RATINGS,
    { restaurant_id: restaurantId, page_no: page, status },
    'v1/',
    { read: readFriendRatings, signal },
  );
  return data && { items: data.results, hasNextPage: data.has_next_page };
}

/** The person's own lists that hold a restaurant where they have been; null when they can't be had. */
export async function fetchListsWith(
  restaurantId: Id,
  signal: AbortSignal,
): Promise<FeedPost[] | null> {
  const keep = expectMarks();
  const { data } = await getRequestCall(
    apiEndpoints.GET_LIST,
    { list_type: 'been_to', restaurant_id: restaurantId },
    'v1/',
    { read: readUserLists, signal },
  );
  if (data) keep(postMarks(data.lists));
  return data && data.lists;
}

/** Adds cuisines or a cost to the page of a restaurant. */
export const addToRestaurant = (restaurantId: Id, detail: Contribution) =>
  contribute(restaurantId, detail, 'v1/');

/** Adds a photo or video that is stored already. */
export const addMediaToRestaurant = (
  restaurantId: Id,
  { media_type, media_url }: UploadedMedia,
) => {
  const media = { type: media_type === 'image' ? 'photos' : 'video', url: media_url };
  return contribute(restaurantId, { approved: false, media }, 'v2/');
};

/** An empty reply is none. */
function contribute(restaurant_id: Id, contribution: object, version: ApiVersion) {
  const user_restaurants = {
    user_id: viewer()?.id,
    restaurant_id,
    ...contribution,
  };
  return requestCall(apiEndpoints.ADD_CUISINE, { user_restaurants }, version, { read: asSent });
}

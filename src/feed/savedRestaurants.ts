/*
 * Carries a change of a restaurant's saved state into the record of the post it was made from.
 * Questions hold restaurants in `merchants`, other posts in `mentions_data`.
 */
import { store } from '@/core/store/store';
import type { SaveRestaurantEvent } from '@/core/util/eventBus';

import { changePost } from './postRecords';

/** Somebody saved a restaurant from a post, or took it off their lists: the post shows it. */
export function markSaved({ postId, merchantId, is_saved: isSaved, type }: SaveRestaurantEvent) {
  // Records are keyed by slug but the event has an id, hence the scan. Comparing as strings lets 7
  // match '7'.
  const post = Object.values(store.getState().postReducer).find(
    ({ id }) => String(id) === String(postId),
  );
  if (!post) return;
  const saved = { is_saved: isSaved ? (1 as const) : (0 as const) };

  if (type === 'question') {
    const merchants = post.merchants?.map((one) =>
      String(one.id) === String(merchantId) ? { ...one, ...saved } : one,
    );
    return changePost(post.slug, { merchants });
  }
  const restaurants = post.mentions_data?.Restaurant ?? {};
  // `Object.hasOwn` keeps inherited names such as `constructor` from passing as restaurants.
  const named = Object.hasOwn(restaurants, merchantId) && restaurants[merchantId];
  if (!named) return;
  changePost(post.slug, {
    mentions_data: {
      ...post.mentions_data,
      Restaurant: { ...restaurants, [merchantId]: { ...named, ...saved } },
    },
  });
}

/*
 * Turns restaurant ids and recommendations into the records that are sent out. toRecommended
 * builds on toMentioned, and both give null when no restaurant has the id, so callers have to drop
 * those entries. Without a person, the saved and upvoted flags are 0.
 */
import type { RecommendedRestaurant } from '@/core/store/socialTypes';
import type { MentionedRestaurant } from '@/core/text/mentions';

import { coverPicture } from '../data/pictures';
import { findRestaurant } from '../data/restaurants';
import type { Person, Post, Recommendation } from '../records';
import type { Sent } from '../sent';

type Named = Sent<MentionedRestaurant>;

/** A restaurant as posts and comments name it; null for one that is gone. */
export function toMentioned(id: number, person: Person | null): Named | null {
  const restaurant = findRestaurant(id);
  if (!restaurant) return null;
  const picture = coverPicture(restaurant);
  // These values go out twice, at the top level and inside merchant_info, so they are gathered
  // once. The cuisines are copied to keep the restaurant's own array out of the result.
  const facts = {
    merchant_id: restaurant.id,
    chain_id: restaurant.chainId,
    available_on_consumer_app: true,
    locality: restaurant.locality.name,
    cuisines: [...restaurant.kitchen.cuisines],
    cost_for_two: restaurant.spend,
  };
  // Both counts grow with the appeal: 0.5 gives 20 + 200 = 220 likes and 3 + 30 = 33 mentions.
  return {
    id,
    restaurant_id: id,
    type: 'Restaurant',
    name: restaurant.name,
    image_url: picture,
    cuisines: facts.cuisines,
    locality: facts.locality,
    cost_for_two: facts.cost_for_two,
    merchant_id: facts.merchant_id,
    is_saved: person?.wishlist.includes(id) ? 1 : 0,
    total_upvotes: null,
    restaurant_likes_count: 20 + Math.round(restaurant.appeal * 400),
    mentioned_count: 3 + Math.round(restaurant.appeal * 60),
    merchant_info: { ...facts, name: restaurant.name, background_image_url: picture },
  };
}

/**
 * A plain number plus the ids of people who voted: 12 votes and two ids make 14. Sorting and the
 * total sent both use this sum, so the order agrees with the numbers shown.
 */
export const votesOf = ({ votes, votedBy }: Recommendation): number => votes + votedBy.length;

/** Those with most votes first. */
export const ranked = ({ recommendations }: Post): Recommendation[] =>
  recommendations.toSorted((a, b) => votesOf(b) - votesOf(a));

export function toRecommended(
  recommendation: Recommendation,
  person: Person | null,
): Sent<RecommendedRestaurant> | null {
  const named = toMentioned(recommendation.restaurantId, person);
  if (!named) return null;
  const { restaurant_id: restaurantId, merchant_info: info } = named;
  return {
    id: recommendation.id,
    restaurant_id: restaurantId!,
    name: named.name,
    image_url: named.image_url,
    cuisines: named.cuisines,
    locality: named.locality,
    cost_for_two: named.cost_for_two,
    user_has_upvoted: person && recommendation.votedBy.includes(person.id) ? 1 : 0,
    total_upvotes: votesOf(recommendation),
    merchant_id: named.merchant_id,
    chain_id: findRestaurant(recommendation.restaurantId)?.chainId ?? null,
    available_on_consumer_app: Boolean(info),
    is_saved: named.is_saved,
    merchant_info: info,
  };
}

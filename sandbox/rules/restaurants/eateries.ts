import type { RecommendedRestaurant } from '@/core/store/socialTypes';
import type { MentionedRestaurant } from '@/core/text/mentions';

import { addressOf, findEatery } from '../../data/eateries';
import type { Person } from '../../records/people';
import type { Post, Recommendation } from '../../records/posts';
import type { Sent } from '../../sent';
import { hasBeenTo } from './visits';

type Named = Sent<MentionedRestaurant>;

/** A place to eat as posts and comments name it; null for one that nobody knows. */
export function toMentioned(id: number, person: Person | null): Named | null {
  const eatery = findEatery(id);
  if (!eatery) return null;
  const { name, picture, restaurant, appeal } = eatery;
  const facts = {
    merchant_id: restaurant?.id ?? null,
    chain_id: restaurant?.chainId ?? null,
    cuisines: [...eatery.cuisines],
    locality: eatery.locality.name,
    full_address: addressOf(eatery),
    cost_for_two: eatery.spend,
    lat: eatery.lat,
    lon: eatery.lon,
  };
  return {
    ...facts,
    id,
    restaurant_id: id,
    type: 'Restaurant',
    name,
    image_url: picture,
    is_saved: person?.wishlist.includes(id) ? 1 : 0,
    is_been_to: hasBeenTo(person, id) ? 1 : 0,
    total_upvotes: null,
    restaurant_likes_count: 20 + Math.round(appeal * 400),
    mentioned_count: 3 + Math.round(appeal * 60),
    merchant_info: {
      ...facts,
      name,
      available_on_consumer_app: restaurant !== null,
      background_image_url: picture,
    },
    // Rows with one are taken for places that aren't known yet.
    place_id: null,
    restaurant_notes: null,
    items: null,
    custom_items: null,
  };
}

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
  const info = named.merchant_info!;
  return {
    id: recommendation.id,
    restaurant_id: recommendation.restaurantId,
    name: named.name,
    image_url: named.image_url,
    cuisines: named.cuisines,
    locality: named.locality,
    cost_for_two: named.cost_for_two,
    user_has_upvoted: person && recommendation.votedBy.includes(person.id) ? 1 : 0,
    total_upvotes: votesOf(recommendation),
    merchant_id: named.merchant_id,
    chain_id: findEatery(recommendation.restaurantId)?.restaurant?.chainId ?? null,
    available_on_consumer_app: info.available_on_consumer_app === true,
    is_saved: named.is_saved,
    is_been_to: named.is_been_to,
    merchant_info: info,
  };
}

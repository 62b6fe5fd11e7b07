/*
 * Pays the author of the newest fitting post when an order comes in.
 */
import { findRestaurant } from '../../data/restaurants';
import type { PlacedOrder } from '../../records/orders';
import type { World } from '../../world';
import { tellOfTokens } from '../people/news';
import { earn } from '../people/tokens';
import { newestFirst } from './newestFirst';

export const THANKS = 'Somebody ordered from a restaurant that you recommended.';

/** Whoever wrote about the restaurant last earns something by an order of somebody else. */
export function thankRecommender(world: World, { restaurantId, personId }: PlacedOrder): void {
  // Orders carry a restaurant's own id, while posts name eateries, so the id is translated before
  // posts are compared.
  const { eateryId } = findRestaurant(restaurantId)!;
  const [latest] = [...world.posts.values()]
    .filter(({ isPublic, isRejected, author }) => isPublic && !isRejected && author !== personId)
    .filter(({ restaurants, type }) => type !== 'question' && restaurants.includes(eateryId))
    .sort(newestFirst);
  const author = latest && world.personWithId(latest.author);
  // A second order on the same day earns 0, and then no news is sent either.
  const tokens = author ? earn(world, author, 'order_from_mention') : 0;
  if (author && tokens > 0) tellOfTokens(world, author, tokens, THANKS);
}

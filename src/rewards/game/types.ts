import {
  flag,
  id,
  listOf,
  needed,
  number,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';

/** A restaurant that neighbours recommend, as a card of the game. */
export type GameRestaurant = Read<typeof readGameRestaurant>;
const readGameRestaurant = record({
  restaurant_id: needed(id),
  merchant_id: id,
  chain_id: id,
  name: or(text, ''),
  image_url: text,
  cuisines: or(listOf(text), []),
  total_upvotes: or(number, 0),
  cost_for_two: id,
  available_on_consumer_app: flag,
});

/** A question of the neighbourhood, with what was recommended for it. */
export type GameQuestion = FeedPost & { restaurant_details: GameRestaurant[] };

const readRestaurants = record({ restaurant_details: or(listOf(readGameRestaurant), []) });

const readGameQuestion = (sent: unknown): GameQuestion | undefined => {
  const post = readFeedPost(sent);
  return post && { ...post, ...readRestaurants(sent)! };
};

/** Who plays. */
export type Player = Read<typeof readPlayer>;
const readPlayer = record({
  /** Before the game. */
  total_tokens: or(number, 0),
  name: or(personName, ''),
  image_url: text,
});

export type GameReccosResponse = Read<typeof readGame>;
export const readGame = record({
  reccos: or(listOf(readGameQuestion), []),
  user: needed(readPlayer),
});

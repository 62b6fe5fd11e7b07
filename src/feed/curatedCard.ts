import {
  id,
  listOf,
  needed,
  number,
  oneOf,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';

export type CuratedList = Read<typeof readCuratedList>;
export const readCuratedList = record({
  slug: needed(text),
  image_url: text,
  /** The list's name. */
  body: or(text, ''),
  user_name: personName,
  user_data: record({ image_url: text }),
});

export type CuratedRestaurant = Read<typeof readCuratedRestaurant>;
export const readCuratedRestaurant = record({
  id: needed(id),
  image_url: text,
  name: or(text, ''),
  cuisines: listOf(text),
  cost_for_two: id,
  /** How often people name it. */
  mentions_data: record({ count: number }),
});

/** Lists or restaurants that the platform picked, between the posts of the feed's first page. */
export interface CuratedCard extends Read<typeof readCuratedCard> {}
export const readCuratedCard = record({
  id: needed(oneOf('curated_lists', 'curated_restaurants')),
  slug: needed(text),
  /** Goes back with the request that closes the card for good. */
  version: id,
  title: or(text, ''),
  sub_title: or(text, ''),
  /** The next two for analytics only. */
  post_type: text,
  index: number,
  lists: listOf(readCuratedList),
  restaurants: listOf(readCuratedRestaurant),
});

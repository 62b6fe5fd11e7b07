import {
  anyRecord,
  asSent,
  bit,
  id,
  listOf,
  mapOf,
  needed,
  number,
  oneOf,
  or,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/net/records';
import { sameId } from '@/core/sameId';

import type { MentionToken } from './markup';

/** A dish that a list recommends at one of its restaurants. */
export type ListDish = Read<typeof readListDish>;
export const readListDish = record({
  id: needed(id),
  item_name: text,
  /** Stands in for a missing `item_name`. */
  name: text,
  /** "custom_items" were added by people, and so was the type "RestaurantItem". */
  item_configured_for: oneOf('menu_items', 'custom_items'),
  type: oneOf('Item', 'RestaurantItem'),
});

/** A restaurant that a text names, or that stands in a list. */
export interface MentionedRestaurant extends Read<typeof readMentionedRestaurant> {}
const readMentionedRestaurant = record({
  id: needed(number),
  name: or(text, ''),
  type: text,
  restaurant_id: id,
  merchant_id: id,
  chain_id: id,
  /** Of the map service, where it came from there. */
  place_id: text,
  image_url: text,
  cuisines: listOf(text),
  locality: text,
  full_address: text,
  cost_for_two: id,
  lat: number,
  lon: number,
  /** For the store of marks (`core/marks`), as the next: what is drawn reads them there. */
  is_saved: bit,
  is_been_to: bit,
  total_upvotes: number,
  restaurant_likes_count: number,
  mentioned_count: number,
  /** Further fields of the restaurant; missing when it has no page in the app. */
  merchant_info: anyRecord,
  /** In a list: what its owner says about the restaurant, and the dishes picked there. */
  restaurant_notes: record({ id: needed(id), body: or(text, '') }),
  items: listOf(readListDish),
  custom_items: listOf(readListDish),
});

type MentionedTag = Read<typeof readMentionedTag>;
const readMentionedTag = record({ id: needed(id), name: or(text, '') });

/** Resolves the tokens of a text: entries by type, then by id. */
export type MentionsData = Read<typeof readMentions>;
const readMentions = record({
  Restaurant: mapOf(readMentionedRestaurant),
  Tag: mapOf(readMentionedTag),
});

/** They come as a record or as its JSON text. What can't be read holds no mentions. */
export const readMentionsData: Reader<MentionsData | undefined> = (sent) =>
  readMentions(typeof sent === 'string' ? parseMentionsData(sent) : sent);

/**
 * Mentions as the backend sent them, with all that nobody here reads: maps by kind
 * ("Restaurant", "Merchant", "Google Place", "Tag"), then entries by id.
 */
export type WholeMentions = Record<string, Record<string, unknown>>;
export const readWholeMentions: Reader<WholeMentions | undefined> = (sent) =>
  mapOf(mapOf(asSent))(typeof sent === 'string' ? parseMentionsData(sent) : sent);

function parseMentionsData(sent: string): unknown {
  try {
    return JSON.parse(sent);
  } catch {
    return undefined;
  }
}

/** A post, question, list or comment. Comments on a profile page carry their post along. */
export interface MarkedText {
  body?: string | null;
  mentions_data?: MentionsData;
  post_info?: { mentions_data?: MentionsData };
}

export const mentionsOf = (record: MarkedText, nested = false): MentionsData =>
  (nested ? record.post_info?.mentions_data : record.mentions_data) ?? {};

/** The restaurants that a text names. Those with the lowest ids come first, as in every record. */
export const namedRestaurants = (record: MarkedText): MentionedRestaurant[] =>
  Object.values(mentionsOf(record).Restaurant ?? {});

/** What a mention stands for, with the sign that starts it while it is typed. */
export interface Mention {
  trigger: '@' | '#';
  id: number | string;
  name: string;
}

/** A name that was pressed in a text, a tag's with its "#". */
export interface PressedName {
  text: string;
  /** Missing when its writer only put the words between asterisks. */
  mention?: Mention;
}

/** Which restaurant of a text that is. Several may share a name, as the outlets of a chain do. */
export const pressedRestaurant = (
  record: MarkedText,
  { text, mention }: PressedName,
): MentionedRestaurant | undefined =>
  namedRestaurants(record).find(({ id, name }) =>
    mention ? mention.trigger === '@' && sameId(mention.id, id) : name === text,
  );

/** Ids come from typed text: "constructor" must find nothing. */
const own = <Value>(map: Record<string, Value> | undefined, key: string): Value | undefined =>
  map && Object.prototype.hasOwnProperty.call(map, key) ? map[key] : undefined;

/** Looks up the tokens of one text. Tags that were made up while typing stand in it by name. */
export function mentionFinder({
  Restaurant,
  Tag,
}: MentionsData): (token: MentionToken) => Mention | null {
  let tagsByName: Map<string, MentionedTag> | undefined;
  const tagNamed = (name: string) => {
    tagsByName ??= new Map(Object.values(Tag ?? {}).map((tag) => [tag.name, tag]));
    return tagsByName.get(name);
  };
  return ({ type, id }) => {
    const restaurant = type === 'Restaurant' ? own(Restaurant, id) : undefined;
    if (restaurant) return { trigger: '@', id: restaurant.id, name: restaurant.name };
    const tag = type === 'Tag' ? (own(Tag, id) ?? tagNamed(id)) : undefined;
    return tag ? { trigger: '#', id: tag.id, name: tag.name } : null;
  };
}

interface WithRestaurants extends MarkedText {
  merchants?: readonly { id: number | string; name: string }[] | null;
}

/** The restaurants of a post in two texts, as analytics take them. */
export function getRestaurantIdsAndRestaurantNames(record: WithRestaurants | null | undefined): {
  ids: string;
  names: string;
} {
  const mentioned = record?.mentions_data?.Restaurant;
  const restaurants = mentioned ? Object.values(mentioned) : (record?.merchants ?? []);
  return {
    ids: restaurants.map(({ id }) => id).join(', '),
    names: restaurants.map(({ name }) => name).join(', '),
  };
}

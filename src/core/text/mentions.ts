import type { MentionToken } from './markup';

export interface MentionedRestaurant {
  id: number;
  name: string;
  type?: string;
  image_url?: string;
  is_saved?: boolean | number;
  /** Further fields of the restaurant; missing when it has no page in the app. */
  merchant_info?: Record<string, unknown> | null;
}

export interface MentionedTag {
  id: number;
  name: string;
}

/** Resolves the tokens of a text: entries by type, then by id. */
export interface MentionsData {
  Restaurant?: Record<string, MentionedRestaurant>;
  Tag?: Record<string, MentionedTag>;
}

/** A post, question, list or comment. Comments on a profile page carry their post along. */
export interface MarkedText {
  body?: string | null;
  mentions_data?: MentionsData | string | null;
  post_info?: { mentions_data?: MentionsData | string | null } | null;
}

/** The server sends mentions as a record or as its JSON text. What can't be read holds no mentions. */
export function parseMentionsData(data: MentionsData | string | null | undefined): MentionsData {
  if (typeof data !== 'string') return data ?? {};
  try {
    const parsed: unknown = JSON.parse(data);
    return typeof parsed === 'object' && parsed !== null ? parsed : {};
  } catch {
    return {};
  }
}

export const mentionsOf = (record: MarkedText, nested = false): MentionsData =>
  parseMentionsData(nested ? record.post_info?.mentions_data : record.mentions_data);

/** The latest tag of that name. */
export const filterTagsByName = (mentions: MentionsData, name: string): MentionedTag | undefined =>
  Object.values(mentions.Tag ?? {})
    .filter((tag) => tag.name === name)
    .at(-1);

type MentionMaps = Record<string, Record<string, { name?: string }> | undefined>;

/** Types and ids come from typed text: "constructor" must find nothing. */
const own = <Value>(map: Record<string, Value> | undefined, key: string): Value | undefined =>
  map && Object.prototype.hasOwnProperty.call(map, key) ? map[key] : undefined;

/**
 * The name that a mention shows, tags with their "#". Tags that were made up while typing stand in
 * the text by name, and so does any id that isn't a number.
 */
export function mentionedName(mentions: MentionsData, token: MentionToken): string | undefined {
  const byName = token.type === 'Tag' || !/^\d+$/.test(token.id);
  const entry =
    own(own(mentions as MentionMaps, token.type), token.id) ??
    (byName ? filterTagsByName(mentions, token.id) : undefined);
  if (!entry?.name) return undefined;
  return token.type.startsWith('R') ? entry.name : `#${entry.name}`;
}

interface WithRestaurants extends MarkedText {
  merchants?: readonly { id: number | string; name: string }[] | null;
}

/** The restaurants of a post in two texts, as analytics take them. */
export function getRestaurantIdsAndRestaurantNames(record: WithRestaurants | null | undefined): {
  ids: string;
  names: string;
} {
  const mentioned = record && parseMentionsData(record.mentions_data).Restaurant;
  const restaurants = mentioned ? Object.values(mentioned) : (record?.merchants ?? []);
  return {
    ids: restaurants.map(({ id }) => id).join(', '),
    names: restaurants.map(({ name }) => name).join(', '),
  };
}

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
import { readHits } from '@/feed/search/hits';
import { readMerchant } from '@/listings/merchantTypes';

/** Whether restaurants or what people say about them are looked for first. */
export type SearchedFrom = 'food' | 'feed';

/** What a text that is being typed may mean. */
export type SearchSuggestion = Read<typeof readSuggestion>;
const readSuggestion = record({
  /** "Restaurant", "Cuisine", "Dish", "Feed" or another word. */
  type: or(text, ''),
  id: needed(id),
  name: or(personName, ''),
  image_url: text,
  /** Says that it is a post, whose slug is the id. */
  post_type: oneOf('question', 'list', 'simple_post'),
  /** Says that it is a person, whose number is the id. */
  record_type: oneOf('User'),
  /** Of a person: names are often the same. */
  username: personName,
});

export type SearchSuggestions = Read<typeof readSuggestions>;
export const readSuggestions = record({ suggestions: or(listOf(readSuggestion), []) });

/** A dish of a restaurant nearby. */
export type FoundDish = Read<typeof readDish>;
const readDish = record({
  pos_item_id: needed(id),
  name: or(text, ''),
  image: text,
  /** "veg", "non-veg" or "egg" */
  item_attribute: text,
  display_item_price: number,
  merchant: needed(record({ id: needed(number), name: or(text, '') })),
});

export type SearchResults = Read<typeof readResults>;
export const readResults = record({
  merchants: or(listOf(readMerchant), []),
  dishes: or(listOf(readDish), []),
  /** Posts and people. */
  feeds: or(readHits, []),
});

/** What can be searched for before anything is typed. */
export const readIdeas = record({
  cuisines: or(listOf(record({ id: needed(id), name: or(text, ''), image: text })), []),
  restaurants: or(listOf(readMerchant), []),
  /** Posts. */
  feeds: or(readHits, []),
  people: or(readHits, []),
});

import { id, needed, record, text, type Read } from '@/core/net/records';
import type { Id } from '@/core/store/types';

/** A row of the list that opens while somebody types a mention. */
export interface MentionSuggestion {
  /** What the mention will hold: of a restaurant, or of a place of the map service. */
  id: Id;
  name: string;
  location?: string;
  image_url?: string;
  /** Not known as a restaurant yet: `createPlaces` finds out which one it becomes. */
  isGPlace?: boolean;
  restaurant_id?: Id;
  place_id?: string;
  merchant_id?: Id;
  status?: string;
  cuisines?: string;
  distance?: string;
}

/** The restaurant that a place of the map service has become. */
export type PlaceDetails = Read<typeof readPlaceDetails>;
export const readPlaceDetails = record({
  restaurant_id: needed(id),
  name: needed(text),
  merchant_id: id,
  chain_id: id,
});

export const readTag = record({ id: needed(id), name: needed(text) });

/** Comes as a list or as one text. */
const words = (sent: unknown) => (Array.isArray(sent) ? sent.join(', ') : text(sent));

export const readFoundRestaurant = record({
  id,
  restaurant_id: id,
  place_id: text,
  merchant_id: id,
  name: needed(text),
  locality: text,
  image_url: text,
  status: text,
  cuisines: words,
  distance: text,
});
export type FoundRestaurant = Read<typeof readFoundRestaurant>;

import type { Id } from '@/core/store/types';
import type { ListingMerchant } from '@/listings/merchantTypes';

/** What a text that is being typed may mean. */
export interface SearchSuggestion {
  type: 'Restaurant' | 'Cuisine' | 'Dish' | (string & {});
  id: Id;
  name: string;
  image_url?: string | null;
}

/** A cuisine among what can be searched for before anything is typed. */
export interface Cuisine {
  id: Id;
  name: string;
  image?: string | null;
}

export interface SearchResults {
  merchants: ListingMerchant[];
}

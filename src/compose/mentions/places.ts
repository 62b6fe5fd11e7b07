import type { Id } from '@/core/store/types';
import { within } from '@/platform/within';

import { fetchPlaceDetails } from './api';

/** Longer than this nobody waits for the name of a place. */
const LONGEST_WAIT_MS = 10_000;

/**
 * Places of the map service that were mentioned. Each becomes a restaurant of the platform, whose id
 * is known a moment after the mention stands in the text.
 */
export function createPlaces() {
  const restaurants = new Map<string, Id>();
  const running = new Map<string, Promise<void>>();

  async function lookUp(placeId: string): Promise<void> {
    const details = await fetchPlaceDetails(placeId);
    if (details) restaurants.set(placeId, details.restaurant_id);
    running.delete(placeId);
  }

  return {
    /** Begins to find out. A place that came to nothing is looked up again. */
    resolve({ id }: { id: Id }): void {
      const placeId = String(id);
      if (restaurants.has(placeId) || running.has(placeId)) return;
      running.set(placeId, lookUp(placeId));
    },
    /** The restaurant's id, or the place's own while nothing better is known. */
    idOf: (id: string): Id => restaurants.get(id) ?? id,
    /** Once every place is resolved, or won't be. */
    async settled(): Promise<void> {
      if (running.size > 0) await within(LONGEST_WAIT_MS, Promise.all(running.values()), null);
    },
  };
}

export type Places = ReturnType<typeof createPlaces>;

/** A text while it is written. */
export interface TextWithPlaces {
  /** With mentions as `@[Bademiya](12)`. */
  text: string;
  /** The places that the text names. */
  places: Places;
}

import { eateryAt, findEatery, type Eatery } from '../../data/eateries';
import type { World } from '../../world';

/** The platform has it: one of the map service isn't a restaurant until somebody names it. */
export function knownEatery(world: World, id: unknown): Eatery | undefined {
  const eatery = findEatery(Number(id));
  return eatery?.placeId && !world.namedPlaces.has(eatery.id) ? undefined : eatery;
}

/** What a place of the map service becomes when somebody names it. */
export function namePlace(world: World, placeId: unknown): Eatery | undefined {
  const eatery = eateryAt(String(placeId));
  if (eatery) world.namedPlaces.add(eatery.id);
  return eatery;
}

/** A text may still name a place as the map service does. It becomes a restaurant when the text is kept. */
export const withKnownPlaces = (world: World, body: string): string =>
  body.replace(/<!Restaurant-([^<>]+)>/g, (token, id: string) => {
    const eatery = namePlace(world, id);
    return eatery ? `<!Restaurant-${eatery.id}>` : token;
  });

import { eateryAt } from '../data/eateries';
import type { World } from '../world';

/** A text may still name a place as the map service does. It becomes a restaurant when the text is kept. */
export const withKnownPlaces = (world: World, body: string): string =>
  body.replace(/<!Restaurant-([^<>]+)>/g, (token, id: string) => {
    const eatery = eateryAt(id);
    if (!eatery) return token;
    world.namedPlaces.add(eatery.id);
    return `<!Restaurant-${eatery.id}>`;
  });

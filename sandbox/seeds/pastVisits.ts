import { noteAbout } from '../data/listNotes';
import type { Restaurant } from '../data/restaurants';
import { Random } from '../random';
import type { Visit } from '../records/people';

const DAY = 86_400_000;
/** How fond somebody has to be of a place to like it, or to find it okay. */
const [LIKED, OKAY] = [0.35, 0.2];

/** Where somebody has eaten in the last months, the latest first, and how it was: the same in every run. */
export function pastVisits(who: string, places: readonly Restaurant[], now: number): Visit[] {
  const random = new Random(`visits of ${who}`);
  return places.map((place, index) => {
    const fondness = (place.appeal + random.next()) / 2;
    const isLiked = fondness > LIKED;
    return {
      eateryId: place.eateryId,
      at: now - (1 + index * 4 + random.next() * 3) * DAY,
      rating: isLiked ? 'liked' : fondness > OKAY ? 'neutral' : 'disliked',
      note: random.chance(0.4) ? noteAbout(place, random) : '',
      media: [],
      score: isLiked ? 7.5 + (2.5 * (fondness - LIKED)) / (1 - LIKED) : null,
    };
  });
}

/*
 * Gathers what one viewer and their friends make of a place, as a part of its page. ratingsOf
 * settles the track status first, because a place already visited gets no match score. The helpers
 * for the visit, the counts and the distance answer null when they have nothing to go by.
 */
import type { Eatery } from '../../data/eateries';
import { roadKilometres } from '../../data/places';
import type { Person } from '../../records/people';
import type { RestaurantPage } from '../../types/restaurants';
import type { World } from '../../world';
import { friendsExperience, matchScore, scoreFor } from '../social/opinions';
import { trackStatus, visitTo } from './visits';

function ownVisit(viewer: Person | null, eateryId: number): RestaurantPage['track_restaurant'] {
  const visit = visitTo(viewer, eateryId);
  if (!visit) return null;
  // Pairs of position and file, which become an object with the keys 0, 1 and so on, not an array.
  const media = visit.media.map(({ media_type, media_url, thumbnail_url }, place) => [
    place,
    { mimeType: media_type, media_url, mediaUrl: media_url, thumbnail_url },
  ]);
  return {
    restaurant: { rating: visit.rating, comment: visit.note },
    media: Object.fromEntries(media),
  };
}

function visitCounts(viewer: Person | null): RestaurantPage['been_to_count'] {
  if (!viewer) return null;
  const counts = { liked: 0, neutral: 0, disliked: 0, no_rating: 0 };
  // The rating is itself the key, so a new kind of rating needs its own zero above, or its count
  // becomes NaN.
  for (const { rating } of viewer.beenTo) counts[rating] += 1;
  return counts;
}

/** Kilometres from where somebody last ordered or looked for restaurants. */
function distanceTo(world: World, eatery: Eatery, viewer: Person | null): string | null {
  // Viewers without an account share the one entry under null.
  const here = world.destinations.get(viewer?.id ?? null);
  return here ? String(roadKilometres(here, eatery)) : null;
}

/** What somebody and their friends think of a place to eat. */
export function ratingsOf(world: World, eatery: Eatery, viewer: Person | null) {
  const { id } = eatery;
  const status = trackStatus(viewer, id);
  return {
    list_type: status,
    distance: distanceTo(world, eatery, viewer),
    been_to_count: visitCounts(viewer),
    match_score: status === 'been_to' ? null : matchScore(world, viewer, eatery),
    personalised_score: viewer && scoreFor(viewer, id),
    track_restaurant: ownVisit(viewer, id),
    friends_experience_details: friendsExperience(world, viewer, id),
  } satisfies Partial<RestaurantPage>;
}

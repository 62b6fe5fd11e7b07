import type { RestaurantSocialDetails } from '@/restaurant/types';

import { findEatery, isBare, type Eatery } from '../../data/eateries';
import type { Person } from '../../records/people';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { LIKED_FOR_SCORES, likedBy, scoreOf, trackStatus, visitTo } from '../restaurants/visits';

const FACES = 3;

const average = (scores: readonly number[]): number | null =>
  scores.length > 0
    ? Math.round((scores.reduce((sum, one) => sum + one, 0) / scores.length) * 100) / 100
    : null;

/** What somebody's visit is worth to them; null while that is locked, and without a visit. */
export function scoreFor(person: Person, eateryId: number): number | null {
  const visit = visitTo(person, eateryId);
  return visit ? scoreOf(person, visit) : null;
}

const scoresOf = (people: readonly Person[], eateryId: number): number[] =>
  people.flatMap((person) => scoreFor(person, eateryId) ?? []);

/** Whom the person follows, of those who have been to a place, or want to go. */
export const friendsAt = (
  world: World,
  viewer: Person,
  eateryId: number,
  status: 'been_to' | 'wishlist',
): Person[] =>
  viewer.following
    .flatMap((id) => world.personWithId(id) ?? [])
    .filter((friend) => trackStatus(friend, eateryId) === status);

/** Those who have been there speak for all. They count the person in. */
export function friendsExperience(
  world: World,
  viewer: Person | null,
  eateryId: number,
): Sent<RestaurantSocialDetails>['friends_experience_details'] {
  if (!viewer) return null;
  const visitors = friendsAt(world, viewer, eateryId, 'been_to');
  const own = visitTo(viewer, eateryId) ? [viewer] : [];
  const friends = visitors.length
    ? [...own, ...visitors]
    : friendsAt(world, viewer, eateryId, 'wishlist');
  return {
    friends: friends.slice(0, FACES).map(({ id, displayName, imageUrl }) => ({
      id,
      display_name: displayName,
      image_url: imageUrl,
    })),
    friends_avg_rating: average(scoresOf(friends, eateryId)),
    total_friends: friends.length,
  };
}

/**
 * How much somebody may like a place: what others thought of it, and what they thought of such food
 * themselves. Who has liked few places so far can't be told.
 */
export function matchScore(world: World, viewer: Person | null, eatery: Eatery): number | null {
  if (!viewer || likedBy(viewer).length < LIKED_FOR_SCORES || isBare(eatery)) return null;
  const others = scoresOf(
    world.people.filter((person) => person !== viewer),
    eatery.id,
  );
  const alike = viewer.beenTo
    .filter(({ eateryId }) => findEatery(eateryId)?.kitchen === eatery.kitchen)
    .flatMap((visit) => scoreOf(viewer, visit) ?? []);
  return average([average(others), average(alike)].filter((score) => score !== null));
}

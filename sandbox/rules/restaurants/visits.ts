import type { Verdict } from '@/ui/rating/ratings';

import type { Person, Visit } from '../../records/people';

const VERDICTS: readonly unknown[] = ['liked', 'neutral', 'disliked'] satisfies Verdict[];

export const isVerdict = (rating: unknown): rating is Verdict => VERDICTS.includes(rating);

/** So many places that somebody likes unlock their own scores. */
export const LIKED_FOR_SCORES = 5;

/** What was only okay, or worse, needs no game. */
const PLAIN_SCORES = { neutral: 5.5, disliked: 2.5 } as const;

export const visitTo = (person: Person | null, eateryId: number): Visit | undefined =>
  person?.beenTo.find((visit) => visit.eateryId === eateryId);

export const hasBeenTo = (person: Person | null, eateryId: number): boolean =>
  visitTo(person, eateryId) !== undefined;

export const likedBy = (person: Person): Visit[] =>
  person.beenTo.filter(({ rating }) => rating === 'liked');

/** So many with the same verdict unlock a score. The app counts along, and then expects one. */
const NEEDED = { liked: LIKED_FOR_SCORES, neutral: 2, disliked: 2 } as const;

/** Null while it is locked. */
export function scoreOf(person: Person, { rating, score }: Visit): number | null {
  if (person.beenTo.filter((visit) => visit.rating === rating).length < NEEDED[rating]) return null;
  return rating === 'liked' ? score && Math.round(score * 100) / 100 : PLAIN_SCORES[rating];
}

/** One word for both marks: a visit takes a restaurant off the wishlist. */
export function trackStatus(person: Person | null, eateryId: number) {
  if (hasBeenTo(person, eateryId)) return 'been_to';
  return person?.wishlist.includes(eateryId) ? 'wishlist' : null;
}

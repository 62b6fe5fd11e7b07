import { findEatery } from '../../data/eateries';
import { kilometres, type Point } from '../../data/places';
import { restaurants } from '../../data/restaurants';
import type { Comment, Post, Recommendation } from '../../records/posts';
import type { World } from '../../world';
import { votesOf } from '../restaurants/eateries';
import { restaurantsIn } from './postTexts';

const SUGGESTIONS = 6;

/** What all answers of somebody name. */
const namedBy = (author: number, answers: readonly Comment[]): Set<number> =>
  new Set(
    answers.filter((one) => one.author === author).flatMap(({ body }) => restaurantsIn(body)),
  );

/**
 * Brings the recommendations of a question in line with the answers after somebody's answer came, changed
 * or went: what it names has their vote, and what lost its last vote goes. Tells how many restaurants are new.
 */
export function followAnswers(
  world: World,
  question: Post,
  author: number,
  namedBefore: ReadonlySet<number>,
): number {
  const named = namedBy(author, world.comments.get(question) ?? []);
  const added = [...named].filter((id) => !namedBefore.has(id));
  const known = new Set(question.recommendations.map(({ restaurantId }) => restaurantId));
  const vote = (one: Recommendation): Recommendation => {
    const { restaurantId: id, votedBy } = one;
    const others = votedBy.filter((voter) => voter !== author);
    if (added.includes(id)) return { ...one, votedBy: [...others, author] };
    return namedBefore.has(id) && !named.has(id) ? { ...one, votedBy: others } : one;
  };
  const fresh = added.filter((id) => !known.has(id));
  question.recommendations = [
    ...question.recommendations,
    ...fresh.map((restaurantId) => ({
      id: world.nextId('recommendation'),
      restaurantId,
      votes: 0,
      votedBy: [],
    })),
  ]
    .map(vote)
    .filter((one) => votesOf(one) > 0);
  return fresh.length;
}

/** A restaurant that nobody votes for any more: answers keep its name, but it is no mention. */
export function untag(world: World, question: Post, restaurantId: number): void {
  const name = findEatery(restaurantId)?.name ?? '';
  for (const answer of world.comments.get(question) ?? []) {
    answer.body = answer.body.replaceAll(`<!Restaurant-${restaurantId}>`, name);
  }
}

export const namedSoFar = (world: World, question: Post, author: number): Set<number> =>
  namedBy(author, world.comments.get(question) ?? []);

/** What the platform suggests until somebody answers: well liked, near, and of the kind that was asked for. */
export function defaultSuggestions({ id, kitchens, quarter }: Post): Recommendation[] {
  const here: Point = quarter;
  const suiting = restaurants.filter(
    ({ kitchen, locality }) =>
      locality.city === quarter.city && (kitchens.length === 0 || kitchens.includes(kitchen.key)),
  );
  return suiting
    .map((one) => [kilometres(one, here) - 6 * one.appeal, one] as const)
    .sort(([a], [b]) => a - b)
    .slice(0, SUGGESTIONS)
    .map(([, restaurant], place) => ({
      id: id * 100 + 50 + place,
      restaurantId: restaurant.eateryId,
      votes: 0,
      votedBy: [],
    }));
}

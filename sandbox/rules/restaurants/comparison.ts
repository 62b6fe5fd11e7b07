import type { ComparativeRound } from '@/lists/types';

import { findEatery } from '../../data/eateries';
import { Refusal } from '../../http/refusal';
import type { Comparison, Person, Visit } from '../../records/people';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { LIKED_FOR_SCORES, likedBy, scoreOf, visitTo } from './visits';

/** Scores of places that people like lie between these. */
const [WORST, BEST] = [7.5, 10];

/** A place that was never compared stands where the town sees it. */
const worth = ({ score, eateryId }: Visit): number =>
  score ?? WORST + (BEST - WORST) * (findEatery(eateryId)?.appeal ?? 0);

const begin = (person: Person, visit: Visit): Comparison => {
  const others = likedBy(person)
    .filter((other) => other !== visit)
    .sort((a, b) => worth(b) - worth(a));
  return { visit, others, from: 0, to: others.length };
};

const opponentOf = ({ others, from, to }: Comparison): Visit | undefined =>
  from < to ? others[Math.floor((from + to) / 2)] : undefined;

/** A choice that was counted already changes nothing. */
function choose(game: Comparison, eateryId: number): void {
  const opponent = opponentOf(game);
  if (!opponent) return;
  const place = game.others.indexOf(opponent);
  if (eateryId === game.visit.eateryId) game.to = place;
  else if (eateryId === opponent.eateryId) game.from = place + 1;
  else if (!game.others.some((other) => other.eateryId === eateryId)) {
    throw new Refusal(422, 'Please choose one of the two.');
  }
}

function toSide({ eateryId }: Visit): Sent<ComparativeRound>['left'] {
  const { name, locality } = findEatery(eateryId)!;
  return { restaurant_id: eateryId, restaurant_name: name, location: locality.name };
}

/** The next pair, or the score once the rank is known. The place itself always stands on the left. */
export function playRound(
  world: World,
  person: Person,
  current: number,
  selected: number | null,
): Sent<ComparativeRound> {
  const visit = visitTo(person, current);
  if (visit?.rating !== 'liked') throw new Refusal(422, 'Tell us first that you liked it.');
  let game = world.comparisons.get(person.id);
  if (game?.visit !== visit || selected === null) {
    world.comparisons.set(person.id, (game = begin(person, visit)));
  } else {
    choose(game, selected);
  }

  const opponent = opponentOf(game);
  if (!opponent && game.others.length + 1 >= LIKED_FOR_SCORES) {
    const [above, below] = [game.others[game.from - 1], game.others[game.from]];
    visit.score = ((above ? worth(above) : BEST) + (below ? worth(below) : WORST)) / 2;
  }
  return {
    left: toSide(visit),
    right: opponent ? toSide(opponent) : null,
    score: opponent ? null : scoreOf(person, visit),
    score_generated: !opponent,
  };
}

import type { Id } from '@/core/store/types';

import type { ComparativeRound, ComparedRestaurant } from '../types';

export type Side = 'left' | 'right';

/** The two restaurants on the table. */
interface Pair {
  left: ComparedRestaurant;
  right?: ComparedRestaurant;
}

/**
 * Where a game stands. It asks for a pair, lets one of the two be chosen, waits until the cards have
 * made room for the next pair, and asks again, until a score comes.
 */
export interface Game extends Pair {
  phase: 'asking' | 'choosing' | 'changing' | 'over';
  /** A first pair has come. */
  isLoaded: boolean;
  /** The card that was chosen, until the next pair is there. */
  chosen?: Side;
  /** The restaurant that was chosen last. */
  selected: Id | null;
  score?: number;
}

/** What happens to a game. */
export type Turn =
  | { type: 'answered'; round: ComparativeRound }
  | { type: 'failed' }
  | { type: 'chosen'; side: Side }
  | { type: 'changed' };

/** The restaurant that is to get a score lies there alone. */
export const newGame = (restaurant: ComparedRestaurant): Game => ({
  phase: 'asking',
  isLoaded: false,
  selected: null,
  left: restaurant,
});

/** A turn that comes at the wrong moment, such as a second choice or a second answer, changes nothing. */
export function play(game: Game, turn: Turn): Game {
  switch (turn.type) {
    case 'chosen': {
      const restaurant = game[turn.side];
      if (game.phase !== 'choosing' || !restaurant) return game;
      return {
        ...game,
        phase: 'changing',
        chosen: turn.side,
        selected: restaurant.restaurant_id,
      };
    }
    case 'changed':
      return game.phase === 'changing' ? { ...game, phase: 'asking' } : game;
    case 'failed':
      // The same two are there again, to choose anew.
      return game.phase === 'asking' ? { ...game, phase: 'choosing', chosen: undefined } : game;
    case 'answered':
      return game.phase === 'asking' ? answer(game, turn.round) : game;
  }
}

function answer(game: Game, { left = game.left, right, score, score_generated }: ComparativeRound) {
  const next = { ...game, left, right, chosen: undefined };
  return score_generated
    ? { ...next, phase: 'over' as const, score }
    : { ...next, phase: 'choosing' as const, isLoaded: true };
}

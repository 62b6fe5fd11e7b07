import { createWatched } from '@/platform/watched';

import { newGame, PHASE_MS, play, type Game, type Turn } from './playGame';

/** What a turn has changed. */
type Watch = (before: Game, after: Game) => void;

/**
 * Where a game is played. It takes one turn after another, however fast they come, and lets the
 * phases that have a length pass by themselves: what moves on the screen only follows.
 */
export function createTable(watch: Watch) {
  const game = createWatched(newGame);
  let timer: ReturnType<typeof setTimeout>;

  /** False when the turn came at the wrong moment. */
  function take(turn: Turn): boolean {
    const before = game.current();
    const after = play(before, turn);
    if (after === before) return false;
    if (after.phase !== before.phase) {
      clearTimeout(timer);
      const length = PHASE_MS[after.phase];
      if (length !== undefined) timer = setTimeout(() => take({ type: 'waited' }), length);
    }
    game.put(after);
    watch(before, after);
    return true;
  }

  return {
    take,
    current: game.current,
    subscribe: game.subscribe,
    /** The player has gone. */
    stop: () => clearTimeout(timer),
  };
}

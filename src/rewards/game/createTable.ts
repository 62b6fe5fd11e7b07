import { newGame, PHASE_MS, play, type Game, type Turn } from './playGame';

/** What a turn has changed. */
type Watch = (before: Game, after: Game) => void;

/**
 * Where a game is played. It takes one turn after another, however fast they come, and lets the
 * phases that have a length pass by themselves: what moves on the screen only follows.
 */
export function createTable(watch: Watch) {
  const listeners = new Set<() => void>();
  let game = newGame;
  let timer: ReturnType<typeof setTimeout>;

  /** False when the turn came at the wrong moment. */
  function take(turn: Turn): boolean {
    const before = game;
    game = play(before, turn);
    if (game === before) return false;
    if (game.phase !== before.phase) {
      clearTimeout(timer);
      const length = PHASE_MS[game.phase];
      if (length !== undefined) timer = setTimeout(() => take({ type: 'waited' }), length);
    }
    watch(before, game);
    listeners.forEach((listener) => listener());
    return true;
  }

  return {
    take,
    current: () => game,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    /** The player has gone. */
    stop: () => clearTimeout(timer),
  };
}

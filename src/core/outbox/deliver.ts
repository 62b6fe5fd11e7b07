import { isRefused, type ReadResult } from '@/core/net/results';

import { nextStep, untried, type Found, type Tries } from './nextStep';
import { saySame, type Words } from './words';

/** The way of one kind of writing to the backend. Each of its requests resolves, whatever happens. */
export interface Way<Piece extends Found> {
  words: Words;
  send: () => Promise<ReadResult<unknown>>;
  /** What its writer has sent to the same place, the latest at least; null when nobody could say. */
  look: () => Promise<readonly Piece[] | null>;
  /** Changes what has arrived into what its writer has made of it since. Some kinds can't be changed. */
  amend?: (found: Piece) => Promise<ReadResult<unknown>>;
}

export type Delivery<Piece extends Found> =
  /** `data` is the reply, or what was found; `isOlder` when that says something else and can't be changed. */
  | { state: 'arrived'; data: unknown; found?: Piece; isOlder?: boolean }
  | { state: 'refused' | 'unanswered'; message: string; refusal?: ReadResult<unknown>['message'] };

const MAY_HAVE_ARRIVED =
  'This may have arrived already, but there is no telling at the moment. Press again to check.';

/**
 * The memory of one piece of writing, which goes wherever the piece goes. On a train it is often only the
 * reply that gets lost: the next press then looks first whether the piece has arrived, and nobody reads it
 * twice. A request that arrives after that look can still double: only the backend could prevent it.
 */
export function createDelivery<Piece extends Found = Found>() {
  let tries: Tries = untried;
  /** It has arrived, but not yet in its present words. */
  let arrived: Piece | null = null;
  let looking: Promise<void> | null = null;

  const idsOf = (latest: readonly Piece[]) => new Set(latest.map(({ id }) => String(id)));

  async function amend(
    { words, amend: change }: Way<Piece>,
    found: Piece,
  ): Promise<Delivery<Piece>> {
    // Once a change was begun, nobody knows what it says by now.
    if (!arrived && saySame(found, words)) return { state: 'arrived', data: found, found };
    if (!change) return { state: 'arrived', data: found, found, isOlder: true };
    arrived = found;
    const { status, data, message } = await change(found);
    if (status) return { state: 'arrived', data, found };
    return {
      state: isRefused(message) ? 'refused' : 'unanswered',
      message: message.message,
      refusal: message,
    };
  }

  return {
    /**
     * Notes what is there already, while the piece is still being written. Asked as often as anybody likes:
     * it reads once.
     */
    prepare(look: Way<Piece>['look']): void {
      if (looking || tries.earlier || tries.unanswered.length > 0) return;
      looking = look().then((latest) => {
        looking = null;
        // What was sent meanwhile may be among them.
        if (latest && tries.unanswered.length === 0) tries = { ...tries, earlier: idsOf(latest) };
      });
    },

    /** Whether it may have arrived although nobody has said so. */
    isOpen: (): boolean => arrived !== null || tries.unanswered.length > 0,

    async deliver(way: Way<Piece>): Promise<Delivery<Piece>> {
      if (arrived) return amend(way, arrived);
      if (tries.unanswered.length > 0) {
        const latest = await way.look();
        const step = nextStep(tries, latest);
        if (step.to === 'take') return amend(way, step.found);
        if (step.to === 'warn') {
          tries = { ...tries, isWarned: true };
          return { state: 'unanswered', message: MAY_HAVE_ARRIVED };
        }
        tries = { ...tries, earlier: latest ? idsOf(latest) : tries.earlier, isWarned: false };
      }
      const { unanswered } = tries;
      tries = { ...tries, unanswered: [...unanswered, way.words] };
      const { status, data, message } = await way.send();
      if (status) return { state: 'arrived', data };
      if (!isRefused(message)) {
        return { state: 'unanswered', message: message.message, refusal: message };
      }
      // An earlier try may still arrive.
      tries = { ...tries, unanswered };
      return { state: 'refused', message: message.message, refusal: message };
    },
  };
}

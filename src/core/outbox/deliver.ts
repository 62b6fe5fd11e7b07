import { isRefused, type ReadResult, type WriteResult } from '@/core/net/results';

import { nextStep, untried, type Found, type Tries } from './nextStep';
import { saySame, type Words } from './words';

type Reply = ReadResult<unknown> | WriteResult<unknown>;

type Look<Piece> = () => Promise<readonly Piece[] | null>;

/** The way of one kind of writing to the backend. Each of its requests resolves, whatever happens. */
export interface Way<Piece extends Found> {
  words: Words;
  /** What else it says, such as the restaurants of a list: nobody finds it by that, but it may have changed. */
  more?: string;
  send: () => Promise<Reply>;
  /**
   * What its writer has sent to the same place, the latest at least; null when nobody could say. Left out
   * where it does no harm to send the same twice, such as a change of what is there.
   */
  look?: Look<Piece>;
  /** Changes what has arrived into what its writer has made of it since. Some kinds can't be changed. */
  amend?: (found: Piece) => Promise<Reply>;
}

export type Delivery<Piece extends Found> =
  /** `data` is the reply, or what was found; `isOlder` when that says something else and can't be changed. */
  | { state: 'arrived'; data: unknown; found?: Piece; isOlder?: boolean }
  /** `message` is for the writer; empty when they have given it up meanwhile. */
  | { state: 'refused' | 'unanswered'; message: string };

const MAY_HAVE_ARRIVED =
  'This may have arrived already, but there’s no telling right now. The next press looks again, or sends it once more.';

/** On a dead line a look fails at once, and somebody types on. */
const LOOKS_AGAIN_AFTER_MS = 5000;

const idsOf = (latest: readonly Found[]) => new Set(latest.map(({ id }) => String(id)));

function failure(
  reply: Extract<Reply, { status: false }>,
): Extract<Delivery<never>, { message: string }> {
  const [message, isNo] =
    'isRefused' in reply
      ? [reply.message, reply.isRefused]
      : [reply.message.message, isRefused(reply.message)];
  return { state: isNo ? 'refused' : 'unanswered', message };
}

/**
 * The memory of one piece of writing, which goes wherever the piece goes. On a train it is often only the
 * reply that gets lost: the next press then looks first whether the piece has arrived, and nobody reads it
 * twice. A request that arrives after that look can still double: only the backend could prevent it.
 */
export function createDelivery<Piece extends Found = Found>() {
  let tries: Tries = untried;
  /** It has arrived, but not yet in its present words. */
  let arrived: Piece | null = null;
  /** Sent along last. */
  let sentMore: string | undefined;
  let lookedAt = -Infinity;

  async function amend(
    { words, more, amend: change }: Way<Piece>,
    found: Piece,
  ): Promise<Delivery<Piece>> {
    // Once a change was begun, nobody knows what it says by now.
    if (!arrived && saySame(found, words) && more === sentMore)
      return { state: 'arrived', data: found, found };
    if (!change) return { state: 'arrived', data: found, found, isOlder: true };
    arrived = found;
    const reply = await change(found);
    if (reply.status) return { state: 'arrived', data: reply.data, found };
    const failed = failure(reply);
    // It may be gone by now: the next press looks for it again.
    if (failed.state === 'refused') arrived = null;
    return failed;
  }

  async function noteEarlier(look: Look<Piece>): Promise<void> {
    lookedAt = Date.now();
    const latest = await look();
    // It may have been sent meanwhile, and be among them.
    const isAmongThem = latest?.some((one) => tries.unanswered.some((own) => saySame(one, own)));
    if (latest && !isAmongThem) tries = { ...tries, earlier: tries.earlier ?? idsOf(latest) };
  }

  return {
    /** Notes what is there already, while the piece is still being written. Ask as often as you like. */
    prepare(look: Look<Piece>): void {
      if (!tries.earlier && Date.now() >= lookedAt + LOOKS_AGAIN_AFTER_MS) void noteEarlier(look);
    },

    /** `isWanted`: its writer may give it up during the look. */
    async deliver(way: Way<Piece>, isWanted: () => boolean): Promise<Delivery<Piece>> {
      if (arrived) return amend(way, arrived);
      if (way.look && tries.unanswered.length > 0) {
        const latest = await way.look();
        if (!isWanted()) return { state: 'refused', message: '' };
        const step = nextStep(tries, latest);
        if (step.to === 'take') return amend(way, step.found);
        if (step.to === 'warn') {
          tries = { ...tries, isWarned: true };
          return { state: 'unanswered', message: MAY_HAVE_ARRIVED };
        }
        tries = { ...tries, earlier: latest ? idsOf(latest) : tries.earlier, isWarned: false };
      }
      const { earlier, unanswered } = tries;
      // Nobody could say so far. It goes ahead of the piece, which doesn't wait for the answer.
      if (way.look && !earlier) void noteEarlier(way.look);
      tries = { ...tries, unanswered: [...unanswered, way.words] };
      sentMore = way.more;
      const reply = await way.send();
      if (reply.status) return { state: 'arrived', data: reply.data };
      const failed = failure(reply);
      // An earlier try may still arrive.
      if (failed.state === 'refused') tries = { ...tries, unanswered };
      return failed;
    },
  };
}

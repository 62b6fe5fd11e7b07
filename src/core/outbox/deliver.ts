import { isRefused, type ReadResult, type WriteResult } from '@/core/net/results';

import { readsAs, saySame, type Found, type Words } from './words';

type Reply = ReadResult<unknown> | WriteResult<unknown>;

type Look<Kind> = () => Promise<readonly Kind[] | null>;

/** The way of one kind of writing to the backend. Each of its requests resolves, whatever happens. */
export interface Way<Kind extends Found> {
  words: Words;
  send: () => Promise<Reply>;
  /**
   * What its writer has sent to the same target, the latest at least; null when nobody could say. Left out
   * where it does no harm to send the same twice, such as a change of what is there.
   */
  look?: Look<Kind>;
  /** Changes what has arrived into what its writer has made of it since. Some kinds can't be changed. */
  amend?: (found: Kind) => Promise<Reply>;
  /** There is room for one alone, such as an order's review: what is there is it, whatever it says. */
  isOnlyOne?: boolean;
}

export type Delivery<Kind extends Found> =
  /** `data` is the reply, or what was found; `isOlder` when that says something else and can't be changed. */
  | { state: 'arrived'; data: unknown; found?: Kind; isOlder?: boolean }
  /** `message` is for the writer; empty when they have given it up meanwhile. */
  | { state: 'refused' | 'unanswered'; message: string };

const MAY_HAVE_ARRIVED =
  'This may have arrived already, but there’s no telling right now. The next press looks again, or sends it once more.';
const EARLIER_HAS_ARRIVED =
  'What you sent from here before has arrived after all. The next press sends this, too.';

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

interface Try {
  words: Words;
  /** Its writer has left it since: what they write by now is something new, and corrects nothing. */
  isOver?: boolean;
}

/**
 * The memory of one piece of writing, which goes wherever the piece goes. On a train it is often only the
 * reply that gets lost: the next press then looks first whether the piece has arrived. What is there stays,
 * and only a correction changes it. A request that arrives after that look can still double: only the
 * backend could prevent it.
 */
export function createDelivery<Kind extends Found = Found>() {
  /** What its writer had sent to the same target before the first try; null while nobody could say. */
  let earlier: ReadonlySet<string> | null = null;
  /** All that went out without an answer: any of it may have arrived. */
  let tries: readonly Try[] = [];
  /** Its writer knows that the next press sends it, whatever may be there already. */
  let isWarned = false;
  let lookedAt = -Infinity;

  async function noteEarlier(look: Look<Kind>): Promise<void> {
    lookedAt = Date.now();
    const latest = await look();
    // It may have been sent meanwhile, and be among them.
    const isAmongThem = latest?.some((one) => tries.some(({ words }) => readsAs(one, words)));
    if (latest && !isAmongThem) earlier ??= idsOf(latest);
  }

  /** What has arrived of it, if anything. Null when nobody can tell. */
  function find({ words, amend, isOnlyOne }: Way<Kind>, latest: readonly Kind[] | null) {
    if (!latest) return null;
    const triesOf = (one: Kind) => tries.filter((tried) => isOnlyOne || readsAs(one, tried.words));
    const arrived = latest.filter(
      (one) => !earlier?.has(String(one.id)) && triesOf(one).length > 0,
    );
    if (!earlier && arrived.length > 0) return null;
    const found = arrived.find((one) => readsAs(one, words)) ?? arrived[0];
    const from = found ? triesOf(found) : [];
    return {
      found,
      /** It says all that its writer wants. */
      isDone:
        found !== undefined &&
        from.every((tried) => saySame(tried.words, words)) &&
        // The only one may come from another phone.
        (!amend || readsAs(found, words)),
      isOver: from.some(({ isOver }) => isOver),
    };
  }

  function warn(state: 'refused' | 'unanswered', message: string): Delivery<Kind> {
    isWarned = true;
    return { state, message };
  }

  async function request(words: Words, send: () => Promise<Reply>): Promise<Delivery<Kind>> {
    tries = [...tries, { words }];
    const reply = await send();
    if (reply.status) return { state: 'arrived', data: reply.data };
    const failed = failure(reply);
    // An earlier try may still arrive.
    if (failed.state === 'refused') tries = tries.slice(0, -1);
    return failed;
  }

  return {
    /** Notes what is there already, while the piece is still being written. Ask as often as you like. */
    prepare(look: Look<Kind>): void {
      if (!earlier && Date.now() >= lookedAt + LOOKS_AGAIN_AFTER_MS) void noteEarlier(look);
    },

    /** Its writer has left what was sent so far. */
    beginAnew(): void {
      tries = tries.map(({ words }) => ({ words, isOver: true }));
    },

    /** `isWanted`: its writer may give it up during the look. */
    async deliver(way: Way<Kind>, isWanted: () => boolean): Promise<Delivery<Kind>> {
      const { words, send, look, amend, isOnlyOne } = way;
      // Nothing was there before it.
      if (isOnlyOne) earlier ??= new Set();
      if (look && tries.length > 0) {
        const latest = await look();
        if (!isWanted()) return { state: 'refused', message: '' };
        const arrived = find(way, latest);
        if (!arrived && !isWarned) return warn('unanswered', MAY_HAVE_ARRIVED);
        isWarned = false;
        const { found, isDone, isOver } = arrived ?? {};
        if (isDone) return { state: 'arrived', data: found, found };
        if (found && amend && (isOnlyOne || !isOver)) {
          const sent = await request(words, () => amend(found));
          return sent.state === 'arrived' ? { ...sent, found } : sent;
        }
        if (found && isOnlyOne) return { state: 'arrived', data: found, found, isOlder: true };
        if (latest) {
          earlier = idsOf(latest);
          tries = tries.filter((tried) => !tried.isOver);
        }
        if (found) return warn('refused', EARLIER_HAS_ARRIVED);
      }
      // Nobody could say so far. It goes ahead of the piece, which doesn't wait for the answer.
      if (look && !earlier) void noteEarlier(look);
      return request(words, send);
    },

    /** After a lost reply, whether it is there all the same. */
    async lookAgain(way: Way<Kind>): Promise<Extract<Delivery<Kind>, { state: 'arrived' }> | null> {
      const { found, isDone } = (way.look && find(way, await way.look())) ?? {};
      return isDone ? { state: 'arrived', data: found, found } : null;
    },
  };
}

import { onPersonLeft } from '@/core/session/person';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { createWatched, type Watched } from '@/platform/watched';

import { createDelivery, type Delivery, type Way } from './deliver';
import type { Found } from './words';

/**
 * What people write for others, until it has arrived: posts, questions, comments, notes. Each piece has an
 * identity of its own and a key that tells where it belongs, so a second press sends nothing twice, and nothing
 * is lost when its page goes first. It lives in memory, for the person who wrote it.
 */

type PieceState =
  | 'written'
  /** On its way; its words stay as they were sent. */
  | 'sending'
  /** It may have arrived. */
  | 'unanswered'
  | 'refused';

interface PieceNow<Content> {
  /** All that its page shows: words with mentions, pictures, what it replies to. */
  content: Content;
  state: PieceState;
  /** It says something else than it began with. */
  isTouched: boolean;
}

export interface Piece<Content, Kind extends Found = Found> extends Watched<PieceNow<Content>> {
  write: (content: Content) => void;
  /** Asked while it is written: see `createDelivery`. */
  prepare: (look: NonNullable<Way<Kind>['look']>) => void;
  /**
   * `unsent` tells what failed and where it waits, should its page have gone by then. A press while it is on
   * its way changes nothing.
   */
  send: (way: Way<Kind>, unsent: string) => Promise<Delivery<Kind>>;
  /**
   * A page shows it from now on, and no other does. What this returns is for when the page goes: what was
   * written stays, and is there when the page is next opened. Whoever holds it on another `visit` than before
   * has left what they sent: they write something new, and correct nothing.
   */
  hold: (visit?: object) => () => void;
  /** Its writer gives it up, or all that it needed has been done. Nothing of it goes out any more. */
  drop: () => void;
  /** Aborted once nobody needs what belongs to it any more, such as the copies of its photos. */
  gone: AbortSignal;
}

export interface PieceOptions<Content> {
  /** Whether two contents say the same. */
  isSame?: (one: Content, other: Content) => boolean;
  /** Whether its field is empty: what comes next is something new, and corrects nothing. */
  isBlank?: (content: Content) => boolean;
  /** Begins another one, although something waits. */
  isNew?: boolean;
  /** Takes the one that was put aside last, not first, where several wait. */
  isLatest?: boolean;
  /** See `hold`: for a page that is one step of several. */
  visit?: object;
}

interface Kept {
  /** Of whatever waits under its key. */
  piece: Pick<Piece<unknown>, 'current' | 'drop'>;
  isHeld: boolean;
}

/** By the key under which they wait, in the order in which they were put aside. */
const pieces = new Map<string, readonly Kept[]>();
const piecesAt = (key: string) => pieces.get(key) ?? [];
onPersonLeft(() => [...pieces.values()].flat().forEach(({ piece }) => piece.drop()));

/** What is on its way still waits for its answer, not for its writer. */
const isWaiting = ({ piece, isHeld }: Kept) => !isHeld && piece.current().state !== 'sending';

/** Whether something waits under a key for its writer's return. */
export const hasWaiting = (key: string): boolean => piecesAt(key).some(isWaiting);

/** The piece that waits under a key, or a new one. Components use `usePiece`. */
export function takePiece<Content, Kind extends Found = Found>(
  key: string,
  begin: () => Content,
  options: PieceOptions<Content> = {},
): Piece<Content, Kind> {
  const { isNew = false, isLatest = false } = options;
  const all = isNew ? [] : piecesAt(key).filter(isWaiting);
  const waiting = all.at(isLatest ? -1 : 0);
  return waiting ? (waiting.piece as Piece<Content, Kind>) : createPiece(key, begin(), options);
}

function createPiece<Content, Kind extends Found>(
  key: string,
  begun: Content,
  { isSame = Object.is, isBlank = (content) => content === '' }: PieceOptions<Content>,
): Piece<Content, Kind> {
  const { current, subscribe, put } = createWatched<PieceNow<Content>>({
    content: begun,
    state: 'written',
    isTouched: false,
  });
  const delivery = createDelivery<Kind>();
  const end = new AbortController();
  let underWay: Promise<Delivery<Kind>> | null = null;
  let isDropped = false;
  let lastVisit: object | undefined;

  const others = () => piecesAt(key).filter((one) => one !== kept);
  function keep(): void {
    if (!isDropped) pieces.set(key, [...others(), kept]);
  }

  async function deliver(way: Way<Kind>, unsent: string): Promise<Delivery<Kind>> {
    keep();
    put({ ...current(), state: 'sending' });
    const isLeft = () => !isDropped && !kept.isHeld;
    let sent = await delivery.deliver(way, () => !isDropped);
    // Nobody is there for the next press, and most such pieces have arrived.
    if (sent.state === 'unanswered' && isLeft()) sent = (await delivery.lookAgain(way)) ?? sent;
    if (sent.state === 'arrived') {
      drop();
      return sent;
    }
    put({ ...current(), state: sent.state });
    if (isLeft()) showToastMessage({ type: AlertType.Error, message: unsent });
    return sent;
  }

  const piece: Piece<Content, Kind> = {
    current,
    subscribe,
    write(content) {
      if (isBlank(content)) delivery.beginAnew();
      put({ ...current(), content, isTouched: !isSame(content, begun) });
    },
    prepare: delivery.prepare,
    send(way, unsent) {
      underWay ??= deliver(way, unsent).finally(() => {
        underWay = null;
      });
      return underWay;
    },
    hold(visit = {}) {
      if (visit !== lastVisit) delivery.beginAnew();
      lastVisit = visit;
      kept.isHeld = true;
      keep();
      return () => {
        kept.isHeld = false;
        const { content, state, isTouched } = current();
        const hasNothing = !isTouched && (state === 'written' || isBlank(content));
        if (isDropped || (hasNothing && state !== 'sending')) drop();
        else keep();
      };
    },
    drop,
    gone: end.signal,
  };
  const kept: Kept = { piece, isHeld: false };

  function drop(): void {
    isDropped = true;
    if (others().length > 0) pieces.set(key, others());
    else pieces.delete(key);
    // Its page still shows what belongs to it.
    if (!kept.isHeld) end.abort();
  }
  return piece;
}

import { onPersonLeft } from '@/core/session/person';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { createWatched, type Watched } from '@/platform/watched';

import { createDelivery, type Delivery, type Way } from './deliver';
import type { Found } from './nextStep';

/**
 * What people write for others, until it has arrived: posts, questions, comments, notes. Each piece has an
 * identity of its own and knows where it belongs, so a second press sends nothing twice, and nothing is
 * lost when its page goes first. It lives in memory, for the person who wrote it.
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
   * written stays, and is there when the page is next opened.
   */
  hold: () => () => void;
  /** Its writer gives it up, or all that it needed has been done. Nothing of it goes out any more. */
  drop: () => void;
  /** Aborted once nobody needs what belongs to it any more, such as the copies of its photos. */
  gone: AbortSignal;
}

export interface PieceOptions<Content> {
  /** Whether two contents say the same. */
  isSame?: (one: Content, other: Content) => boolean;
  /** Another one, although something waits there. */
  isNew?: boolean;
  /** Of several that wait the one that was put aside last, not first. */
  isLatest?: boolean;
}

interface Kept {
  /** Of whatever its place holds. */
  piece: Pick<Piece<unknown>, 'current' | 'drop'>;
  isHeld: boolean;
}

/** By the place where they belong. What waits there stands in the order in which it was put aside. */
const places = new Map<string, readonly Kept[]>();
const piecesAt = (place: string) => places.get(place) ?? [];
onPersonLeft(() => [...places.values()].flat().forEach(({ piece }) => piece.drop()));

/** What is on its way still waits for its answer, not for its writer. */
const isWaiting = ({ piece, isHeld }: Kept) => !isHeld && piece.current().state !== 'sending';

/** Whether something waits at a place for its writer's return. */
export const hasWaiting = (place: string): boolean => piecesAt(place).some(isWaiting);

/** The piece that waits at a place, or a new one. Components use `usePiece`. */
export function takePiece<Content, Kind extends Found = Found>(
  place: string,
  begin: () => Content,
  { isSame = Object.is, isNew = false, isLatest = false }: PieceOptions<Content> = {},
): Piece<Content, Kind> {
  const all = isNew ? [] : piecesAt(place).filter(isWaiting);
  const waiting = all.at(isLatest ? -1 : 0);
  return waiting ? (waiting.piece as Piece<Content, Kind>) : createPiece(place, begin(), isSame);
}

function createPiece<Content, Kind extends Found>(
  place: string,
  begun: Content,
  isSame: (one: Content, other: Content) => boolean,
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

  const others = () => piecesAt(place).filter((one) => one !== kept);
  function keep(): void {
    if (!isDropped) places.set(place, [...others(), kept]);
  }

  async function deliver(way: Way<Kind>, unsent: string): Promise<Delivery<Kind>> {
    keep();
    put({ ...current(), state: 'sending' });
    const sent = await delivery.deliver(way, () => !isDropped);
    if (sent.state === 'arrived') {
      drop();
      return sent;
    }
    put({ ...current(), state: sent.state });
    if (!isDropped && !kept.isHeld) showToastMessage({ type: AlertType.Error, message: unsent });
    return sent;
  }

  const piece: Piece<Content, Kind> = {
    current,
    subscribe,
    write: (content) => put({ ...current(), content, isTouched: !isSame(content, begun) }),
    prepare: delivery.prepare,
    send(way, unsent) {
      underWay ??= deliver(way, unsent).finally(() => {
        underWay = null;
      });
      return underWay;
    },
    hold() {
      kept.isHeld = true;
      keep();
      return () => {
        kept.isHeld = false;
        const { state, isTouched } = current();
        if (isDropped || (state === 'written' && !isTouched)) drop();
        else keep();
      };
    },
    drop,
    gone: end.signal,
  };
  const kept: Kept = { piece, isHeld: false };

  function drop(): void {
    isDropped = true;
    if (others().length > 0) places.set(place, others());
    else places.delete(place);
    // Its page still shows what belongs to it.
    if (!kept.isHeld) end.abort();
  }
  return piece;
}

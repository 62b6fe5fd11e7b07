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
}

export interface Piece<Content, Kind extends Found = Found> extends Watched<PieceNow<Content>> {
  write: (content: Content) => void;
  /** Asked while it is written: see `createDelivery`. */
  prepare: (look: Way<Kind>['look']) => void;
  /** `unsent` tells what failed and where it waits, should its page have gone by then. */
  send: (way: Way<Kind>, unsent: string) => Promise<Delivery<Kind>>;
  /** Its page goes. What was written stays, and is there when the page is next opened. */
  release: () => void;
  /** Its writer gives it up, or all that it needed has been done. */
  drop: () => void;
}

interface Kept {
  /** Of whatever its place holds. */
  piece: Pick<Piece<unknown>, 'current'>;
  isHeld: boolean;
}

/** By the place where they belong, the oldest first. */
const places = new Map<string, Kept[]>();
onPersonLeft(() => places.clear());

/** What is on its way still waits for its answer, not for its writer. */
const isWaiting = ({ piece, isHeld }: Kept) => !isHeld && piece.current().state !== 'sending';

/** The piece that waits at a place, or a new one that begins with `content`. One page holds it at a time. */
export function takePiece<Content, Kind extends Found = Found>(
  place: string,
  content: Content,
): Piece<Content, Kind> {
  const waiting = places.get(place)?.find(isWaiting);
  if (waiting) {
    waiting.isHeld = true;
    return waiting.piece as Piece<Content, Kind>;
  }
  return createPiece(place, content);
}

/** Whether something waits at a place for its writer's return. */
export const hasWaiting = (place: string): boolean => places.get(place)?.some(isWaiting) ?? false;

function createPiece<Content, Kind extends Found>(
  place: string,
  begun: Content,
): Piece<Content, Kind> {
  const { current, subscribe, put } = createWatched<PieceNow<Content>>({
    content: begun,
    state: 'written',
  });
  const delivery = createDelivery<Kind>();

  const piece: Piece<Content, Kind> = {
    current,
    subscribe,
    write: (content) => put({ ...current(), content }),
    prepare: delivery.prepare,
    async send(way, unsent) {
      put({ ...current(), state: 'sending' });
      const sent = await delivery.deliver(way);
      if (sent.state === 'arrived') {
        drop();
        return sent;
      }
      put({ ...current(), state: sent.state });
      if (isKept() && !kept.isHeld) showToastMessage({ type: AlertType.Error, message: unsent });
      return sent;
    },
    release() {
      kept.isHeld = false;
      const { content, state } = current();
      if (content === begun && state === 'written') drop();
    },
    drop,
  };
  const kept: Kept = { piece, isHeld: true };
  places.set(place, [...(places.get(place) ?? []), kept]);

  const isKept = () => places.get(place)?.includes(kept) ?? false;
  function drop(): void {
    const others = places.get(place)?.filter((one) => one !== kept) ?? [];
    if (others.length > 0) places.set(place, others);
    else places.delete(place);
  }
  return piece;
}

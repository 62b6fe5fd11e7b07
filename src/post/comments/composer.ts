import { createPlaces, type TextWithPlaces } from '@/compose/mentions/places';
import { hasWaiting, takePiece, type Piece, type PieceOptions } from '@/core/outbox/outbox';
import { toEditorText } from '@/core/text/editorMarkup';
import { mentionsOf } from '@/core/text/mentions';
import { createWatched } from '@/platform/watched';

import type { Comment } from '../types';

export interface Draft extends TextWithPlaces {
  /** The comment that it replies to, or under which the edited reply stands. */
  replyTo: Comment | null;
  /** The comment or reply that it takes the place of. */
  editing: Comment | null;
}

export type CommentPiece = Piece<Draft, Comment>;

/** For everything that somebody has begun to write under a post. */
export const keyUnder = (slug: string): string => `under ${slug}`;

export const beginDraft = (draft: Partial<Draft> = {}): Draft => ({
  text: '',
  replyTo: null,
  editing: null,
  places: createPlaces(),
  ...draft,
});

const isBlank = ({ text }: Draft) => !text.trim();
const isSame = (one: Draft, other: Draft) => one.text.trim() === other.text.trim();

/**
 * The field under a post. One piece of writing stands in it; others are on their way, or wait for room:
 * what has failed, and what was half-written when its author turned to an older comment.
 */
export function createComposer(slug: string) {
  const key = keyUnder(slug);
  const take = (options: PieceOptions<Draft>, draft?: Partial<Draft>): CommentPiece =>
    takePiece(key, () => beginDraft(draft), { isSame, isBlank, ...options });
  const begin = (draft?: Partial<Draft>) => take({ isNew: true }, draft);
  /** What its author has left last, if anything waits. */
  const resume = () => take({ isLatest: true });

  let isOpen = false;
  /** From when its page comes to the front until it no longer is. */
  let visit = {};
  let piece = resume();
  let release = () => {};
  /** Each with what lets go of it. */
  const sent = new Map<CommentPiece, () => void>();
  let underWay: readonly Draft[] = [];

  const look = () => ({
    draft: piece.current().content,
    /** The oldest first. */
    underWay,
    /** Another text that waits to be sent. */
    other: isOpen && hasWaiting(key) ? take({}).current().content.text : null,
  });
  const { current, subscribe, put } = createWatched(look());
  const show = () => put(look());

  function letGo(): void {
    if (isBlank(piece.current().content)) piece.drop();
    release();
  }

  function turnTo(next: CommentPiece): void {
    letGo();
    piece = next;
    release = next.hold(visit);
    show();
  }

  function change(changes: Partial<Draft>): void {
    piece.write({ ...piece.current().content, ...changes });
    show();
  }

  function clear(): void {
    piece.drop();
    turnTo(resume());
  }

  return {
    current,
    subscribe,
    isOpen: () => isOpen,
    /**
     * Its page is in front from now on. What this returns is for when it no longer is: then the same post may
     * be open elsewhere, and what waits here is there.
     */
    open() {
      isOpen = true;
      visit = {};
      const { content, state, isTouched } = piece.current();
      if (piece.gone.aborted || state === 'sending') {
        const isAimed = !isTouched && (content.replyTo || content.editing);
        piece = isAimed ? begin(content) : resume();
      }
      release = piece.hold(visit);
      for (const one of sent.keys()) sent.set(one, one.hold(visit));
      show();
      return () => {
        isOpen = false;
        letGo();
        sent.forEach((letGoOf) => letGoOf());
      };
    },
    write: (text: string) => change({ text }),
    /** See `createDelivery`. */
    prepare: (earlier: () => Promise<readonly Comment[] | null>) => piece.prepare(earlier),
    /** Gives up what stands in the field. */
    clear,
    /** Puts another one in its place that waits. */
    turnToOther: () => turnTo(take({})),
    /** Takes along what was written so far, unless that has a target of its own already. */
    reply(replyTo: Comment): void {
      const { content, state } = piece.current();
      if (content.replyTo?.id === replyTo.id && !content.editing) return;
      if (content.editing || state !== 'written') turnTo(begin({ replyTo }));
      else change({ replyTo });
    },
    edit(comment: Comment, parent: Comment | null): void {
      if (piece.current().content.editing?.id === comment.id) return;
      const text = toEditorText(comment.body, mentionsOf(comment));
      turnTo(begin({ text, replyTo: parent, editing: comment }));
    },
    /** A comment is gone: nobody can change or answer it any more. A half-written reply stands for itself. */
    forget({ id }: Comment): void {
      const { content, state } = piece.current();
      if (![content.replyTo?.id, content.editing?.id].includes(id)) return;
      if (content.editing || state !== 'written') clear();
      else change({ replyTo: null });
    },
    /** Hands over what is to be sent and leaves nothing behind, so that a second press sends nothing. */
    handOver(): CommentPiece | null {
      const { content } = piece.current();
      if (isBlank(content)) {
        if (content.editing && !content.replyTo) clear();
        return null;
      }
      const taken = piece;
      sent.set(taken, release);
      underWay = [...underWay, content];
      piece = begin();
      release = piece.hold(visit);
      show();
      return taken;
    },
    /** It has arrived, or waits from now on. Whatever waits comes back once there is room for it. */
    settle(taken: CommentPiece): void {
      sent.get(taken)?.();
      sent.delete(taken);
      underWay = [...sent.keys()].map((one) => one.current().content);
      const { content } = piece.current();
      const isFree = isBlank(content) && !content.replyTo && !content.editing;
      if (isOpen && isFree) turnTo(resume());
      else show();
    },
  };
}

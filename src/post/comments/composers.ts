import { createPlaces } from '@/compose/mentions/places';
import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import { toEditorText } from '@/core/text/editorMarkup';
import { mentionsOf } from '@/core/text/mentions';
import { createWatched } from '@/platform/watched';

import type { Comment } from '../types';

export interface Draft {
  /** With mentions as `@[Bademiya](12)`. */
  text: string;
  /** The comment that it replies to, or under which the edited reply stands. */
  replyTo: Comment | null;
  /** The comment or reply that it takes the place of. */
  editing: Comment | null;
}

const EMPTY: Draft = { text: '', replyTo: null, editing: null };

const isUntouched = ({ text, replyTo, editing }: Draft) => !text.trim() && !replyTo && !editing;

/** What is being written under a post. */
function createComposer() {
  const { current, subscribe, put } = createWatched(EMPTY);
  const unsent: Draft[] = [];

  return {
    places: createPlaces(),
    current,
    subscribe,
    write: (text: string) => put({ ...current(), text }),
    clear: () => put(EMPTY),
    /** Keeps what was written so far, unless that was about another text. */
    reply(replyTo: Comment): void {
      const { text, editing } = current();
      put({ text: editing ? '' : text, replyTo, editing: null });
    },
    edit: (comment: Comment, parent: Comment | null) =>
      put({
        text: toEditorText(comment.body, mentionsOf(comment)),
        replyTo: parent,
        editing: comment,
      }),
    /** A comment is gone: nobody can reply to it or change it any more. */
    forget({ id }: Comment): void {
      const { replyTo, editing } = current();
      if (replyTo?.id === id || editing?.id === id) put(EMPTY);
    },
    /** Hands over what is to be sent and leaves nothing behind, so that nobody can send it twice. */
    take(): Draft | null {
      const taken = current();
      const isBlank = !taken.text.trim();
      if (!isBlank || (taken.editing && !taken.replyTo)) put(EMPTY);
      return isBlank ? null : taken;
    },
    /** After each send. What has failed comes back once there is room for it. */
    settle(failed?: Draft): void {
      if (failed) unsent.push(failed);
      if (!isUntouched(current())) return;
      const next = unsent.shift();
      if (next) put(next);
    },
  };
}

type Composer = ReturnType<typeof createComposer>;

/** Texts that wait for their writer's return, from another post or the sign-in for example. */
const waiting = new Map<string, Composer>();
onSessionEnd(() => waiting.clear());

export function composerOf(slug: string): Composer {
  const kept = waiting.get(slug);
  if (kept) return kept;
  const composer = createComposer();
  const session = sessionNumber();
  composer.subscribe(() => {
    if (composer.current().text && session === sessionNumber()) keepComposer(slug, composer);
  });
  return composer;
}

/** From now on the text is there again whenever the post is opened. */
export const keepComposer = (slug: string, composer: Composer): void =>
  void waiting.set(slug, composer);

import { useEffect } from 'react';

import type { PieceOptions } from '@/core/outbox/outbox';
import { usePiece } from '@/core/outbox/usePiece';
import type { FeedPost, PickedMedia, PostType } from '@/core/store/socialTypes';
import { toStoredText } from '@/core/text/editorMarkup';

import { fetchOwnPosts } from './fetchOwnPosts';
import { createPlaces, type TextWithPlaces } from './mentions/places';

/** The key of new posts, whichever page they were written on. */
export const NEW_POST = 'post';

interface Draft extends TextWithPlaces {
  files: readonly PickedMedia[];
}

interface Options extends Pick<PieceOptions<Draft>, 'isNew'> {
  /** Under which it waits, should its page go first. */
  key: string;
  text?: string;
  files?: readonly PickedMedia[];
  /** What becomes of it. Left out for what is there already and only changes. */
  type?: PostType;
}

const isBlank = ({ text }: Draft) => text.trim() === '';
const namesOf = ({ files }: Draft) => files.map(({ fileName }) => fileName).join();

const isSame = (one: Draft, other: Draft): boolean =>
  one.text.trim() === other.text.trim() && namesOf(one) === namesOf(other);

/** A post or question while it is written. It begins with `text` and `files`, or with what waits. */
export function useDraft({ key, text = '', files = [], type, isNew }: Options) {
  const { piece, content, state, isTouched } = usePiece<Draft, FeedPost>(
    key,
    () => ({ text, files, places: createPlaces() }),
    { isSame, isBlank, isNew },
  );
  const { places } = content;
  const change = (changes: Partial<Draft>) =>
    piece.write({ ...piece.current().content, ...changes });

  useEffect(() => {
    if (type && !isBlank(content)) piece.prepare(() => fetchOwnPosts(type));
  }, [piece, type, content]);

  return {
    piece,
    isTouched,
    /** It gets to the neighbourhood whether or not its writer stays. */
    isOut: state === 'sending',
    content: content.text,
    setContent: (edited: string) => change({ text: edited }),
    files: content.files,
    setFiles: (changed: readonly PickedMedia[]) => change({ files: changed }),
    registerNewMerchant: places.resolve,
    /** The restaurant that a place has become, once `getBody` has answered. */
    restaurantOf: places.idOf,
    /** The text to send, with the restaurants that its places have become. */
    async getBody(): Promise<string> {
      await places.settled();
      return toStoredText(piece.current().content.text, { resolveId: places.idOf });
    },
  };
}

export type DraftControls = ReturnType<typeof useDraft>;

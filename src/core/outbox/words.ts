import type { Id } from '@/core/store/types';
import { editorPieces } from '@/core/text/editorMarkup';
import { mentionToken, readMarkup } from '@/core/text/markup';
import { mentionFinder, mentionsOf, type MarkedText } from '@/core/text/mentions';

interface WithMedia {
  media_data?: readonly { media_name?: string }[];
}

/** What a piece of writing says, as it stands in its field. */
export interface Words extends WithMedia {
  /** With mentions as `@[Bademiya](12)`. */
  text: string;
  /** Knows the restaurants that places of the map have become since. */
  places?: { idOf: (id: string) => Id };
  /** Whatever else it says, such as the restaurants of a list: nobody finds it by that. */
  more?: string;
}

/** A piece of writing that the backend has. */
export interface Found extends MarkedText, WithMedia {
  id: Id;
}

const mediaOf = ({ media_data: media = [] }: WithMedia): string =>
  media.map(({ media_name: name }) => name).join();

const allOf = ({ text, more = '', ...media }: Words): string =>
  JSON.stringify([text.trim(), mediaOf(media), more]);

/** Whether two say the very same. Outlets of a chain share a name, and differ in their ids. */
export const saySame = (one: Words, other: Words): boolean => allOf(one) === allOf(other);

/** Whether people read these words there. A mention is the same if its name or its id is. */
export function readsAs(found: Found, words: Words): boolean {
  const { text, places } = words;
  const pieces = editorPieces(text.trim());
  const idOf = (id: string) => places?.idOf(id) ?? id;
  const shownById = new Map(
    pieces.map(({ shown, mention }) => [
      mention && mention.trigger + idOf(String(mention.id)),
      shown,
    ]),
  );
  const findMention = mentionFinder(mentionsOf(found));
  const read = readMarkup(found.body ?? '').map((piece) => {
    if (piece.kind === 'text') return piece.text;
    if (piece.kind === 'link') return piece.address;
    const own = shownById.get((piece.type === 'Tag' ? '#' : '@') + piece.id);
    const mention = findMention(piece);
    // What nothing resolves stands in a field as it is stored.
    return own ?? (mention ? mention.trigger + mention.name : mentionToken(piece.type, piece.id));
  });
  const isSameText = read.join('').trim() === pieces.map(({ shown }) => shown).join('');
  return isSameText && mediaOf(found) === mediaOf(words);
}

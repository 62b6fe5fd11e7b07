import { handleAnchorTags } from './links';
import { mentionToken, readMarkup } from './markup';
import type { MentionsData } from './mentions';

/**
 * While a text is being written, a mention stands in it as `@[Bademiya](12)` or `#[brunch](7)`: the
 * name is there to be shown, the id to be stored.
 */
const MENTION = /([@#])\[([^[\]]*)\]\(([^()]*)\)/g;

export function editorMention(trigger: '@' | '#', name: string, id: number | string): string {
  // Brackets in a name would end the mention early.
  return `${trigger}[${name.replace(/[[\]]/g, '')}](${String(id).replace(/[()]/g, '')})`;
}

/** The text to send. `resolveId` may know a better id for a place that was picked from the map service. */
export function toStoredText(
  edited: string,
  resolveId: (id: string) => number | string = (id) => id,
): string {
  const withTokens = edited
    .trim()
    .replace(MENTION, (_, trigger: string, name: string, id: string) =>
      trigger === '#' ? mentionToken('Tag', id || name) : mentionToken('Restaurant', resolveId(id)),
    );
  return handleAnchorTags(withTokens);
}

/** A stored text ready for editing. Tags keep their tokens, which the server takes back as they are. */
export function toEditorText(stored: string, { Restaurant = {} }: MentionsData): string {
  return readMarkup(stored)
    .map((piece) => {
      if (piece.kind === 'text') return piece.text;
      if (piece.kind === 'link') return piece.address;
      const restaurant = piece.type === 'Restaurant' ? Restaurant[piece.id] : undefined;
      return restaurant
        ? editorMention('@', restaurant.name, restaurant.id)
        : mentionToken(piece.type, piece.id);
    })
    .join('');
}

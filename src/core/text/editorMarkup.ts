import { handleAnchorTags } from './links';
import { canNameTag, mentionToken, readMarkup } from './markup';
import { mentionFinder, type Mention, type MentionsData } from './mentions';

/**
 * While a text is being written, a mention stands in it as `@[Bademiya](12)` or `#[brunch](7)`: the
 * name is there to be shown, the id to be stored.
 */
const MENTION = /([@#])\[([^[\]]*)\]\(([^()]*)\)/g;

export function editorMention(
  trigger: Mention['trigger'],
  name: string,
  id: number | string,
): string {
  // Brackets in a name would end the mention early.
  return `${trigger}[${name.replace(/[[\]]/g, '')}](${String(id).replace(/[()]/g, '')})`;
}

/** A stretch of a text that is being written. */
interface EditorPiece {
  /** As it stands in the text. */
  markup: string;
  /** As its writer sees it: "@Bademiya". */
  shown: string;
  mention?: Mention;
}

export function editorPieces(edited: string): EditorPiece[] {
  const pieces: EditorPiece[] = [];
  const addText = (text: string) => {
    if (text) pieces.push({ markup: text, shown: text });
  };
  let end = 0;
  for (const { index, 0: markup, 1: trigger, 2: name = '', 3: id = '' } of edited.matchAll(
    MENTION,
  )) {
    addText(edited.slice(end, index));
    const mention = { trigger: trigger as Mention['trigger'], id, name };
    pieces.push({ markup, shown: trigger + name, mention });
    end = index + markup.length;
  }
  addText(edited.slice(end));
  return pieces;
}

interface StoredForm {
  /** May know a better id for a place that was picked from the map service. */
  resolveId?: (id: string) => number | string;
  /** Comments know no tags: whatever they mention is a restaurant. */
  onlyRestaurants?: boolean;
  /** Makes links of web addresses. */
  withLinks?: boolean;
}

/** The text to send. */
export function toStoredText(
  edited: string,
  { resolveId = (id) => id, onlyRestaurants = false, withLinks = true }: StoredForm = {},
): string {
  const withTokens = edited
    .trim()
    .replace(MENTION, (_, trigger: string, name: string, id: string) => {
      if (trigger === '@' || onlyRestaurants) return mentionToken('Restaurant', resolveId(id));
      // A made-up tag has its name for an id.
      const isMadeUp = !id || id === name;
      return isMadeUp && !canNameTag(name) ? `#${name}` : mentionToken('Tag', id || name);
    });
  return withLinks ? handleAnchorTags(withTokens) : withTokens;
}

/** A stored text ready for editing. A mention that nothing resolves keeps its token, and isn't lost. */
export function toEditorText(stored: string, mentions: MentionsData): string {
  const findMention = mentionFinder(mentions);
  const edited = readMarkup(stored)
    .map((piece) => {
      if (piece.kind === 'text') return piece.text;
      if (piece.kind === 'link') return piece.address;
      const mention = findMention(piece);
      return mention
        ? editorMention(mention.trigger, mention.name, mention.id)
        : mentionToken(piece.type, piece.id);
    })
    .join('')
    .trim();
  // Without a blank, the next word would stick to the name.
  return editorPieces(edited).at(-1)?.mention ? `${edited} ` : edited;
}

import { editorMention, editorPieces } from './editorMarkup';
import type { Mention } from './mentions';

/**
 * What typing does to a text with mentions. The field shows "@Bademiya" where the text holds
 * `@[Bademiya](12)`; positions are those of the field.
 */

export const shownText = (edited: string): string =>
  editorPieces(edited)
    .map(({ shown }) => shown)
    .join('');

/** The text behind a part of the field. A mention that is cut is no longer one. */
function textBetween(edited: string, start: number, end: number): string {
  let position = 0;
  return editorPieces(edited)
    .map(({ markup, shown }) => {
      const from = Math.max(start - position, 0);
      const to = Math.min(end - position, shown.length);
      position += shown.length;
      if (to <= from) return '';
      return to - from === shown.length ? markup : shown.slice(from, to);
    })
    .join('');
}

export interface Typed {
  text: string;
  /** Where the cursor is afterwards. */
  caret: number;
}

/** Puts a text in place of a part of the field. */
const replaceBetween = (edited: string, start: number, end: number, insert: string): Typed => ({
  text: textBetween(edited, 0, start) + insert + textBetween(edited, end, Infinity),
  caret: start + shownText(insert).length,
});

/** Takes over what the field holds now. */
export function applyTyping(edited: string, field: string): Typed {
  const before = shownText(edited);
  const shorter = Math.min(before.length, field.length);
  let same = 0;
  while (same < shorter && before[same] === field[same]) same += 1;
  let sameAtEnd = 0;
  while (sameAtEnd < shorter && before.at(-1 - sameAtEnd) === field.at(-1 - sameAtEnd)) {
    sameAtEnd += 1;
  }

  const changeFrom = (start: number): Typed => {
    const after = Math.min(sameAtEnd, shorter - start);
    return replaceBetween(
      edited,
      start,
      before.length - after,
      field.slice(start, field.length - after),
    );
  };
  const late = changeFrom(same);
  if (same + sameAtEnd <= shorter) return late;
  // One of two equal letters was typed or deleted: the one that leaves the mentions whole.
  const early = changeFrom(shorter - sameAtEnd);
  return early.text.length > late.text.length ? early : late;
}

/** What is being looked for: "bad" while somebody types "@bad". */
export interface Keyword {
  trigger: Mention['trigger'];
  word: string;
  /** Where its sign stands in the field. */
  start: number;
}

/** How many blanks a keyword may hold, for each sign that starts a mention here. */
export type Triggers = Partial<Record<Mention['trigger'], number>>;

const LETTER = /[\p{L}\p{M}\p{N}]$/u;

export function keywordAt(edited: string, caret: number, triggers: Triggers): Keyword | null {
  let position = 0;
  for (const { shown, mention } of editorPieces(edited)) {
    const end = position + shown.length;
    if (caret > end) {
      position = end;
      continue;
    }
    return mention ? null : keywordIn(shown.slice(0, caret - position), position, triggers);
  }
  return null;
}

function keywordIn(text: string, position: number, triggers: Triggers): Keyword | null {
  const signs = Object.keys(triggers) as Mention['trigger'][];
  const at = Math.max(...signs.map((sign) => text.lastIndexOf(sign)));
  // An "@" in the middle of a word belongs to an address.
  if (at < 0 || LETTER.test(text.slice(0, at))) return null;
  const trigger = text[at] as Mention['trigger'];
  const word = text.slice(at + 1);
  if (/^\s|\n/.test(word) || word.split(' ').length - 1 > (triggers[trigger] ?? 0)) return null;
  return { trigger, word, start: position + at };
}

/** Puts a mention, and a blank, in place of the keyword. */
export function insertMention(
  edited: string,
  { trigger, word, start }: Keyword,
  { id, name }: Pick<Mention, 'id' | 'name'>,
): Typed {
  const end = start + 1 + word.length;
  const hasBlank = shownText(edited)[end] === ' ';
  return replaceBetween(
    edited,
    start,
    hasBlank ? end + 1 : end,
    `${editorMention(trigger, name, id)} `,
  );
}

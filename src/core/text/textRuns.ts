import { readMarkup } from './markup';
import { mentionFinder, mentionsOf, type MarkedText, type PressedName } from './mentions';

/**
 * A stretch of text that is drawn in one way. Bold are the names of restaurants, those of tags with
 * their "#", and what stands between typed asterisks.
 */
export interface TextRun extends PressedName {
  kind: 'plain' | 'bold' | 'link';
}

/** A stored text in the order in which it is drawn. A mention that nothing resolves shows nothing. */
export function textRuns(stored: string, record: MarkedText, nested = false): TextRun[] {
  const findMention = mentionFinder(mentionsOf(record, nested));
  const runs: TextRun[] = [];
  let bold = false;
  for (const piece of readMarkup(stored)) {
    if (piece.kind === 'link') {
      runs.push({ kind: 'link', text: piece.address });
    } else if (piece.kind === 'mention') {
      const mention = findMention(piece);
      if (!mention) continue;
      const sign = mention.trigger === '#' ? '#' : '';
      runs.push({ kind: 'bold', text: sign + mention.name, mention });
    } else {
      piece.text.split('*').forEach((text, index) => {
        if (index > 0) bold = !bold;
        if (text) runs.push({ kind: bold ? 'bold' : 'plain', text });
      });
    }
  }
  return runs;
}

/** The text of a post or comment in one line of analytics or on a card. */
export const getPostTitle = (record: MarkedText): string =>
  textRuns(record.body ?? '', record)
    .map(({ text }) => text)
    .join('');

/**
 * Posts and comments are stored as plain text with tokens in it:
 *
 *     <!Restaurant-12>            a restaurant, by id
 *     <!Tag-7>, <!Tag-streetfood> a tag, by id or, when its writer made it up, by name
 *     <!Link-[https://a.com/b]>   a web address as typed
 *
 * Everything else is literal, whatever it looks like. A token never holds a "<", so a stray one
 * can't swallow the tokens after it, and reading takes one pass however the text is made.
 */
export const LINK_TOKEN = /<!Link-\[([^\s<]+?)\]>/g;
const ID = '[\\p{L}\\p{M}\\p{N}]+';
const TOKEN = new RegExp(`${LINK_TOKEN.source}|<!([A-Za-z][^<>[]*)-(${ID})>`, 'gu');
const WHOLE_ID = new RegExp(`^${ID}$`, 'u');

/**
 * Whether a tag that somebody makes up can be stored by its name: a token has to hold it, and digits alone
 * would be the id of another tag.
 */
export const canNameTag = (name: string): boolean => WHOLE_ID.test(name) && !/^\p{N}+$/u.test(name);

export interface MentionToken {
  kind: 'mention';
  /** "Restaurant", "Tag" … */
  type: string;
  id: string;
}

type MarkupPiece =
  { kind: 'text'; text: string } | { kind: 'link'; address: string } | MentionToken;

export function readMarkup(stored: string): MarkupPiece[] {
  const pieces: MarkupPiece[] = [];
  let end = 0;
  for (const match of stored.matchAll(TOKEN)) {
    if (match.index > end) pieces.push({ kind: 'text', text: stored.slice(end, match.index) });
    const [token, address, type = '', id = ''] = match;
    pieces.push(address ? { kind: 'link', address } : { kind: 'mention', type, id });
    end = match.index + token.length;
  }
  if (end < stored.length) pieces.push({ kind: 'text', text: stored.slice(end) });
  return pieces;
}

export const linkToken = (address: string): string => `<!Link-[${address}]>`;
export const mentionToken = (type: string, id: number | string): string => `<!${type}-${id}>`;

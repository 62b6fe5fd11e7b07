import { LINK_TOKEN, linkToken } from './markup';

/**
 * What counts as an address without "http" in front: a domain with a path, a plain domain before a
 * space, or a domain of three parts. Each form starts at most two characters before its first dot,
 * which keeps the search linear; `startOfDomain` finds where the domain really begins.
 */
const DOMAIN =
  /[A-Za-z]\.[A-Za-z]{2,}(?:\.[A-Za-z]{2,})?\/[A-Za-z0-9]{2}|[A-Za-z]{2}\.[A-Za-z]{2,}(?:\.[A-Za-z]{2,})? |[A-Za-z0-9]{2}\.[A-Za-z0-9]{2,}\.[A-Za-z0-9]{2}/;
const WITH_SCHEME = /https?:\/\/[A-Za-z0-9]/i;
const PART_OF_DOMAIN = /[A-Za-z0-9][.-]?$/;

/** Tokens, also unreadable ones such as a tag with a line in its name, and words up to a "<". */
const TOKENS_AND_WORDS = new RegExp(`${LINK_TOKEN.source}|<![^<>]*>|[^\\s<]+`, 'g');

function startOfDomain(word: string, inside: number): number {
  let start = inside;
  while (PART_OF_DOMAIN.test(word.slice(Math.max(start - 2, 0), start))) start -= 1;
  return start;
}

function startOfAddress(word: string, next: string): number {
  const scheme = word.search(WITH_SCHEME);
  const inDomain = (word + next).search(DOMAIN);
  if (inDomain < 0 || (scheme >= 0 && scheme <= inDomain)) return scheme;
  return startOfDomain(word, inDomain);
}

/**
 * Makes the web addresses of a text into links, each with all that follows it up to the next white
 * space, as every text is stored. The space at the end belongs to the stored form.
 */
export function handleAnchorTags(text: string): string {
  const spaced = `${text} `;
  return spaced.replace(TOKENS_AND_WORDS, (word, ...[, position]: [unknown, number]) => {
    if (word.startsWith('<')) return word;
    const start = startOfAddress(word, spaced.charAt(position + word.length));
    return start < 0 ? word : word.slice(0, start) + linkToken(word.slice(start));
  });
}

/** The first web address with "http" in front. */
export const getShareLink = (text = ''): string | null =>
  /\bhttps?:\/\/\S*/i.exec(text)?.[0] ?? null;

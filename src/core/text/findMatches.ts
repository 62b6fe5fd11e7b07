interface TextMatch {
  start: number;
  end: number;
}

/**
 * Where a search term stands in a text, whatever the case of its letters. The term is literal: "("
 * and "*" are ordinary characters. Lower case can change a text's length ("İ"), so the search runs
 * on the text itself.
 */
export function findMatches(text: string, term: string): TextMatch[] {
  const literal = term.trim().replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
  if (!literal) return [];
  return Array.from(text.matchAll(new RegExp(literal, 'giu')), (match) => ({
    start: match.index,
    end: match.index + match[0].length,
  }));
}

/** A number standing on its own before a word. Names may hold digits too: "rahul07". */
const COUNT = /(^|\s)(\d\S*)(?= )/;

/**
 * The line under a post that tells who likes it, after one like more or less: "Liked by Asha and 3
 * foodies". The backend words the line; only its count changes here until the post is fetched again.
 */
export function updateLikeCountLabel(
  label: string | null | undefined = '',
  operation: 'plus' | 'minus' = 'plus',
): string {
  if (!label) return '';
  // The count comes last: names before it may hold an "and" of their own.
  const end = label.lastIndexOf(' and ') + 1;
  const names = label.slice(0, end);
  const rest = label.slice(end);

  const shown = COUNT.exec(rest)?.[2];
  if (shown === undefined) {
    return operation === 'plus' && label.includes('Liked by') ? `${label} and 1 foodie` : '';
  }
  const count = Number(shown) + (operation === 'plus' ? 1 : -1);
  // "1.2K" stays as it is.
  if (Number.isNaN(count)) return label;
  if (count <= 0) return names;
  const word = count === 1 ? 'foodie' : 'foodies';
  const changed = rest.replace(COUNT, (_found, before: string) => before + count);
  return names + changed.replace(/\bfoodies?\b/, word);
}

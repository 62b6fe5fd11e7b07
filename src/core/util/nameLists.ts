/** Names people, and counts those of a larger total who aren't named: "A, B, and 3 others". */
export function joinNames(names: readonly string[] | null | undefined, total: number): string {
  if (!Array.isArray(names) || names.length === 0) return '';
  const others = Math.max(total - names.length, 0);
  const [first, ...rest] = names;
  if (others > 0) return `${names.join(', ')}${rest.length > 0 ? ',' : ''} and ${others} others`;
  return rest.length > 0 ? `${names.slice(0, -1).join(', ')} and ${names.at(-1)}` : first;
}

/** "Indian, Thai & Italian" */
export const joinWithAnd = (items: readonly string[]): string =>
  items.length > 1 ? `${items.slice(0, -1).join(', ')} & ${items.at(-1)}` : (items[0] ?? '');

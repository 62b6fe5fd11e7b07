const plain = (text: string): string => text.trim().toLowerCase();

/**
 * Letters were only added or taken back between the two texts: what a search has found for one may
 * stay until there is an answer to the other.
 */
export function isSameWord(before: string, now: string): boolean {
  const [one, other] = [plain(before), plain(now)];
  return one !== '' && other !== '' && (one.startsWith(other) || other.startsWith(one));
}

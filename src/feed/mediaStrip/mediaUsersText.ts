/*
 * Turns the count and names of recent posters into one sentence, cutting the names to two once the
 * count exceeds two.
 */
import type { MediaUsers } from './useMediaPostData';

/** Who posted photos and videos lately. */
export function mediaUsersText({ user_count: count, user_data: people }: MediaUsers): string {
  const names = people.map(({ name }) => name).filter(Boolean);
  const who = count <= 2 ? names.join(', ') : `${names.slice(0, 2).join(', ')} and others`;
  return `${who} ${count > 1 ? 'have' : 'has'} posted media`;
}

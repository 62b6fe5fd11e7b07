import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import type { Id } from '@/core/store/types';

import { changePostsOf } from './postRecords';

/** People with a follow or unfollow on its way. */
const running = new Set<string>();
onSessionEnd(() => running.clear());

/**
 * Follows a person, or ends that. All posts of theirs show it once the backend has it, which the answer
 * tells; null when the press didn't count, since the one before is on its way. Who gives `onShown` has
 * it shown at once, and taken back if the backend refuses.
 */
export async function toggleFollow(
  person: Id,
  isFollowed: boolean,
  onShown?: () => void,
): Promise<boolean | null> {
  const key = String(person);
  if (running.has(key)) return null;
  running.add(key);
  const show = (followed: boolean) => changePostsOf(person, { poster_followed: followed ? 1 : 0 });
  if (onShown) {
    show(!isFollowed);
    onShown();
  }
  const session = sessionNumber();
  const action = isFollowed ? 'unfollow' : 'follow';
  const { status } = await requestCall(pathTo(apiEndpoints.USER_PROFILE, person, action));
  if (session !== sessionNumber()) return null;

  running.delete(key);
  if (status || onShown) show(status ? !isFollowed : isFollowed);
  return status;
}

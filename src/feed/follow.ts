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
 * tells; null when the press didn't count, since the one before is on its way.
 */
export async function toggleFollow(person: Id, isFollowed: boolean): Promise<boolean | null> {
  const key = String(person);
  if (running.has(key)) return null;
  running.add(key);
  const session = sessionNumber();
  const action = isFollowed ? 'unfollow' : 'follow';
  const { status } = await requestCall(pathTo(apiEndpoints.USER_PROFILE, person, action));
  if (session !== sessionNumber()) return null;

  running.delete(key);
  if (status) changePostsOf(person, { poster_followed: isFollowed ? 0 : 1 });
  return status;
}

import { isFollowed, markFollowed, markPinned } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import type { Id } from '@/core/store/types';

/** People with a follow or unfollow on its way. */
const running = new Set<string>();
onSessionEnd(() => running.clear());

export interface ToggleOptions {
  /** What the person is to them, where that is known. */
  followType?: 'friend' | 'foodie';
  /** Shows before the backend has answered; a refusal takes it back. */
  isEarly?: boolean;
  /** It shows from now on. */
  onShown?: () => void;
}

/**
 * Follows a person, or ends that. The whole app shows it once the backend has it, which the answer
 * tells; null when the press didn't count, since the one before is on its way.
 */
export async function toggleFollow(
  person: Id,
  { followType, isEarly = false, onShown }: ToggleOptions = {},
): Promise<boolean | null> {
  const key = String(person);
  if (running.has(key)) return null;
  running.add(key);
  const isWanted = !isFollowed(person);
  const show = () => {
    const settle = markFollowed(person, isWanted);
    onShown?.();
    return settle;
  };
  const shown = isEarly ? show() : undefined;
  const session = sessionNumber();
  const action = isWanted ? 'follow' : 'unfollow';
  const { status } = await requestCall(
    pathTo(apiEndpoints.USER_PROFILE, person, action),
    followType && { follow_type: followType },
  );
  if (session !== sessionNumber()) return null;

  running.delete(key);
  const settle = shown ?? (status ? show() : undefined);
  settle?.(status);
  // Only places of people whom they follow show on their map.
  if (status && !isWanted) markPinned(person, false)(true);
  return status;
}

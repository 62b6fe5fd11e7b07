import { sendLastWish } from '@/core/marks/lastWish';
import { isFollowed, markFollowed, markPinned } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { showFailure } from '@/core/net/showFailure';
import type { Id } from '@/core/store/types';
import { createChannel } from '@/core/util/channel';

/** The backend has it that the person follows others, or doesn't any more. */
export const followsChanged = createChannel<void>();

export interface ToggleOptions {
  /** What the person is to them, where that is known. */
  followType?: 'friend' | 'foodie';
  /** Shows before the backend has answered; a refusal takes it back. */
  isEarly?: boolean;
  /** It shows from now on. */
  onShown?: () => void;
}

/**
 * Follows a person, or ends that; the whole app shows it once the backend has it. Further presses
 * meanwhile only change what is wanted in the end, which is then sent. Tells whether a request of this
 * press has done its work.
 */
export async function toggleFollow(
  person: Id,
  { followType, isEarly = false, onShown }: ToggleOptions = {},
): Promise<boolean> {
  const isWanted = !isFollowed(person);
  const settle = isEarly ? markFollowed(person, isWanted) : undefined;
  if (isEarly) onShown?.();

  const path = pathTo(apiEndpoints.USER_PROFILE, person, isWanted ? 'follow' : 'unfollow');
  const send = () => requestCall(path, followType && { follow_type: followType });
  const { isDone, failure } = await sendLastWish({
    thing: `person ${person}`,
    aspect: 'follow',
    isOn: isWanted,
    send,
    settle,
  });
  if (failure) showFailure(failure);
  if (!isDone) return false;

  if (!isEarly) {
    markFollowed(person, isWanted)(true);
    onShown?.();
  }
  // Only places of people whom they follow show on their map.
  if (!isWanted) markPinned(person, false)(true);
  // Whoever has pressed may count it first.
  setTimeout(() => followsChanged.send());
  return true;
}

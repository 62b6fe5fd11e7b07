import { sendLastWish } from '@/core/marks/lastWish';
import { expectMarks, isFollowed, markFollowed } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { showFailure } from '@/core/net/showFailure';
import { sessionNumber } from '@/core/session/sessionEnd';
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
  const session = sessionNumber();
  const isWanted = !isFollowed(person);
  const settle = isEarly ? markFollowed(person, isWanted) : undefined;
  if (isEarly) onShown?.();

  const isDone = await sendLastWish(`follow ${person}`, isWanted, async (isLast) => {
    const { status, message } = await requestCall(
      pathTo(apiEndpoints.USER_PROFILE, person, isWanted ? 'follow' : 'unfollow'),
      followType && { follow_type: followType },
    );
    if (session !== sessionNumber()) return false;
    if (!status) {
      if (isLast()) showFailure(message);
      return false;
    }
    // Only places of people whom they follow show on their map.
    const isPinned = isWanted ? undefined : false;
    expectMarks()({ people: [{ id: person, isFollowed: isWanted, isPinned }] });
    if (!isEarly) onShown?.();
    // Whoever has pressed may count it first.
    setTimeout(() => followsChanged.send());
    return true;
  });
  settle?.(false);
  return isDone;
}

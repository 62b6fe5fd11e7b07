import { expectMarks, isFollowed, markFollowed } from '@/core/marks/marks';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { showFailure } from '@/core/net/showFailure';
import { sessionNumber } from '@/core/session/sessionEnd';
import type { Id } from '@/core/store/types';
import { createChannel } from '@/core/util/channel';
import { createQueue } from '@/platform/queue';

/** The backend has it that the person follows others, or doesn't any more. */
export const followsChanged = createChannel<void>();

interface Wish {
  isFollowed: boolean;
}

/** One after another about the same person. */
const queue = createQueue();
/** By person, while presses wait for their end: what the backend has, and what was wanted last. */
const runs = new Map<string, { there: Wish; last: Wish }>();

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
  const key = `${session} ${person}`;
  const wish: Wish = { isFollowed: !isFollowed(person) };
  const run = runs.get(key) ?? { there: { isFollowed: !wish.isFollowed }, last: wish };
  run.last = wish;
  runs.set(key, run);
  const settle = isEarly ? markFollowed(person, wish.isFollowed) : undefined;
  if (isEarly) onShown?.();

  const isDone = await queue.add(async () => {
    const isOvertaken = run.last.isFollowed !== wish.isFollowed;
    const isThere = run.there.isFollowed === wish.isFollowed;
    if (isOvertaken || isThere || session !== sessionNumber()) return false;
    const { status, message } = await requestCall(
      pathTo(apiEndpoints.USER_PROFILE, person, wish.isFollowed ? 'follow' : 'unfollow'),
      followType && { follow_type: followType },
    );
    if (session !== sessionNumber()) return false;
    if (!status) {
      if (run.last === wish) showFailure(message);
      return false;
    }
    run.there = wish;
    // Only places of people whom they follow show on their map.
    const isPinned = wish.isFollowed ? undefined : false;
    expectMarks()({ people: [{ id: person, isFollowed: wish.isFollowed, isPinned }] });
    if (!isEarly) onShown?.();
    // Whoever has pressed may count it first.
    setTimeout(() => followsChanged.send());
    return true;
  }, [key]);
  settle?.(false);
  if (run.last === wish) runs.delete(key);
  return isDone;
}

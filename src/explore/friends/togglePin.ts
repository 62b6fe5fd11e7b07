import { sendLastWish } from '@/core/marks/lastWish';
import { isPinned, markPinned } from '@/core/marks/marks';
import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { showFailure } from '@/core/net/showFailure';
import type { Id } from '@/core/store/types';

/**
 * Puts the places of somebody whom the person follows on their map, or takes them off. It shows once
 * the backend has it. Tells whether they are pinned now; null when nothing has changed.
 */
export async function togglePin(person: Id): Promise<boolean | null> {
  const isWanted = !isPinned(person);
  const path = isWanted ? apiEndpoints.PIN_FRIEND : apiEndpoints.UNPIN_FRIEND;
  const send = () => requestCall(path, { id: person });
  const { isDone, failure } = await sendLastWish({
    thing: `person ${person}`,
    aspect: 'pin',
    isOn: isWanted,
    send,
  });
  if (failure) showFailure(failure);
  if (!isDone) return null;
  markPinned(person, isWanted)(true);
  return isWanted;
}

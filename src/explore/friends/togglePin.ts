import { isPinned, markPinned } from '@/core/marks/marks';
import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { showFailure } from '@/core/net/showFailure';
import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import type { Id } from '@/core/store/types';

/** People with a pin on its way. */
const running = new Set<string>();
onSessionEnd(() => running.clear());

/**
 * Puts the places of somebody whom the person follows on their map, or takes them off. It shows once
 * the backend has it. Tells whether they are pinned now; null when nothing has changed.
 */
export async function togglePin(person: Id): Promise<boolean | null> {
  const key = String(person);
  if (running.has(key)) return null;
  running.add(key);
  const isWanted = !isPinned(person);
  const session = sessionNumber();
  const path = isWanted ? apiEndpoints.PIN_FRIEND : apiEndpoints.UNPIN_FRIEND;
  const { status, message } = await requestCall(path, { id: person });
  if (session !== sessionNumber()) return null;

  running.delete(key);
  if (!status) {
    showFailure(message);
    return null;
  }
  markPinned(person, isWanted)(true);
  return isWanted;
}

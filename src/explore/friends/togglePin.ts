import { isPinned, markPinned } from '@/core/marks/marks';
import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import type { Id } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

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
  const { status } = await requestCall(path, { id: person });
  if (session !== sessionNumber()) return null;

  running.delete(key);
  if (!status) {
    showToastMessage({ type: AlertType.Error, message: strings.lblSomethingWent });
    return null;
  }
  markPinned(person, isWanted)(true);
  return isWanted;
}

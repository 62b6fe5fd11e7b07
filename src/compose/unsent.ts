import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import type { PickedMedia } from '@/core/store/socialTypes';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';

import type { Places } from './mentions/places';

/** A text as it stands in its field, with the places that it names, and its files once they are stored. */
export interface Written {
  content: string;
  places: Places;
  files?: readonly PickedMedia[];
}

/** What could not be sent once its writer had left the page, by that page, which then begins with it. */
const waiting = new Map<string, Written>();
onSessionEnd(() => waiting.clear());

export const unsentOn = (page: string): Written | undefined => waiting.get(page);
export const forgetUnsent = (page: string): void => void waiting.delete(page);

/** Called before something is sent. What it returns keeps it, if that fails with nobody there to see it. */
export function expectUnsent(page: string): (written: Written) => void {
  const session = sessionNumber();
  return ({ content, places, files }) => {
    // It is nobody else's.
    if (session !== sessionNumber()) return;
    waiting.set(page, { content, places, files });
    showToastMessage({
      type: AlertType.Error,
      message: 'What you wrote could not be sent. It is still there when you write again.',
    });
  };
}

import type { SessionEnd } from '@/core/store/sessionEnded';
import { forgetPdfs } from '@/platform/files/forgetPdfs';
import { supportChat } from '@/platform/services/supportChat';

import { globalSession } from './globalSession';
import { keepStored } from './keepStored';
import { keepForReturn } from './person';
import { endSession } from './sessionEnd';
import { forgetStoredSession } from './tokenStorage';

/**
 * Ends the session on this device. Screens see it at once; the promise resolves when nothing of it
 * is stored any more. Where the user goes next is up to the caller.
 */
export async function signOut(end: SessionEnd): Promise<void> {
  // The screen that a refused person stays on still asks for what is near.
  if (end !== 'rejected') Object.assign(globalSession, { latitude: 0, longitude: 0 });
  endSession(end);
  // Whoever holds the phone next finds no conversation of theirs.
  supportChat.unregisterVisitor();

  await Promise.allSettled([forgetStoredSession(), forgetPdfs()]);
}

keepForReturn(keepStored);

import { setFlagUser } from '@/core/analytics/flagClient';
import { resetRoot } from '@/core/navigation/resetAppStack';
import { signOut } from '@/core/session/signOut';
import { detectLocationInBackground } from '@/location/detection/detectLocationInBackground';
import { supportChat } from '@/platform/services/supportChat';

/** Signs out who uses the app, here and in the support chat, and leads to the sign-in. */
export async function redirectToLogin(end: 'logout' | 'accountDeleted'): Promise<void> {
  await signOut(end);
  resetRoot('OnBoardAuth');
  // As at every start: whoever signs in next isn't asked for a position that the app may read anyway.
  void detectLocationInBackground();
  supportChat.unregisterVisitor();
  setFlagUser(null);
}

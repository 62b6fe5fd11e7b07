import { setFlagUser } from '@/core/analytics/flagClient';
import { resetRoot } from '@/core/navigation/resetAppStack';
import { signOut } from '@/core/session/signOut';

/** Signs out who uses the app, and leads to the sign-in. */
export async function redirectToLogin(end: 'logout' | 'accountDeleted'): Promise<void> {
  await signOut(end);
  resetRoot('OnBoardAuth');
  setFlagUser(null);
}

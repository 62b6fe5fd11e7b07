import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setFlagUser } from '@/core/analytics/flagClient';
import { resetRoot } from '@/core/navigation/resetAppStack';
import { signOut } from '@/core/session/signOut';
import { strings } from '@/core/tables/strings';
import { showDialog } from '@/platform/dialogs/dialogs';
import { supportChat } from '@/platform/services/supportChat';

async function redirectToLogin(): Promise<void> {
  await signOut('logout');
  resetRoot('OnBoardAuth');
  supportChat.unregisterVisitor();
  void combinedEvents('logout', { Logout_source: 'Side Menu' });
  setFlagUser(null);
}

/** Asks whether the person means it, and then signs them out and leads to the sign-in. */
export const handleLogoutAction = () =>
  showDialog({
    title: strings.lblMorsle,
    message: strings.msgLogout,
    buttons: [
      { text: strings.btnCancel, style: 'cancel' },
      { text: 'Log out', onPress: () => void redirectToLogin() },
    ],
  });

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { strings } from '@/core/tables/strings';
import { showDialog } from '@/platform/dialogs/dialogs';

import { redirectToLogin } from './redirectToLogin';

async function logOut(): Promise<void> {
  await redirectToLogin('logout');
  void combinedEvents('logout', { Logout_source: 'Side Menu' });
}

/** Asks whether the person means it, and then signs them out and leads to the sign-in. */
export const handleLogoutAction = () =>
  showDialog({
    title: strings.lblMorsle,
    message: strings.msgLogout,
    buttons: [
      { text: strings.btnCancel, style: 'cancel' },
      { text: 'Log out', onPress: () => void logOut() },
    ],
  });

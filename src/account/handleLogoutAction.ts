import { sendPushToken } from '@/auth/api';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { globalSession } from '@/core/session/globalSession';
import { viewer } from '@/core/session/viewer';
import { strings } from '@/core/tables/strings';
import { showDialog } from '@/platform/dialogs/dialogs';
import { within } from '@/platform/within';

import { redirectToLogin } from './redirectToLogin';

const LONGEST_WAIT_MS = 1500;

async function logOut(): Promise<void> {
  // What they are told from now on is nothing for whoever holds the phone next.
  if (globalSession.DeviceToken && viewer()) {
    await within(LONGEST_WAIT_MS, sendPushToken(''), undefined);
  }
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

import { navigate, navigationRef } from '../navigation/navigationRef';
import { sessionNumber } from '../session/sessionEnd';
import { signOut } from '../session/signOut';
import { getToken } from '../session/tokenStorage';
import { AlertType } from '../tables/enums';
import { strings } from '../tables/strings';
import { showToastMessage } from '../util/toast';
import type { ErrorBody } from './results';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    BlockedUserModal: { type: 'blocked' | 'cool_off' };
  }
}

/**
 * Meets a 401 of the present session. A blocked user is told so and stays signed in. Otherwise the
 * token counts for nothing any more, and the user is signed out where they stand, and told so; but not
 * for a guest's request, nor for one that was sent before a newer token arrived.
 */
export async function meetUnauthorized(
  body: ErrorBody | undefined,
  sentToken: string | null,
): Promise<void> {
  if (body?.status === 'blacklist') return navigate('BlockedUserModal', { type: 'blocked' });
  if (body?.status === 'cool_off') return navigate('BlockedUserModal', { type: 'cool_off' });

  const session = sessionNumber();
  const isStillStored = sentToken !== null && sentToken === (await getToken());
  // Of several refusals at once the first one signs out.
  if (!isStillStored || session !== sessionNumber()) return;
  void signOut('rejected');
  // The app's start leads to the sign-in anyway.
  if (!navigationRef.isReady() || navigationRef.getCurrentRoute()?.name === 'Splash') return;
  showToastMessage({ type: AlertType.Warn, title: strings.msgSignedOut, explainsErrors: true });
}

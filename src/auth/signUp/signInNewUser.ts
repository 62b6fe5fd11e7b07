import { combinedEvents } from '@/core/analytics/combinedEvents';
import { identifyUser } from '@/core/analytics/identifyUser';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';

import { fetchUserInfo } from '../api';
import { sayWhatIsWrong } from '../profile/ownProfile';
import { startSession } from '../session';

/**
 * Signs a user in who has just signed up, with the account as it now is. Resolves to false when it
 * can't be fetched or stored; that can be tried again. `signal` says that nobody waits any more.
 */
export async function signInNewUser(token: string, signal: AbortSignal): Promise<boolean> {
  const account = await fetchUserInfo(token);
  if (signal.aborted) return false;
  if (!account) {
    sayWhatIsWrong(strings.lblSomethingWent);
    return false;
  }

  const { name, email, date_of_birth: birthday } = account;
  void combinedEvents('signup', { Name: name, Email: email, DoB: birthday ?? '' });
  void combinedEvents('profile_completed', { Source: 'Onboarding' });

  const user = { ...account, token: account.token || token };
  if (!(await startSession(user))) return false;
  identifyUser(user, { isLogin: false, isNewUser: store.getState().homeReducer.isNewUser });
  return !signal.aborted;
}

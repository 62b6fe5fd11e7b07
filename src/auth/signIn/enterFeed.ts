import { combinedEvents } from '@/core/analytics/combinedEvents';
import { identifyUser } from '@/core/analytics/identifyUser';
import type { UserInfo } from '@/core/store/types';
import { refreshSavedAddresses } from '@/location/savedAddresses';

import { startSession } from '../session';

/**
 * Signs a user in on the feed's own page. That page follows the profile in the store: it shows the
 * feed, or what is still missing for it.
 */
export async function enterFeed(user: UserInfo): Promise<void> {
  void combinedEvents('login', { Mobile: user.mobile, Login_source: 'Onboarding' });
  const stored = startSession(user);
  void refreshSavedAddresses();
  await stored;
  identifyUser(user, { isLogin: true, isNewUser: false });
}

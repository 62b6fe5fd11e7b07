import { combinedEvents } from '@/core/analytics/combinedEvents';
import { identifyUser } from '@/core/analytics/identifyUser';
import { resetRoot } from '@/core/navigation/resetAppStack';
import type { AppNavigation } from '@/core/navigation/screens';
import { setNewUser } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import type { UserInfo } from '@/core/store/types';
import { refreshSavedAddresses } from '@/location/savedAddresses';
import { supportChat } from '@/platform/services/supportChat';

import { registerDevice } from '../api';
import { openFeed, openTabs, returnToPage } from '../openTabs';
import type { AfterSignIn } from '../routes';
import { isAccountComplete, startSession } from '../session';

/** Until then the next screen has the connection to itself. */
const DEVICE_AFTER_MS = 2000;

interface Way extends AfterSignIn {
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** Takes a user whose number is verified into the app, or first to the sign-up form. */
export async function enterApp(
  user: UserInfo,
  { navigation, isFromFeed, leadsBack }: Way,
): Promise<void> {
  const isNewUser = Boolean(user.new_user);
  void combinedEvents('login', { Mobile: user.mobile, Login_source: 'Onboarding' });
  store.dispatch(setNewUser(isNewUser));
  supportChat.registerVisitor(String(user.id));

  if (!isAccountComplete(user)) {
    const { token = '' } = user;
    void refreshSavedAddresses(token);
    setTimeout(() => void registerDevice(token), DEVICE_AFTER_MS);
    navigation.navigate('Details', { token, userData: user });
    return;
  }

  const stored = startSession(user);
  void refreshSavedAddresses();
  const isStored = await stored;
  setTimeout(() => void registerDevice(), DEVICE_AFTER_MS);
  identifyUser(user, { isLogin: true, isNewUser });
  if (!isStored) return;

  const [place] = store.getState().addressReducer.activeLocation;
  if (leadsBack && returnToPage(user)) return;
  if (isFromFeed && place?.serviceable !== false) openFeed();
  else if (!place) resetRoot('LocationOnBoard');
  else openTabs();
}

/*
 * Chooses the page after a verified number and starts the work that goes with it. An incomplete
 * account goes to the sign-up form without a session, so its token is passed along by hand. For a
 * complete one the session is stored while the place is looked for, and the route is chosen only
 * after the storing has succeeded.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { identifyUser } from '@/core/analytics/identifyUser';
import { resetRoot } from '@/core/navigation/resetAppStack';
import type { AppNavigation } from '@/core/navigation/screens';
import { setNewUser } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import type { UserInfo } from '@/core/store/types';
import { detectLocationInBackground } from '@/location/detection/detectLocationInBackground';
import { refreshSavedAddresses } from '@/location/savedAddresses';
import { within } from '@/platform/within';

import type { AfterSignIn } from '../afterSignIn';
import { registerDevice } from '../api';
import { openFeed, openTabs, returnToPage } from '../openTabs';
import { isAccountComplete, startSession } from '../session';

/** Until then the next screen has the connection to itself. */
const DEVICE_AFTER_MS = 2000;

/**
 * The longest that a slow position can hold up the way to the tabs.
 */
const LONGEST_LOOK_MS = 2000;

const activePlace = () => store.getState().addressReducer.activeLocation[0];

/** A log-out takes the place along. Nobody is asked for a position that the app may read anyway. */
async function findMissingPlace(): Promise<void> {
  if (!activePlace()) await within(LONGEST_LOOK_MS, detectLocationInBackground(), undefined);
}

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

  if (!isAccountComplete(user)) {
    const { token = '' } = user;
    void findMissingPlace();
    void refreshSavedAddresses(token);
    setTimeout(() => void registerDevice(token), DEVICE_AFTER_MS);
    navigation.navigate('Details', { token, userData: user });
    return;
  }

  // Both are started before either is awaited, so their times overlap instead of adding up.
  const stored = startSession(user);
  const looked = findMissingPlace();
  void refreshSavedAddresses();
  const isStored = await stored;
  setTimeout(() => void registerDevice(), DEVICE_AFTER_MS);
  identifyUser(user, { isLogin: true, isNewUser });
  if (!isStored) return;

  if (leadsBack && returnToPage()) return;
  // A place that isn't known yet doesn't keep the user from the feed; only one marked as not
  // serviceable does.
  if (isFromFeed && activePlace()?.serviceable !== false) return openFeed();
  // Only this way needs the place, so only here is the search waited for.
  await looked;
  if (activePlace()) openTabs();
  else resetRoot('LocationOnBoard');
}

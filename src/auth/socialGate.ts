import type { AppNavigation } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

import type { AfterSignIn } from './afterSignIn';

export function askForCompleteProfile(navigation: Pick<AppNavigation, 'navigate'>): void {
  showToastMessage({
    type: AlertType.Error,
    title: strings.lblAlert,
    message: strings.msgCompeletProfile,
  });
  navigation.navigate('CompleteProfile');
}

/**
 * Whether somebody is signed in. Guests are sent to where they can, which leads back to the page that
 * they were on unless told otherwise.
 */
export function isSignedIn(
  navigation: Pick<AppNavigation, 'navigate'>,
  afterSignIn: AfterSignIn = { leadsBack: true },
): boolean {
  if (viewer()) return true;
  navigation.navigate('Auth', afterSignIn);
  return false;
}

/**
 * Whether the person may like, vote, follow and the like. Who may not is sent to where that can be
 * mended: guests to the sign-in, which then leads to the feed unless told otherwise, others to their
 * unfinished profile.
 */
export function mayTakePart(
  navigation: AppNavigation,
  afterSignIn: AfterSignIn = { isFromFeed: true },
): boolean {
  if (!isSignedIn(navigation, afterSignIn)) return false;
  if (viewer()?.profile_completed === false) {
    askForCompleteProfile(navigation);
    return false;
  }
  return true;
}

import type { AppNavigation } from '@/core/navigation/screens';
import { askToSignIn, type SignInReason } from '@/core/session/askToSignIn';
import { viewer } from '@/core/session/viewer';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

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
  reason: SignInReason = 'page',
): boolean {
  if (viewer()) return true;
  askToSignIn(navigation, reason);
  return false;
}

/**
 * Whether the person may like, vote, follow and the like. Who may not is sent to where that can be
 * mended: guests to the sign-in, which then leads to the feed unless told otherwise, others to their
 * unfinished profile.
 */
export function mayTakePart(navigation: AppNavigation, reason: SignInReason = 'social'): boolean {
  if (!isSignedIn(navigation, reason)) return false;
  if (viewer()?.profile_completed === false) {
    askForCompleteProfile(navigation);
    return false;
  }
  return true;
}

import { globalSession } from '@/core/session/globalSession';
import { RESPONSE_TYPE, SESSION_NAME, setPrefData } from '@/core/session/storedRecords';
import { setUserProfile } from '@/core/store/cartSlice';
import { setUserNudgeStatus } from '@/core/store/feedSlice';
import { store } from '@/core/store/store';
import type { UserInfo } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { validateProfileDetails } from '@/core/util/profileCheck';

import { fetchNudgeStatus, fetchSocialProfile } from './api';

/** Whether signing in is enough. Without a name and an e-mail address the user has to sign up. */
export const isAccountComplete = (user: UserInfo): boolean =>
  Boolean(user.name) && validateProfileDetails(user);

/** Fetches what the badge on the feed's tab shows. */
export async function getNudgeStatus(): Promise<void> {
  const nudges = await fetchNudgeStatus();
  if (nudges) store.dispatch(setUserNudgeStatus(nudges));
}

/**
 * Puts the account into the store with the user's social profile laid over it: a field of the
 * profile replaces the account's field of that name whole. Without a profile the store stays as it is.
 */
export async function getProfileData(user: UserInfo): Promise<void> {
  const profile = await fetchSocialProfile(user.id);
  if (!profile) return;
  void getNudgeStatus();
  store.dispatch(setUserProfile({ ...user, ...profile }));
}

/**
 * Makes the user the one who is signed in on this device: every request from now on carries the
 * token. The profile arrives in the store later. Resolves to whether the account could be stored.
 */
export function startSession(user: UserInfo): Promise<boolean> {
  globalSession.userObject = user;
  const stored = new Promise<boolean>((resolve) => {
    void setPrefData(SESSION_NAME.USER_INFO, user, (...[code]) =>
      resolve(code === RESPONSE_TYPE.SUCCESS),
    );
  });
  void getProfileData(user);
  return stored;
}

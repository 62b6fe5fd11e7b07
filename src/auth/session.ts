import { setFlagUser } from '@/core/analytics/flagClient';
import { isAnother, personIs } from '@/core/session/person';
import { onSessionEnd } from '@/core/session/sessionEnd';
import {
  RESPONSE_TYPE,
  SESSION_NAME,
  setPrefData,
  storeProfile,
} from '@/core/session/storedRecords';
import { viewer } from '@/core/session/viewer';
import { setProfileAwaited, setUserProfile } from '@/core/store/cartSlice';
import { setUserNudgeStatus } from '@/core/store/feedSlice';
import { store } from '@/core/store/store';
import type { UserInfo, UserProfile } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { validateProfileDetails } from '@/core/util/profileCheck';
import { showToastMessage } from '@/core/util/toast';
import { supportChat } from '@/platform/services/supportChat';

import { fetchNudgeStatus, fetchSocialProfile } from './api';
import { closeTabs } from './openTabs';

/** Whether signing in is enough. Without a name and an e-mail address the user has to sign up. */
export const isAccountComplete = (user: UserInfo): boolean =>
  Boolean(user.name) && validateProfileDetails(user);

/** Fetches what the badge on the feed's tab shows. */
export async function getNudgeStatus(): Promise<void> {
  const nudges = await fetchNudgeStatus();
  if (nudges) store.dispatch(setUserNudgeStatus(nudges));
}

/** How often the person has changed their profile in this run. */
let changes = 0;

/** Lays what a change has answered over the profile that the app shows, now and after the next start. */
export function showSavedProfile(saved: UserProfile): UserProfile {
  changes += 1;
  const profile = { ...viewer(), ...saved };
  store.dispatch(setUserProfile(profile));
  // With an older copy, who has a profile is asked for one when the backend is slow at the start.
  void storeProfile(profile);
  return profile;
}

/** For the account and the profile: what was asked before a change can be older than it, and is asked again. */
export async function askForLatest<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const before = changes;
  const answer = await ask();
  return before === changes ? answer : askForLatest(ask);
}

/** Pages that depend on the profile wait no longer for a reply that doesn't come. */
const LONGEST_WAIT_MS = 8000;

/** The account whose profile is on its way. */
let awaited: UserInfo | null = null;

onSessionEnd(() => {
  awaited = null;
});

/**
 * Puts the account into the store with the user's social profile laid over it: a field of the
 * profile replaces the account's field of that name whole. Without a profile the store stays as it is.
 */
export async function getProfileData(user: UserInfo): Promise<void> {
  awaited = user;
  store.dispatch(setProfileAwaited(true));
  const lastWait = setTimeout(() => {
    if (awaited === user) store.dispatch(setProfileAwaited(false));
  }, LONGEST_WAIT_MS);
  const profile = await askForLatest(() => fetchSocialProfile(user.id));
  clearTimeout(lastWait);
  // Signed out meanwhile, or somebody else by now.
  if (awaited !== user) return;
  awaited = null;
  if (profile) {
    void getNudgeStatus();
    const known = { ...user, ...viewer(), ...profile };
    store.dispatch(setUserProfile(known));
    // The next start may find no connection: nobody is then asked for a profile that they have.
    void storeProfile(known);
  }
  store.dispatch(setProfileAwaited(false));
}

/** Asks again for the profile of who is signed in, should the request for it have failed. */
export function fetchMissingProfile(): void {
  const user = viewer();
  if (user && user.profile_completed === undefined && !awaited) void getProfileData(user);
}

/**
 * Makes the user the one who is signed in on this device: every request from now on carries the
 * token. Their profile follows. Resolves to whether the account could be stored, and says so when it
 * could not.
 */
export async function startSession(user: UserInfo): Promise<boolean> {
  if (isAnother(user.id)) closeTabs();
  personIs(user.id);
  store.dispatch(setUserProfile(user));
  supportChat.registerVisitor(String(user.id));
  const stored = new Promise<boolean>((resolve) => {
    void setPrefData(SESSION_NAME.USER_INFO, user, (...[code]) =>
      resolve(code === RESPONSE_TYPE.SUCCESS),
    );
  });
  void getProfileData(user);
  const isStored = await stored;
  setFlagUser(user);
  if (!isStored) {
    showToastMessage({
      type: AlertType.Error,
      title: strings.msgSignInNotStored,
      visibilityTime: 6000,
    });
  }
  return isStored;
}

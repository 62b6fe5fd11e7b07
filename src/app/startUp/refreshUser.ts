import { fetchSocialProfile, fetchUserInfo } from '@/auth/api';
import { askForLatest } from '@/auth/session';
import { setFlagUser } from '@/core/analytics/flagClient';
import { personIs } from '@/core/session/person';
import { sessionNumber } from '@/core/session/sessionEnd';
import {
  getPrefData,
  RESPONSE_TYPE,
  SESSION_NAME,
  storeProfile,
} from '@/core/session/storedRecords';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { isViewer, viewer } from '@/core/session/viewer';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { UserProfile } from '@/core/store/types';
import { supportChat } from '@/platform/services/supportChat';
import { within } from '@/platform/within';

/** A slow backend doesn't hold up the start: the stored record serves until the fresh one arrives. */
const LONGEST_WAIT_MS = 4000;

function readStoredUser(): Promise<UserProfile | null> {
  return new Promise((resolve) => {
    void getPrefData(SESSION_NAME.USER_INFO, (code, value) =>
      resolve(code === RESPONSE_TYPE.SUCCESS && value?.id ? value : null),
    );
  });
}

const keep = (user: UserProfile | null) => store.dispatch(setUserProfile(user));

async function fetchFreshUser(stored: UserProfile): Promise<void> {
  const session = sessionNumber();
  const [account, profile] = await askForLatest(() =>
    Promise.all([fetchUserInfo(), fetchSocialProfile(stored.id)]),
  );
  // Whoever signed out or over meanwhile keeps what they have now.
  if (session !== sessionNumber()) return;
  if (account && profile) {
    const user = { ...account, ...profile };
    keep(user);
    // Should the next start meet a backend in trouble, nobody is asked for a profile that they have.
    return storeProfile(user);
  }
  // What a failed request would have brought stays as it was.
  const known = viewer() ?? stored;
  keep({ ...known, ...account, ...profile });
}

/** Brings the record of who is signed in up to date. False when nobody is, or no longer. */
export async function refreshUser(): Promise<boolean> {
  const session = sessionNumber();
  const stored = await readStoredUser();
  // Without its token a record is a leftover: the backend would refuse whatever the user does.
  if (!stored || !(await isUserSessionActive())) {
    keep(null);
    return false;
  }
  personIs(stored.id);
  // A turned phone starts over, and already knows more than was stored.
  if (!isViewer(stored.id)) keep(stored);
  await within(LONGEST_WAIT_MS, fetchFreshUser(stored), undefined);
  if (session !== sessionNumber()) return false;

  void supportChat.initialise();
  setFlagUser(stored);
  return true;
}

import { askForLatest } from '@/auth/session';
import { sessionNumber } from '@/core/session/sessionEnd';
import { viewer } from '@/core/session/viewer';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { fetchProfile } from './api';
import type { Profile } from './types';

/** Requests so far, and the one whose answer shows. */
let asked = 0;
let shown = 0;

/** Brings what the app knows of who uses it up to date: counts change wherever somebody saves or follows. */
export async function fetchOwnProfile(): Promise<Profile | null> {
  const user = viewer();
  if (!user) return null;
  const session = sessionNumber();
  let turn = 0;
  const profile = await askForLatest(() => {
    turn = ++asked;
    return fetchProfile(user.id);
  });
  const known = viewer();
  if (!profile || profile === 'gone' || !known || session !== sessionNumber()) return null;
  if (turn > shown) {
    shown = turn;
    const { id, name } = known;
    store.dispatch(setUserProfile({ ...known, ...profile, id, name: profile.name || name }));
  }
  return profile;
}

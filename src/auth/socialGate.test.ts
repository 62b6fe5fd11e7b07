/*
 * Tries both gates against the store: each row puts a user, or null for a guest, into it and
 * compares the gate's answer and its complete list of navigation calls. The empty lists matter as
 * well, since an open gate must not navigate.
 */
import type { AppNavigation } from '@/core/navigation/screens';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { UserProfile } from '@/core/store/types';

import { isSignedIn, mayTakePart } from './socialGate';

/**
 * Has no `profile_completed`: `mayTakePart` closes on false alone, so a missing value lets the
 * user through.
 */
const asha = { id: 7 };
const leadsBack = { leadsBack: true };

test.each<[string, UserProfile | null, typeof mayTakePart, boolean, unknown[][]]>([
  ['a guest', null, mayTakePart, false, [['Auth', { isFromFeed: true }]]],
  ['a guest', null, isSignedIn, false, [['Auth', leadsBack]]],
  ['no profile', { ...asha, profile_completed: false }, isSignedIn, true, []],
  ['no profile', { ...asha, profile_completed: false }, mayTakePart, false, [['CompleteProfile']]],
  ['a profile', { ...asha, profile_completed: true }, mayTakePart, true, []],
  // It may still be on its way.
  ['an account', asha, mayTakePart, true, []],
])('with %s (%j) %p says %s', (_, user, gate, isOpen, ways) => {
  store.dispatch(setUserProfile(user));
  const navigate = jest.fn();
  expect(gate({ navigate } as unknown as AppNavigation)).toBe(isOpen);
  expect(navigate.mock.calls).toEqual(ways);
});

// The reason "page" replaces the default "social", which would lead to the feed.
test('a guest comes back to the page where that was asked for', () => {
  store.dispatch(setUserProfile(null));
  const navigate = jest.fn();
  mayTakePart({ navigate } as unknown as AppNavigation, 'page');
  expect(navigate).toHaveBeenCalledWith('Auth', leadsBack);
});

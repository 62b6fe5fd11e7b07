/*
 * Opens the sign-in over the tabs, takes a way out of it, and tells whether the tabs below were
 * kept or built anew. The tests share one store and one navigation ref, so what an earlier one did
 * counts for the later ones.
 */
import { act } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { openTabs, returnToPage } from './openTabs';

const asha = { id: 7, name: 'Asha' };

/** The sign-in, opened over the tabs. */
function openSignIn(leadsBack: boolean): () => unknown {
  renderScreen({ App: null, Auth: null }, 'Auth', { leadsBack });
  // A route keeps its key for as long as it lives, and one built by a reset gets a new key.
  // Comparing keys thus tells kept tabs from new ones of the same name.
  const [tabs] = navigationRef.getRootState()!.routes;
  return () => {
    // This comes first, because the tabs may be untouched below a sign-in that is still open.
    if (navigationRef.getCurrentRoute()?.name === 'Auth') return 'sign-in';
    return navigationRef.getRootState()!.routes[0]!.key === tabs!.key ? 'as they were' : 'anew';
  };
}

function useAppAs(user: { id: number }): void {
  store.dispatch(setUserProfile(user));
  // The session ends while the profile is still in the store; only then is the user a guest again.
  endSession();
  store.dispatch(setUserProfile(null));
}

// In this order: what counts is who has used the app before in this run.
test.each([
  [true, 'as they were'],
  [false, 'anew'],
])('a guest who signs in for a button (%s) finds the tabs %s', (leadsBack, expected) => {
  // With true, openTabs navigates to the App route that is already there. With false it resets the
  // stack.
  const tabs = openSignIn(leadsBack);
  act(() => openTabs());
  expect(tabs()).toBe(expected);
});

test('what somebody was writing is for nobody else', () => {
  useAppAs(asha);
  const tabs = openSignIn(true);
  act(() => expect(returnToPage({ id: 8, name: 'Kabir' })).toBe(false));
  expect(tabs()).toBe('sign-in');
  act(() => openTabs());
  expect(tabs()).toBe('anew');
});

test('whoever was writing comes back to it', () => {
  useAppAs(asha);
  const tabs = openSignIn(true);
  act(() => expect(returnToPage(asha)).toBe(true));
  expect(tabs()).toBe('as they were');
  expect(store.getState().cartReducer.userProfile).toEqual(asha);
});

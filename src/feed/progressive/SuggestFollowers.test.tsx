/*
 * Checks the follow button of the strip against a fake backend, once for a member and once for a
 * guest. Both tests go through `open`, which draws the strip, presses the button and returns the
 * paths of requests other than reads.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { isFollowed } from '@/core/marks/marks';
import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { SuggestFollowers } from './SuggestFollowers';

const VIEWER = { id: 9, profile_completed: true, profile: { total_following: 4 } };

async function open(viewer: object | null) {
  // Ending the session first drops the people kept outside the strip, so that each test loads its
  // own. The viewer must be set after it.
  endSession();
  store.dispatch(setUserProfile(viewer as never));
  const requests = answerRequests(({ method }) => ({
    status: 200,
    body:
      method === 'get'
        ? [{ id: 7, display_name: 'Asha', username: 'asha', followed_by_user: 0 }]
        : {},
  }));
  renderScreen({ Feed: SuggestFollowers, Auth: null });
  fireEvent.press(await screen.findByRole('button', { name: 'Follow Asha' }));
  // Lets the promises started by the press settle before the requests are looked at.
  await act(async () => {});
  return requests.filter(({ method }) => method !== 'get').map(({ path }) => path);
}

test('a follow shows once the backend has it, and counts in the person’s own profile', async () => {
  expect(await open(VIEWER)).toEqual(['v1/feed/profiles/7/follow']);
  expect(await screen.findByRole('button', { name: 'Following Asha' })).toBeOnTheScreen();
  expect(isFollowed(7)).toBe(true);
  expect(store.getState().cartReducer.userProfile?.profile?.total_following).toBe(5);
});

test('guests are led to the sign-in', async () => {
  expect(await open(null)).toEqual([]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Auth');
});

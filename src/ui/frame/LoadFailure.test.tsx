/*
 * Covers the ways in which a failed load is tried again: a returning connection, a press, and a
 * new sign-in.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { personIs } from '@/core/session/person';
import { endSession } from '@/core/session/sessionEnd';
import { strings } from '@/core/tables/strings';
import { reachability } from '@/platform/reachability/reachability';

import { LoadFailure } from './LoadFailure';

test('what could not be fetched comes by itself once there is a connection again', () => {
  const isConnected = jest.spyOn(reachability, 'current').mockReturnValue(false);
  const subscribe = jest.spyOn(reachability, 'subscribe');
  const retry = jest.fn();
  render(<LoadFailure onRetry={retry} />);
  // Looks up the latest subscriber at each call, so it still reaches the right one if the
  // component has subscribed anew in between.
  const tellChange = () => act(() => subscribe.mock.lastCall![0]());
  // A change that leaves the connection down must not cause a try.
  tellChange();
  expect(retry).not.toHaveBeenCalled();

  isConnected.mockReturnValue(true);
  tellChange();
  expect(retry).toHaveBeenCalledTimes(1);
});

test('after a refused token it leads to the sign-in, and tries again once somebody is there', async () => {
  const retry = jest.fn();
  // Somebody has to be signed in before the session can end as rejected, and both come before
  // drawing, because the view picks its form while it renders.
  personIs(7);
  await settle(0);
  endSession('rejected');
  renderScreen({ Home: () => <LoadFailure onRetry={retry} />, Auth: null });
  // Restaurants and posts are there for guests, too.
  fireEvent.press(screen.getByRole('button', { name: strings.lblRefresh }));
  expect(retry).toHaveBeenCalledTimes(1);
  // Forgets the press above, so that the counts below speak of the sign-in alone.
  retry.mockClear();
  fireEvent.press(screen.getByRole('button', { name: strings.lblSignUpOrIn.toUpperCase() }));
  await settle(600);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Auth');
  // Opening the sign-in page is not enough; the next try waits for `personIs`.
  expect(retry).not.toHaveBeenCalled();
  personIs(7);
  await settle(0);
  expect(retry).toHaveBeenCalledTimes(1);
});

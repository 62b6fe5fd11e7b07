/*
 * Renders the account menu with the routes it can lead to and checks where "Edit profile" goes and
 * what logging out leaves behind. Both tests begin with `open`, which ends the former session
 * before it stores a new one, since token, store and navigation outlive a single test. The outcome
 * is read from those three and from the recorded requests.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { signOut } from '@/core/session/signOut';
import { getToken, storeToken } from '@/core/session/tokenStorage';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { showDialog } from '@/platform/dialogs/dialogs';

import SideBarScreen from './SideBarScreen';

jest.mock('@/platform/dialogs/dialogs', () => ({ showDialog: jest.fn() }));
const mockLocate = jest.fn(async () => ({ coords: { latitude: 19.06, longitude: 72.83 } }));
jest.mock('expo-location', () => ({
  // Permission and services are both there, so a search for the position would not stop early but
  // reach `mockLocate`.
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  hasServicesEnabledAsync: async () => true,
  // The arrow puts off the lookup: Jest lifts `jest.mock` above the constant, which has no value
  // yet when the mock is set up.
  getLastKnownPositionAsync: () => mockLocate(),
}));

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};
const route = () => navigationRef.getCurrentRoute()?.name;

async function open(isSignedIn: boolean) {
  const requests = answerRequests(() => ({ status: 500 }));
  await signOut('logout');
  if (isSignedIn) {
    await storeToken(7, 'ashas-token');
    store.dispatch(setUserProfile({ id: 7, name: 'Asha' }));
  }
  renderScreen({
    SideBar: SideBarScreen,
    Auth: null,
    SocialOnboardingProfile: null,
    OnBoardAuth: null,
  });
  await settle();
  return requests;
}

test.each([
  [true, 'SocialOnboardingProfile'],
  [false, 'Auth'],
])('with somebody signed in: %s, "Edit profile" leads to %s', async (isSignedIn, expected) => {
  await open(isSignedIn);
  await press('Edit profile');
  expect(route()).toBe(expected);
});

test('signs out only who means it, has no more messages sent here and looks nowhere', async () => {
  const requests = await open(true);
  globalSession.DeviceToken = 'push-token';
  await press('Log out');
  expect(await getToken()).toBe('ashas-token');

  // The mocked dialog draws nothing, so its buttons come from the recorded call, in their order.
  const [stay, leave] = jest.mocked(showDialog).mock.lastCall![0].buttons!;
  expect(stay!.onPress).toBeUndefined();
  leave!.onPress!();
  await settle();
  // The session ends although the backend answered each request with 500.
  expect(await getToken()).toBeFalsy();
  expect(store.getState().cartReducer.userProfile).toBeNull();
  expect(route()).toBe('OnBoardAuth');
  expect(requests.find(({ path }) => path === 'v1/users/fcm_token')).toMatchObject({
    headers: { Authorization: 'ashas-token' },
    body: { notification_token: '' },
  });
  expect(mockLocate).not.toHaveBeenCalled();
});

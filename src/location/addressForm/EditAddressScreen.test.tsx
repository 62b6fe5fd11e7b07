/*
 * Runs the edit screen inside a navigator with prepared backend answers, and checks what is sent,
 * what the toasts say and which route is open afterwards. `open` starts the screen with a saved
 * address and collects requests and toasts from then on. The clock is fake, so a step has to let
 * time pass before its outcome can be read.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';
import { toasts } from '@/core/util/toast';
import type { DialogButton } from '@/platform/dialogs/types';

import EditAddressScreen from './EditAddressScreen';

// A map needs a device.
jest.mock('react-native-maps', () => ({ __esModule: true, default: () => null }));
// What the dialogs of phones end in.
const alert: jest.SpyInstance = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation();

const work = {
  id: 62,
  address_name: 'Work',
  address_type: 'Work',
  house: '5th floor',
  building_name: 'Lotus Tech Park',
  delivery_area: 'MG Road',
  pincode: '560001',
  lat: 12.97,
  lon: 77.6,
};

/**
 * The async variant also lets promises settle between timers, so even `pass(0)` brings an answered
 * request to its end.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(1000);
};
/**
 * The mocked alert draws nothing. Its third argument holds the buttons, so the one for deleting is
 * taken from the latest call and its handler run directly.
 */
const removeAddress = async () => {
  await press('Delete address');
  const buttons: DialogButton[] = alert.mock.lastCall![2];
  act(() => buttons.find(({ text }) => text === strings.btnDelete)!.onPress!());
  await pass(0);
};
const route = () => navigationRef.getCurrentRoute()?.name;

/**
 * The answer is a function so that a test can act at the moment of the request, as the last one
 * does by ending the session there.
 */
async function open(answer: () => Answer) {
  const said: unknown[] = [];
  // Records the message of a toast, or its title if the message is empty or missing.
  toasts.listen(({ title, message }) => said.push(message || title));
  const requests = answerRequests(answer);
  // SavedAddresses and Auth are there only as routes to arrive at; the tests read their names.
  renderScreen(
    { SavedAddresses: null, EditAddress: EditAddressScreen, Auth: null },
    'EditAddress',
    work,
  );
  await pass(0);
  return { requests, said };
}

// The store is shared by the tests and the last one takes the profile out of it, so the person is
// put back before each.
beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setUserProfile({ id: 7 }));
});
afterEach(() => jest.useRealTimers());

test('another place is saved to the same address, with the lines written before', async () => {
  const { requests, said } = await open(() => ({ status: 200, body: {} }));
  const isOffered = () =>
    !screen.getByRole('button', { name: strings.btnSaveChanges }).props.accessibilityState
      ?.disabled;
  expect(isOffered()).toBe(false);
  await act(async () => fireEvent.changeText(screen.getByLabelText(/^House/), '6th floor'));

  // What the map hands back.
  const moved = { ...work, delivery_area: 'Hill Road', pincode: '400050', lat: 19.06, lon: 72.83 };
  // The new place comes in as route params while '6th floor' is typed but not saved. The request
  // must hold both: the typed line beside the area, pincode and position of Hill Road, still under
  // the id 62.
  act(() => navigationRef.dispatch(CommonActions.setParams(moved)));
  await pass(0);
  await press(strings.btnSaveChanges);
  expect(requests[0]).toMatchObject({
    method: 'put',
    path: 'v1/user_address/62',
    body: { house: '6th floor', delivery_area: 'Hill Road', pincode: '400050', lat: 19.06 },
  });
  expect(said).toEqual([strings.msgAddressSaved]);
  expect(route()).toBe('SavedAddresses');
});

test('what could not be saved stays written, what could not be deleted stays in the list', async () => {
  const { said } = await open(() => 'offline');
  await act(async () => fireEvent.changeText(screen.getByLabelText(/^House/), '6th floor'));
  await press(strings.btnSaveChanges);
  expect(said).toEqual([strings.msgAddressNotSaved]);
  expect(screen.getByLabelText(/^House/).props.value).toBe('6th floor');

  // Unlike a failed save, a failed deletion does leave the screen: there is nothing written to
  // lose, and the toast tells that the address is still there.
  await removeAddress();
  expect(said.at(-1)).toBe(strings.msgAddressNotDeleted);
  expect(route()).toBe('SavedAddresses');
});

test('whose session has ended signs in, and finds the lines still written', async () => {
  const { said } = await open(() => {
    // The profile is gone before the 401 arrives, so the screen meets the refusal with nobody
    // signed in.
    store.dispatch(setUserProfile(null));
    return { status: 401 };
  });
  await act(async () => fireEvent.changeText(screen.getByLabelText(/^House/), '6th floor'));
  await press(strings.btnSaveChanges);
  // No toast about the failure here: the sign-in opens instead, and its params say that it leads
  // back.
  expect(said).toEqual([]);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Auth',
    params: { leadsBack: true },
  });
  // Auth lies on top of the form and hasn't replaced it. Going back therefore uncovers the same
  // screen with its typed text.
  act(() => navigationRef.goBack());
  expect(screen.getByLabelText(/^House/).props.value).toBe('6th floor');

  await removeAddress();
  // A deletion refused this way leads to the sign-in with the edit screen kept below, not to the
  // list as when offline.
  expect(route()).toBe('Auth');
  act(() => navigationRef.goBack());
  expect(route()).toBe('EditAddress');
});

/*
 * Drives the address picker against a backend that holds its replies, so that each test decides in
 * which order the answers arrive. The tests work on the app's one store, which is why the active
 * location is emptied before each of them. Outcomes are read from that store, from the calls of
 * `onClose` and from the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setActiveLocation } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import type { UserAddress } from '@/core/store/types';

import { SavedAddresses } from './SavedAddresses';

/**
 * The latitude doubles as the key by which a held reply is found, so each address needs its own.
 */
const address = (id: number, address_name: string, lat: number) =>
  ({
    id,
    address_name,
    lat,
    lon: 77,
    house: '',
    building_name: '',
    delivery_area: '',
  }) as UserAddress;
/**
 * The third has no name and appears as "Other >", which the first test presses.
 */
const addresses = [address(1, 'Home', 12), address(2, 'Work', 13), address(3, '', 14)];
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
const activeId = () => store.getState().addressReducer.activeLocation[0]?.id;

/** The replies wait until the test sends them, by the latitude that was asked about. */
function openPicker() {
  // A second request for the same latitude would replace the first resolver, and the first reply
  // could no longer be sent.
  const replies = new Map<string, (answer: Answer) => void>();
  answerRequests(
    ({ query }) => new Promise((resolve) => replies.set(query.get('lat') ?? '', resolve)),
  );
  const onClose = jest.fn();
  const { unmount } = render(
    <Provider store={store}>
      <SavedAddresses
        navigation={{ navigate: jest.fn() }}
        addressList={addresses}
        onClose={onClose}
        onNavigated={jest.fn()}
      />
    </Provider>,
  );
  const reply = (lat: number, body: object) =>
    act(async () => {
      // The request may go out some time after the press. Without this wait there might be no
      // resolver yet to call.
      while (!replies.has(String(lat))) await settle();
      replies.get(String(lat))!({ status: 200, body });
      await settle();
    });
  return { onClose, unmount, reply };
}

beforeEach(() => store.dispatch(setActiveLocation([])));

// All three are pressed before any reply, so only address 3 holds the latest turn. The refusal of
// 1 is shown all the same, the acceptance of 2 changes nothing, and that of 3 sets the place and
// calls `onClose(1)`.
test('addresses that are refused say why, and the last one that was pressed becomes the place', async () => {
  const { onClose, reply } = openPicker();
  for (const name of ['Home >', 'Work >', 'Other >']) fireEvent.press(screen.getByText(name));
  await reply(12, { is_serviceable: false, message: 'Too far', nearest_serviceable_outlet: 9 });
  await reply(13, { is_serviceable: true });
  expect(screen.getByText('Too far')).toBeVisible();
  expect([activeId(), onClose.mock.calls]).toEqual([undefined, []]);
  await reply(14, { is_serviceable: true });
  expect([activeId(), onClose.mock.calls]).toEqual([3, [[1]]]);
});

// The reply would be a success, so only the turn ended by unmounting keeps the place empty and
// `onClose` uncalled.
test('a reply after the picker has gone moves nobody', async () => {
  const { onClose, unmount, reply } = openPicker();
  fireEvent.press(screen.getByText('Home >'));
  unmount();
  await reply(12, { is_serviceable: true });
  expect([activeId(), onClose.mock.calls]).toEqual([undefined, []]);
});

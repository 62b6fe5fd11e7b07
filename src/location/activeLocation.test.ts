/*
 * Checks what `changeActiveLocation` does on each occasion: which of storage, session and selected
 * address it touches, whether the listings start anew, and what survives a refused token. The
 * tests call it and then read the real store, `globalSession` and the key-value store. These are
 * shared, so they are reset before each test, and within a test each call builds on the place that
 * the last one left.
 */
import { globalSession } from '@/core/session/globalSession';
import { personIs } from '@/core/session/person';
import { endSession } from '@/core/session/sessionEnd';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';
import type { ActiveLocation, UserAddress } from '@/core/store/types';
import { ACTIVE_ADDRESS_KEY } from '@/core/util/storedAddress';
import { keyValueStore } from '@/platform/keyValueStore';

import { changeActiveLocation, type Occasion } from './activeLocation';

// The backend may send positions as text.
const lat = '19.06' as unknown as number;
/**
 * The cast gets text past the type, so the tests also show that positions end up as numbers.
 */
const lon = '72.83' as unknown as number;
/**
 * Has the same position as `home` but no id, so the two can't be told apart by coordinates alone.
 */
const bandra = { address: 'Hill Road', locality: 'Bandra', lat, lon };
const home = { id: 7, address_name: 'Home', lat, lon } as UserAddress;

// With the session at 0 and 0, finding 19.06 and 72.83 there proves that the call under test wrote
// them.
beforeEach(async () => {
  await keyValueStore.clear();
  store.dispatch(sessionEnded('logout'));
  Object.assign(globalSession, { latitude: 0, longitude: 0 });
});

// `stored` is what the next run finds, `mirrored` the position in the session, `selected` the
// saved address in use, and `asked` means that the person hasn't confirmed the place. A place
// `restored`, for one, reaches the session but isn't written to storage again.
test.each<[Occasion, { stored: boolean; mirrored: boolean; selected: boolean; asked: boolean }]>([
  ['restored', { stored: false, mirrored: true, selected: false, asked: true }],
  ['detected', { stored: true, mirrored: true, selected: true, asked: true }],
  ['located', { stored: true, mirrored: true, selected: true, asked: true }],
  ['confirmed', { stored: false, mirrored: false, selected: false, asked: false }],
  ['pinned', { stored: true, mirrored: true, selected: false, asked: false }],
  ['picked', { stored: true, mirrored: true, selected: false, asked: false }],
  ['delivery', { stored: true, mirrored: true, selected: true, asked: false }],
  ['corrected', { stored: true, mirrored: false, selected: false, asked: true }],
])('a place that is %s', async (occasion, expected) => {
  // The extra flag goes in separately from the place: it has to show up in the store, but not in
  // storage.
  changeActiveLocation(home, occasion, { isCurrentLocationServiceable: true });

  const { addressReducer: state } = store.getState();
  // A missing key becomes the text `null`, which parses to null, so occasions that store nothing
  // need no case of their own.
  const stored = JSON.parse((await keyValueStore.get(ACTIVE_ADDRESS_KEY)) ?? 'null');
  // The strict comparison with numbers fails if the position was passed on as text.
  expect({
    stored: stored !== null,
    mirrored: globalSession.latitude === 19.06 && globalSession.longitude === 72.83,
    selected: state.selectedAddress[0]?.id === 7,
    asked: !state.isLocationConfirmedByUser,
  }).toEqual(expected);
  expect(state.activeLocation).toMatchObject([
    { id: 7, lat: 19.06, lon: 72.83, isCurrentLocationServiceable: true },
  ]);
  // `toEqual` allows no further keys, so the flag would be noticed here if it were stored.
  if (stored) expect(stored).toEqual({ id: 7, address_name: 'Home', lat: 19.06, lon: 72.83 });
});

// Tells whether `placeChanges` moved during one call, whatever its value is.
test('the listings start anew for another place, and for whatever the person chooses', () => {
  const isNews = (place: ActiveLocation, occasion: Occasion) => {
    const changes = () => store.getState().addressReducer.placeChanges;
    const before = changes();
    changeActiveLocation(place, occasion);
    return changes() !== before;
  };
  // The order matters. First `home` is new; then it comes twice more with only a flag changed,
  // which is no news; then the person picks it, which is news even for the same place. Last comes
  // `bandra`, new despite its equal position.
  expect(isNews(home, 'restored')).toBe(true);
  expect(isNews({ ...home, isCurrentLocationServiceable: false }, 'detected')).toBe(false);
  expect(isNews({ ...home, serviceable: false }, 'corrected')).toBe(false);
  expect(isNews(home, 'picked')).toBe(true);
  expect(isNews(bandra, 'detected')).toBe(true);
});

// In the table above `located` selects `home`, so it is the place without an id, not the occasion,
// that empties the selection.
test('a place that is no saved address takes the selected one away', () => {
  changeActiveLocation(home, 'delivery');
  changeActiveLocation(bandra, 'located');
  expect(store.getState().addressReducer.selectedAddress).toEqual([]);
});

// A picked place outlasts the guest's time and comes back with its flag. A restored one gives way
// to what was detected meanwhile, latitude 12.97.
test.each([
  ['chosen', 'picked', { lat: 19.06, isCurrentLocationServiceable: true }],
  ['of the last run, unless the app has found them since', 'restored', { lat: 12.97 }],
] as const)('after a refused token people find the place %s', async (_, occasion, shown) => {
  personIs(7);
  changeActiveLocation(home, occasion, { isCurrentLocationServiceable: true });
  endSession('rejected');
  changeActiveLocation({ lat: 12.97, lon: 77.59 }, 'detected');
  // The same person signs in again, after the app has detected another place for the guest.
  personIs(7);
  expect(store.getState().addressReducer.activeLocation).toMatchObject([shown]);
  // The next run is told nothing that was true of this one alone.
  const stored = JSON.parse((await keyValueStore.get(ACTIVE_ADDRESS_KEY))!);
  // Storage has to agree with the place shown, 19.06 or 12.97, or the next run would begin
  // somewhere else.
  expect(stored).toMatchObject({ lat: shown.lat });
  expect(stored).not.toHaveProperty('this_update');
  expect(stored).not.toHaveProperty('isCurrentLocationServiceable');
});

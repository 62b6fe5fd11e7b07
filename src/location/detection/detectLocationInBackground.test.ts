/*
 * Runs the background detection with a faked device position and backend, and compares the active
 * location before and after. The device stands at 19.06, 72.83 throughout, while the store starts
 * with Pune from the last run. The cases vary what the backend says about that point, what happens
 * while it answers, and whether the permission is there.
 */
import { answerRequests } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';

import { changeActiveLocation } from '../activeLocation';
import { detectLocationInBackground } from './detectLocationInBackground';

let mockGranted: boolean;
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names start with "mock". The value is read when the permission is checked, so a test can still
// change it.
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: mockGranted, canAskAgain: true }),
  hasServicesEnabledAsync: async () => true,
  getLastKnownPositionAsync: async () => ({ coords: { latitude: 19.06, longitude: 72.83 } }),
}));

const pune = { locality: 'Pune', lat: 18.52, lon: 73.85 };
const juhu = { locality: 'Juhu', lat: 19.1, lon: 72.82 };

const active = () => store.getState().addressReducer.activeLocation;

/** What the device's point is, and whether restaurants deliver there. */
function answer(isServed: boolean, meanwhile?: () => void) {
  return answerRequests(({ path }) => {
    if (path.endsWith('reverse_geocode')) {
      // Runs when the request for the place's name arrives, after the detection has begun and
      // before its result is applied.
      meanwhile?.();
      return { status: 200, body: { locality: 'Bandra', city: 'Mumbai' } };
    }
    const merchants = isServed ? [{ id: 1 }] : [];
    const zero_state_message = isServed ? null : { type: 'location_not_serviciable' };
    return { status: 200, body: { merchants, zero_state_message } };
  });
}

beforeEach(() => {
  mockGranted = true;
  store.dispatch(sessionEnded('logout'));
  changeActiveLocation(pune, 'restored');
});

test('a served point takes the place of the last run', async () => {
  answer(true);
  await detectLocationInBackground();
  expect(active()).toMatchObject([
    { locality: 'Bandra', lat: 19.06, serviceable: true, isCurrentLocationServiceable: true },
  ]);
});

test('a few metres beside the last place the listing stays as it is', async () => {
  // 19.0603 against 19.06 is some 33 metres, and 72.8298 against 72.83 some 21 metres at this
  // latitude.
  changeActiveLocation({ locality: 'Bandra', lat: 19.0603, lon: 72.8298 }, 'restored');
  const { placeChanges } = store.getState().addressReducer;
  answer(true);
  await detectLocationInBackground();
  expect(active()).toMatchObject([{ lat: 19.06, lon: 72.83, isCurrentLocationServiceable: true }]);
  // The place takes on the new coordinates, but the counter must not move, as this isn't a change
  // of place.
  expect(store.getState().addressReducer.placeChanges).toBe(placeChanges);
});

test('at a point that is not served the last place stays, but is asked about', async () => {
  answer(false);
  await detectLocationInBackground();
  // The point found is dropped altogether; only the flag on the old place changes.
  expect(active()).toMatchObject([{ ...pune, isCurrentLocationServiceable: false }]);
});

test('what the person does while the detection runs holds', async () => {
  answer(true, () => changeActiveLocation(juhu, 'pinned'));
  await detectLocationInBackground();
  expect(active()).toMatchObject([juhu]);

  // The session ends while the request is under way: the late answer must not put a place into the
  // emptied store.
  answer(true, () => {
    endSession();
    store.dispatch(sessionEnded('logout'));
  });
  await detectLocationInBackground();
  expect(active()).toEqual([]);
});

test('without permission nothing is asked, of the person or of the backend', async () => {
  const requests = answer(true);
  mockGranted = false;
  await detectLocationInBackground();
  // The permission is checked before anything else, so not even a look-up of the place's name goes
  // out.
  expect(requests).toEqual([]);
  expect(active()).toMatchObject([pune]);
  expect(store.getState().addressReducer.locationAttemptFailed).toBe(true);
});

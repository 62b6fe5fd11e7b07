/*
 * Runs the confirmation sheet with the app's store and navigation, for a plain place, a saved
 * address and no place at all. Each case stores its place, opens the sheet, presses the button and
 * lets the closing timer run out. It then calls the check that could open the sheet again: the
 * person must still be on Home, with the place, if there was one, marked as chosen in this run.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';
import type { ActiveLocation } from '@/core/store/types';

import { changeActiveLocation } from '../activeLocation';
import { checkForActiveLocation } from './checkForActiveLocation';
import LocationUpdateScreen from './LocationUpdateScreen';

const indiranagar = { lat: 12.97, lon: 77.64, city: 'Bengaluru', state: 'Karnataka' };
const home = {
  ...{ id: 3, address_name: '', house: '3B', building_name: 'Sea Breeze' },
  ...{ delivery_area: 'Hill Road', delivery_instruction: 'Ring twice', lat: 19.06, lon: 72.83 },
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(sessionEnded('logout'));
});
afterEach(() => jest.useRealTimers());

test.each<{ place?: ActiveLocation; shown: string[] }>([
  { place: indiranagar, shown: ['Bengaluru, Karnataka'] },
  { place: home, shown: ['Other', '3B Sea Breeze, Ring twice, Hill Road'] },
  { shown: [] },
])('$shown is confirmed once and never asked about again', async ({ place, shown }) => {
  if (place) changeActiveLocation(place, 'restored');
  renderScreen({ Home: null, LocationUpdateModal: LocationUpdateScreen }, 'LocationUpdateModal');
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: 'CONTINUE' }));
  // Goes well past the 300 ms the sheet waits before closing; the async variant also lets promises
  // settle between timers.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  act(() => checkForActiveLocation('Home'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  const { activeLocation } = store.getState().addressReducer;
  expect(activeLocation).toMatchObject(place ? [{ ...place, this_update: true }] : []);
  expect(activeLocation).toHaveLength(place ? 1 : 0);
});

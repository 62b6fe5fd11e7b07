/*
 * Renders the phone's map with react-native-maps swapped for plain element names, so that the
 * tests can read the props handed to the map and call its handlers themselves.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { config } from '../config';
import { MapCanvas } from './MapCanvas';
import { regionAround } from './regionAround';

jest.mock('react-native-maps', () => ({ __esModule: true, default: 'Map', Marker: 'Marker' }));

// Puts back the platform and the key too, which replaceProperty has changed.
afterEach(() => jest.restoreAllMocks());

// Null stands for no map at all. An iPhone without a key gets 'apple' from mapProvider, which
// MapCanvas hands on as undefined.
test.each([
  ['android', '', null],
  ['android', 'key', 'google'],
  ['ios', '', undefined],
  ['ios', 'key', 'google'],
] as const)('on %s with the key "%s" the map is from %s', (system, key, provider) => {
  jest.replaceProperty(Platform, 'OS', system as 'ios');
  jest.replaceProperty(config as { GOOGLE_MAPS_KEY: string }, 'GOOGLE_MAPS_KEY', key);
  render(<MapCanvas region={regionAround({ latitude: 19, longitude: 73 })} />);
  if (provider === null) expect(screen.toJSON()).toBeNull();
  else expect(screen.toJSON()).toMatchObject({ type: 'Map', props: { provider } });
});

// The mocked map never calls onRegionChangeComplete, so the one report comes from the timer that
// onMapReady starts.
test('reports the region that it opens with, also where the phone says nothing of it', () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  const region = regionAround({ latitude: 19, longitude: 73 });
  const seen = jest.fn();
  render(<MapCanvas region={region} onMoveEnd={seen} />);
  const map = screen.root;
  act(() => map.props.onMapReady());
  act(() => jest.runAllTimers());
  expect(seen.mock.calls).toEqual([[region]]);
  jest.useRealTimers();
});

/*
 * Runs the media section inside a small form, with the system picker and the alert dialog replaced
 * by mocks. Each test sets what the picker answers, goes through the sheet with choose, then
 * compares the names the form holds and the dialogs that were asked for. The form copies its list
 * into a shared variable, which is how the tests read its state from outside.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import type { MediaFile } from './mediaFile';
import { MediaUploadSection } from './MediaUploadSection';

// Jest lifts this call above the imports, so the section gets the mocks when it loads. Camera
// permission can be asked for again unless a test says otherwise.
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  launchCameraAsync: jest.fn(),
  getCameraPermissionsAsync: jest.fn(async () => ({ canAskAgain: true })),
  requestCameraPermissionsAsync: jest.fn(),
}));
const picker: Record<
  | 'launchImageLibraryAsync'
  | 'launchCameraAsync'
  | 'getCameraPermissionsAsync'
  | 'requestCameraPermissionsAsync',
  jest.Mock
> = jest.requireMock('expo-image-picker');
// What the dialogs of phones end in.
const alert: jest.SpyInstance = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation(() => undefined);

/**
 * The list of the form rendered last, written after each change to it.
 */
let files: MediaFile[];

/**
 * The held names only fill the first state; later changes come through the section's setter.
 */
function Form({ held }: { held: string[] }) {
  const [mediaFiles, setMediaFiles] = useState<MediaFile[]>(
    held.map((fileName) => ({ fileName, path: `file:///${fileName}`, type: 'image' })),
  );
  useEffect(() => {
    files = mediaFiles;
  }, [mediaFiles]);
  return <MediaUploadSection mediaFiles={mediaFiles} setMediaFiles={setMediaFiles} />;
}

const names = () => files.map(({ fileName }) => fileName);

/**
 * It carries no file name, so the names expected below come from the uri. The default of 1000
 * bytes is far below the limit.
 */
const photo = (name: string, fileSize = 1000) =>
  ({
    uri: `file:///${name}`,
    type: 'image',
    mimeType: 'image/jpeg',
    fileSize,
    width: 4,
    height: 3,
  }) as const;

/**
 * Runs three seconds of fake time, flushing promises between timers, so the picker's answer has
 * arrived and the section's 500 ms scroll has fired before anything is checked.
 */
async function choose(source: string): Promise<void> {
  fireEvent.press(screen.getByText('Add media'));
  fireEvent.press(screen.getByText(source));
  await act(() => jest.advanceTimersByTimeAsync(3000));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Five is the most a form holds. With three held there is room for two, so d and e enter and f and
// g are dropped with a message; two held and three picked fit exactly, without one.
test.each([
  [
    ['a', 'b', 'c'],
    ['d', 'e', 'f', 'g'],
    ['a', 'b', 'c', 'd', 'e'],
    'Only the first 2 items were saved.',
  ],
  [['a', 'b', 'c', 'd'], ['e', 'f'], ['a', 'b', 'c', 'd', 'e'], 'Only the first item was saved.'],
  [['a', 'b'], ['c', 'd', 'e'], ['a', 'b', 'c', 'd', 'e'], undefined],
])('%p and the picked %p make %p', async (held, picked, expected, message) => {
  picker.launchImageLibraryAsync.mockResolvedValue({
    canceled: false,
    assets: picked.map((name) => photo(name)),
  });
  render(<Form held={held} />);
  await choose('Gallery');

  expect(names()).toEqual(expected);
  expect(alert.mock.calls.map((call) => call[1])).toEqual(message ? [message] : []);
  // Each case ends with five files, and then the card that adds more is gone.
  expect(screen.queryByText('Add media')).toBeNull();
});

test('files over the limit enter the list marked, and its dialog clears them all', async () => {
  // The first is one byte over the limit of 25,000,000.
  picker.launchImageLibraryAsync.mockResolvedValue({
    canceled: false,
    assets: [photo('huge', 25_000_001), photo('fine'), photo('vast', 30_000_000)],
  });
  render(<Form held={['old']} />);
  await choose('Gallery');
  expect(names()).toEqual(['old', 'huge', 'fine', 'vast']);

  // Two files bear this label; pressing either opens the same dialog, which removes both.
  fireEvent.press(screen.getAllByLabelText('Media file(s) too large')[0]!);
  const [title, , buttons] = alert.mock.calls[0]!;
  expect(title).toBe('Media file(s) too large');
  // The mocked alert shows nothing, so its first button is pressed by hand.
  act(() => buttons![0]!.onPress!());
  expect(names()).toEqual(['old', 'fine']);

  // Numbers follow the place in the list, so photo 1 is now "old".
  fireEvent.press(screen.getByLabelText('Remove photo 1'));
  expect(names()).toEqual(['fine']);
});

test('says that nothing came of photos which can’t be fetched', async () => {
  picker.launchImageLibraryAsync.mockRejectedValue(new Error('In the cloud'));
  render(<Form held={['old']} />);
  await choose('Gallery');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(names()).toEqual(['old']);
});

test.each([
  [true, 0],
  [false, 1],
])(
  'with Android’s own question (%s), a refused camera takes %s words more',
  async (canAskAgain, times) => {
    // Replaced for this test only and restored at its end.
    const system = jest.replaceProperty(Platform, 'OS', 'android');
    picker.getCameraPermissionsAsync.mockResolvedValueOnce({ canAskAgain });
    picker.requestCameraPermissionsAsync.mockResolvedValue({ granted: false });
    render(<Form held={[]} />);
    await choose('Camera');
    expect(alert).toHaveBeenCalledTimes(times);
    system.restore();
  },
);

test('a refused camera is explained, a cancelled one changes nothing', async () => {
  picker.requestCameraPermissionsAsync.mockResolvedValue({ granted: false });
  render(<Form held={['old']} />);
  await choose('Camera');
  expect(alert.mock.calls[0]!.slice(0, 2)).toEqual([
    'Error',
    'Please allow permission from settings',
  ]);
  expect(picker.launchCameraAsync).not.toHaveBeenCalled();

  picker.requestCameraPermissionsAsync.mockResolvedValue({ granted: true });
  picker.launchCameraAsync.mockResolvedValue({ canceled: true, assets: null });
  await choose('Camera');
  expect(picker.launchCameraAsync).toHaveBeenCalledTimes(1);
  expect(names()).toEqual(['old']);
  // Still the one dialog from the refusal: cancelling added none.
  expect(alert).toHaveBeenCalledTimes(1);
});

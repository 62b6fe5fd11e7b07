/*
 * Checks what the native module is handed for an Instagram story on each system, with fakes for
 * that module and for the file system. A fake file's name grows with what is written to it, so the
 * expected strings show the way a picture took.
 */
import { Platform } from 'react-native';

import type { Stories } from './types';

/**
 * Jest lifts the mocks above this line and lets their factories use outer variables only if the
 * names begin with mock.
 */
const mockOpen = jest.fn();
jest.mock('expo', () => ({ requireOptionalNativeModule: () => ({ open: mockOpen }) }));
jest.mock('expo-file-system', () => {
  class File {
    name: string;
    constructor(...path: string[]) {
      this.name = path.join('/');
    }
    static downloadFileAsync = async (address: string) => new File(address);
    base64 = async () => `text of ${this.name}`;
    write = (text: string) => void (this.name += ` with ${text}`);
    get contentUri() {
      return `lent ${this.name}`;
    }
  }
  return { File, Paths: { cache: 'cache' } };
});

function storiesOf(appId: string): Stories | null {
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_FB_APP_ID: appId });
  let loaded: Stories | null = null;
  // Whether there are stories is decided as the module loads, so each app id needs a fresh copy.
  jest.isolateModules(() => {
    loaded = jest.requireActual<{ stories: Stories | null }>('./stories').stories;
  });
  return loaded;
}

const data = (text: string) => `data:image/jpeg;base64,${text}`;

// On Android the ground loses its data head and is written to a file, which gives "lent
// cache/story-ground.jpg with GROUND".
test.each([
  ['android', 'cache/story.jpg', data('GROUND'), 'lent cache/story.jpg', /^lent .* with GROUND$/],
  ['ios', data('CARD'), 'https://ground', 'CARD', /^text of https:\/\/ground$/],
] as const)(
  'Instagram on %s gets both pictures',
  async (system, sticker, ground, first, second) => {
    jest.replaceProperty(Platform, 'OS', system);
    await storiesOf('7')?.openStory({ sticker, background: ground, appId: '7' });
    expect(mockOpen).toHaveBeenCalledWith(first, expect.stringMatching(second), '7');
  },
);

test('a build that Instagram would refuse offers no stories', () => {
  expect(storiesOf('')).toBeNull();
});

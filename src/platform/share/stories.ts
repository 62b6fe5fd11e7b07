import { requireOptionalNativeModule } from 'expo';
import { File, Paths } from 'expo-file-system';
import { findNodeHandle, Platform } from 'react-native';

import { config } from '../config';
import { onDevice } from '../files/onDevice';
import { within } from '../within';
import type { Stories } from './types';

/** Lies in `modules/stories`. */
interface StoriesModule {
  capture(viewTag: number, quality: number): Promise<string>;
  /** Android wants addresses that Instagram may read, an iPhone the pictures' base64 text. */
  open(sticker: string, background: string | null, appId: string): Promise<void>;
}

const HEAD = 'data:image/jpeg;base64,';

/** After so many milliseconds an iPhone's story goes without its background. */
const PATIENCE = 5000;

const textOf = (picture: string) => picture.slice(HEAD.length);

async function readPicture(address: string): Promise<string> {
  const file = /^https?:/i.test(address)
    ? await File.downloadFileAsync(address, new File(Paths.cache, 'story-ground'), {
        idempotent: true,
      })
    : new File(address);
  return HEAD + (await onDevice(file).base64());
}

/** Writes a picture where other apps can be let in. */
function lend(picture: string): string {
  const file = onDevice(new File(Paths.cache, 'story-ground.jpg'));
  file.write(textOf(picture), { encoding: 'base64' });
  return file.contentUri;
}

const storiesBy = (module: StoriesModule): Stories => ({
  captureView: async (view, quality) => module.capture(findNodeHandle(view) ?? -1, quality),
  readPicture,
  async openStory({ sticker, background, appId }) {
    if (Platform.OS === 'android') {
      const { contentUri } = onDevice(new File(sticker));
      return module.open(contentUri, background ? lend(background) : null, appId);
    }
    const ground = background && (await within(PATIENCE, readPicture(background), null));
    return module.open(textOf(sticker), ground ? textOf(ground) : null, appId);
  },
});

const native = requireOptionalNativeModule<StoriesModule>('Stories');

/** Instagram refuses whoever doesn't say which app it is: then nobody is offered the choice. */
export const stories: Stories | null = native && config.FB_APP_ID ? storiesBy(native) : null;

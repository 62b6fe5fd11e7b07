import { Platform, type View } from 'react-native';

import { apiEndpoints } from '@/core/net/endpoints';
import { setBackgroundImage } from '@/core/store/feedSlice';
import { store } from '@/core/store/store';
import { config } from '@/platform/config';
import type { Stories } from '@/platform/share/types';

const QUALITY = 0.8;

const isAndroid = () => Platform.OS === 'android';

/** Instagram on Android wants the picture itself. It is fetched once in a run. */
export async function fetchStoryBackground({ readPicture }: Stories): Promise<void> {
  if (!isAndroid() || store.getState().feedReducer.backgroundImage) return;
  const picture = await readPicture(apiEndpoints.IMAGE_BACKGROUND).catch(() => null);
  if (picture) store.dispatch(setBackgroundImage(picture));
}

/** Shows a view as a sticker on the story's background. Without a picture of it there is no story. */
export async function shareStory(stories: Stories, view: View): Promise<void> {
  const picture = await stories.captureView(view, QUALITY);
  await stories.openStory({
    sticker: isAndroid() ? picture : await stories.readPicture(picture),
    background: isAndroid()
      ? (store.getState().feedReducer.backgroundImage ?? undefined)
      : apiEndpoints.IMAGE_BACKGROUND,
    appId: config.FB_APP_ID,
  });
}

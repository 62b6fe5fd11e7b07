import { Platform, type View } from 'react-native';

import { apiEndpoints } from '@/core/net/endpoints';
import type { Stories, Story } from '@/platform/share/types';

import { fetchStoryBackground, shareStory } from './story';

/** Instagram takes files, addresses and whole pictures, but not each of them everywhere. */
test.each([
  ['ios', { sticker: 'text of card.jpg', background: apiEndpoints.IMAGE_BACKGROUND }, []],
  [
    'android',
    { sticker: 'card.jpg', background: `text of ${apiEndpoints.IMAGE_BACKGROUND}` },
    [apiEndpoints.IMAGE_BACKGROUND],
  ],
] as const)('a story on %s', async (system, expected, fetched) => {
  jest.replaceProperty(Platform, 'OS', system);
  const read: string[] = [];
  const shared: Story[] = [];
  const stories: Stories = {
    // Ignores its argument, which is why an empty object will do as the view.
    captureView: async () => 'card.jpg',
    readPicture: async (address) => {
      read.push(address);
      return `text of ${address}`;
    },
    openStory: async (story) => void shared.push(story),
  };
  await fetchStoryBackground(stories);
  // On Android the first call has left the picture in the store, so this one must not read again.
  await fetchStoryBackground(stories);
  // Checked before sharing, because on iOS the sticker is read as well.
  expect(read).toEqual(fetched);
  await shareStory(stories, {} as View);
  expect(shared).toEqual([expect.objectContaining(expected)]);
});

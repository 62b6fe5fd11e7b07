/*
 * Opens the slider at its last item, a video, and checks that pressing play leads to the player.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';

import MediaSliderScreen from './MediaSliderScreen';

const photo = { media_url: 'https://a.b/1.jpg?w=9', media_type: 'image' };
/**
 * Neither the type nor the address tells that this is a photo, only `mime` does.
 */
const named = { media_url: 'https://a.b/2', media_type: '', mime: 'image/png' };
/**
 * The query must survive the way to the player: the test compares the whole address, `?key=7`
 * included.
 */
const video = { media_url: 'https://a.b/3.mp4?key=7', media_type: 'video' };

test('opens at the pressed one, and hands a video on with its whole address', async () => {
  const routes = { Feed: null, MediaSlider: MediaSliderScreen, VideoPlayer: null };
  renderScreen(routes, 'MediaSlider', { arrMediaFiles: [photo, named, video], currentIndex: 2 });
  await settle();
  // What lies to the left is hidden from those who can't see it.
  expect(screen.queryByLabelText('Photo')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Play' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'VideoPlayer',
    params: { videoURL: video.media_url },
  });
});

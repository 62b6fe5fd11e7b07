/*
 * Renders a film into a detached page and moves it in and out of view through its active and
 * isNear props. Events sent to the video element by hand stand for playback, so nothing is really
 * loaded.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Animated } from 'react-native';

import { Film, type FilmProps } from './Film';

/**
 * Mocks on the prototype also reach elements that React creates later.
 */
const player = HTMLMediaElement.prototype;

test('a video plays in view only, rests beside it, and goes on where it was', () => {
  player.play = jest.fn(() => Promise.resolve());
  player.pause = jest.fn();
  player.load = jest.fn();
  const page = document.createElement('div');
  const root = createRoot(page);
  const played = new Animated.Value(0);
  const uri = 'https://x.in/dosa.mp4';
  const show = (place: Pick<FilmProps, 'active' | 'isNear'>) =>
    act(() =>
      root.render(<Film uri={uri} played={played} muteVideo onReady={() => {}} {...place} />),
    );
  const tell = (event: string, state: object) =>
    act(() => {
      const video = page.querySelector('video')!;
      for (const [name, value] of Object.entries(state)) {
        // A media element's duration can't be assigned, so own properties cover the built-in ones.
        // They stay writable, which lets the player set currentTime.
        Object.defineProperty(video, name, { value, writable: true, configurable: true });
      }
      video.dispatchEvent(new Event(event));
    });

  show({ active: false, isNear: true });
  expect(page.querySelector('video')).toBeNull();
  show({ active: true, isNear: true });
  expect(page.querySelector('video')).toMatchObject({ src: uri, muted: true });
  expect(player.play).toHaveBeenCalledTimes(1);
  tell('timeupdate', { currentTime: 3, duration: 12 });

  show({ active: false, isNear: true });
  expect(player.pause).toHaveBeenCalledTimes(1);
  expect(page.querySelector('video')).not.toBeNull();
  // The element goes, but Film stays mounted and its ref keeps the 3 seconds.
  show({ active: false, isNear: false });
  expect(page.querySelector('video')).toBeNull();
  show({ active: true, isNear: true });
  // The new element starts at 0 and is moved to 3 once its metadata is there.
  tell('loadedmetadata', { currentTime: 0 });
  expect(page.querySelector('video')).toMatchObject({ currentTime: 3 });
});

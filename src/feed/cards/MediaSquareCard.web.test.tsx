/*
 * Runs the square media card in a real React root on a detached page, with media playback replaced
 * by mocks. `openTile` builds the page together with a fake navigation whose focus a test can
 * switch, and returns helpers that render, send video events and press buttons. The tests then
 * count calls of `play` and `pause` and look at the video element itself.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, type ComponentProps } from 'react';
import { createRoot } from 'react-dom/client';

import { MediaSquareCard } from './MediaSquareCard';

/** A test run draws no animations, and plays nothing. */
jest.mock('lottie-web/build/player/lottie_light', () => {
  // The factory runs when the module is first loaded, so the load itself fails, not some later
  // call.
  throw new Error('No canvas');
});
/**
 * jsdom doesn't implement these methods. On the prototype they reach every video element, and
 * fresh mocks before each test start the counts at zero.
 */
const player = HTMLMediaElement.prototype;
beforeEach(() => {
  player.play = jest.fn(() => Promise.resolve());
  player.pause = jest.fn();
  player.load = jest.fn();
});

function openTile(props: Partial<ComponentProps<typeof MediaSquareCard>> = {}) {
  const page = document.createElement('div');
  const root = createRoot(page);
  const heard = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    // The event's name is ignored: `focus` below calls whatever has been registered, for gaining
    // and losing focus alike.
    addListener: (_: string, listener: () => void) => {
      heard.add(listener);
      return () => heard.delete(listener);
    },
  } as unknown as NavigationProp<ParamListBase>;
  const item = { media_type: 'video', media_url: 'https://example.com/dosa.mp4' };

  return {
    // Renders into the same root each time, so what the card remembers lives on between calls.
    // `props` come last and can replace the item.
    show: (active: boolean) =>
      act(() =>
        root.render(
          <NavigationContext value={navigation}>
            <MediaSquareCard item={item} active={active} {...props} />
          </NavigationContext>,
        ),
      ),
    focus: (next: boolean) =>
      act(() => {
        // Must change before the listeners run, as they may ask `isFocused` at once.
        isFocused = next;
        heard.forEach((listener) => listener());
      }),
    video: () => page.querySelector('video'),
    tell: (event: string, state: object = {}) =>
      act(() => {
        const video = page.querySelector('video')!;
        for (const [name, value] of Object.entries(state)) {
          // `duration` has no setter, so plain assignment wouldn't do. An own property hides the
          // built-in one, and `writable` lets the player still set `currentTime`.
          Object.defineProperty(video, name, { value, writable: true, configurable: true });
        }
        video.dispatchEvent(new Event(event));
      }),
    press: (name: string) =>
      act(() => page.querySelector<HTMLElement>(`[aria-label="${name}"]`)!.click()),
    names: () => [...page.querySelectorAll('[role=button]')].map((each) => each.ariaLabel),
  };
}

test('a video is there while its tile is active only, and goes on where it was', () => {
  const tile = openTile();
  tile.show(false);
  expect(tile.video()).toBeNull();

  tile.show(true);
  expect(tile.video()).toMatchObject({ muted: true, loop: true });
  expect(player.play).toHaveBeenCalledTimes(1);
  tile.tell('timeupdate', { currentTime: 3, duration: 12 });
  tile.show(false);
  expect(tile.video()).toBeNull();

  tile.show(true);
  // The video element is a new one and starts at 0; the card has to move it back to the 3 seconds
  // told before.
  tile.tell('loadedmetadata', { currentTime: 0 });
  expect(tile.video()).toMatchObject({ currentTime: 3 });
});

test('a covered screen keeps its video, at rest', () => {
  const tile = openTile();
  tile.show(true);
  tile.focus(false);
  expect(player.pause).toHaveBeenCalledTimes(1);
  expect(tile.video()).not.toBeNull();
  tile.focus(true);
  expect(player.play).toHaveBeenCalledTimes(2);
});

test('in a post that is being written, it waits for a press and stops at its end', () => {
  const tile = openTile({ fromCreatePost: true });
  tile.show(true);
  tile.tell('loadeddata');
  expect(player.play).not.toHaveBeenCalled();

  tile.press('Play');
  expect(player.play).toHaveBeenCalledTimes(1);
  tile.tell('ended');
  // Finding this button proves that "Play" is back after the end. It makes the second call, and
  // hiding and showing the tile must not add a third.
  tile.press('Play');
  tile.show(false);
  tile.show(true);
  expect(player.play).toHaveBeenCalledTimes(2);
});

/*
 * Draws the browser's `Image` into a detached element and looks at the DOM that comes out. The
 * three tests follow its branches: a style with both sizes, one with a size missing, and a tint.
 * Load and error events are sent by hand, since jsdom fetches no pictures here.
 */
import type { ImageProps } from 'expo-image';
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { Image } from './Image.web';

function draw(props: ImageProps) {
  const page = document.createElement('div');
  act(() => createRoot(page).render(<Image {...props} />));
  return { page, picture: page.querySelector('img')! };
}

const source = { uri: '/face.webp' };
const size = { width: 20, height: 30 };

test('a picture with a size is one element, and tells when it is there or can’t be had', () => {
  const [onLoad, onError] = [jest.fn(), jest.fn()];
  const { page, picture } = draw({ source, style: size, onLoad, onError });
  expect(page.querySelectorAll('*')).toHaveLength(1);
  expect(picture.getAttribute('src')).toBe('/face.webp');
  // Without a label it is decoration.
  expect(picture.alt).toBe('');

  // `naturalWidth` is read from the element when the event comes, so it must be set before.
  Object.defineProperty(picture, 'naturalWidth', { value: 640 });
  act(() => void picture.dispatchEvent(new Event('load')));
  expect(onLoad).toHaveBeenCalledWith(
    expect.objectContaining({ source: expect.objectContaining({ width: 640 }) }),
  );
  act(() => void picture.dispatchEvent(new Event('error')));
  expect(onError).toHaveBeenCalledTimes(1);
});

test('the size of the picture itself never decides how large it is drawn', () => {
  // With no height, the style goes to a view around the picture, which then fills that view
  // whatever its own size.
  const { picture } = draw({ source, style: { width: 20 } });
  const { position, width, height } = getComputedStyle(picture);
  expect({ position, width, height }).toEqual({
    position: 'absolute',
    width: '100%',
    height: '100%',
  });
});

test('a tinted picture is its outline in that colour, and keeps its label', () => {
  const { page } = draw({
    source,
    style: size,
    tintColor: 'rgb(1, 2, 3)',
    accessibilityLabel: 'Back',
  });
  // The role is set only along with a label, so this query checks both.
  const outline = page.querySelector<HTMLElement>('[role="img"][aria-label="Back"]')!;
  expect(getComputedStyle(outline).backgroundColor).toBe('rgb(1, 2, 3)');
});

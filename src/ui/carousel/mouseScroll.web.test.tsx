import { act, useRef } from 'react';
import { createRoot } from 'react-dom/client';
import { ScrollView } from 'react-native';

import { browserStyle } from '@/platform/browserStyle';

import { useMouseScroll } from './mouseScroll';

const PAGE = 400;

const snapping = browserStyle({ scrollSnapType: 'x mandatory' });

function Strip() {
  const strip = useRef<ScrollView>(null);
  useMouseScroll(strip, PAGE);
  return <ScrollView ref={strip} horizontal testID="strip" style={snapping} />;
}

/** Three pages, as far as this element goes: nothing has a size in a test run. */
function openStrip() {
  const frame = document.createElement('div');
  act(() => createRoot(frame).render(<Strip />));
  const strip = frame.querySelector<HTMLElement>('[data-testid=strip]')!;
  let left = 0;
  Object.defineProperties(strip, {
    scrollWidth: { value: 3 * PAGE },
    clientWidth: { value: PAGE },
    scrollLeft: {
      get: () => left,
      set: (to: number) => (left = Math.min(Math.max(to, 0), 2 * PAGE)),
    },
  });
  const scrolledTo: number[] = [];
  strip.scroll = ((to: ScrollToOptions) => scrolledTo.push(to.left!)) as typeof strip.scroll;
  const point = (type: string, clientX: number) =>
    Object.assign(new MouseEvent(type, { clientX }), { pointerType: 'mouse' });
  return {
    strip,
    scrolledTo,
    drag(from: number, to: number) {
      strip.dispatchEvent(point('pointerdown', from));
      window.dispatchEvent(point('pointermove', to));
      window.dispatchEvent(point('pointerup', to));
    },
  };
}

afterEach(() => {
  jest.useRealTimers();
  Reflect.deleteProperty(window, 'onscrollend');
});

/** Where nothing tells the end of a scroll, it has ended once no more of it comes. */
test.each(['scrollend', 'scroll'])('after a mouse, told by "%s", swipes find the pages', (told) => {
  jest.useFakeTimers();
  if (told === 'scrollend') Object.assign(window, { onscrollend: null });
  const { strip, scrolledTo, drag } = openStrip();
  drag(300, 200);
  expect(scrolledTo).toEqual([PAGE]);
  expect(strip.style.scrollSnapType).toBe('none');
  strip.dispatchEvent(new Event(told));
  if (told === 'scroll') {
    expect(strip.style.scrollSnapType).toBe('none');
    jest.advanceTimersByTime(200);
  }
  expect(strip.style.scrollSnapType).toBe('x mandatory');

  // Beyond the last page nothing moves, and nothing tells that it has come to rest.
  strip.scrollLeft = 2 * PAGE;
  drag(300, 200);
  expect(scrolledTo).toEqual([PAGE]);
  expect(strip.style.scrollSnapType).toBe('x mandatory');
});

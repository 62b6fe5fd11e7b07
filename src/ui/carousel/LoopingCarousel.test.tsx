/*
 * Drives the carousel on fake timers and checks which item indexes it reports, and when. Each test
 * renders it on a navigator's screen, lets time pass, steps through the shared handle or drags,
 * then reads the shared mock, which reading also empties. A first report left unread turns up in
 * the next look.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';

import { LoopingCarousel, type LoopingCarouselHandle } from './LoopingCarousel';

/**
 * No shorter than the carousel's own 100 ms delay before a report, or the last step would be
 * missed.
 */
const REPORT = 100;
const onIndexChange = jest.fn();
const control = createRef<LoopingCarouselHandle>();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** The items reported since the last look. */
function reported(): number[] {
  const indexes = onIndexChange.mock.calls.map(([index]) => index as number);
  onIndexChange.mockClear();
  return indexes;
}

function renderCarousel(names: string[]) {
  const rendered = renderOnScreen(
    <LoopingCarousel
      ref={control}
      data={names.map((name) => (
        <Text key={name}>{name}</Text>
      ))}
      width={300}
      height={100}
      onIndexChange={onIndexChange}
    />,
  );
  pass(REPORT);
  return rendered;
}

function drag(travel: number) {
  const item = screen.getByText('idli');
  const at = (pageX: number) => ({ nativeEvent: { pageX, pageY: 50 } });
  fireEvent(item, 'touchStart', at(150));
  fireEvent(item, 'startShouldSetResponderCapture', at(150));
  fireEvent(item, 'responderMove', at(150 + travel));
  fireEvent(item, 'responderRelease', at(150 + travel));
  fireEvent(item, 'touchEnd', at(150 + travel));
}

test('moves on by itself, round and round, but only while its screen is in view', () => {
  const { cover, uncover } = renderCarousel(['idli', 'dosa', 'vada']);
  expect(reported()).toEqual([0]);
  // Steps fall 3000, 6000 and 9000 ms after mounting, each reported 100 ms later.
  pass(9000 + REPORT);
  expect(reported()).toEqual([1, 2, 0]);

  pass(3000);
  expect(reported()).toEqual([1]);
  cover();
  pass(20_000);
  expect(reported()).toEqual([]);
  uncover();
  // The interval starts anew once the screen is back, so the step comes after 3000 ms and its
  // report after 3100.
  pass(2900);
  expect(reported()).toEqual([]);
  pass(100 + REPORT);
  expect(reported()).toEqual([2]);
});

test('goes both ways past the ends, and reports a burst of steps once', () => {
  renderCarousel(['idli', 'dosa', 'vada']);
  reported();
  const steps: [number, keyof LoopingCarouselHandle][] = [
    [2, 'prev'],
    [0, 'next'],
    [1, 'next'],
  ];
  for (const [index, step] of steps) {
    act(() => control.current?.[step]());
    pass(REPORT);
    expect(reported()).toEqual([index]);
  }
  // From item 1 to 2 and on to 0: the second call restarts the delay, so 2 is never reported.
  act(() => {
    control.current?.next();
    control.current?.next();
  });
  pass(REPORT);
  expect(reported()).toEqual([0]);
});

test('a drag counts from a sixth of an item, and holds the automatic step back', () => {
  renderCarousel(['idli', 'dosa', 'vada']);
  reported();
  pass(2800);
  // An item is 300 wide, so a step takes more than 50: 49 slides back, 51 counts. Undisturbed, the
  // automatic step would fall within the next wait.
  drag(-49);
  pass(2900);
  expect(reported()).toEqual([]);
  drag(-51);
  pass(REPORT);
  expect(reported()).toEqual([1]);
  drag(51);
  pass(REPORT);
  expect(reported()).toEqual([0]);
});

test('has nothing to draw and no timer without items, and no step to take with one', () => {
  renderCarousel([]);
  pass(1000);
  expect([jest.getTimerCount(), reported()]).toEqual([0, []]);
  screen.unmount();

  renderCarousel(['idli']);
  pass(10_000);
  expect(reported()).toEqual([0]);
});

/*
 * Checks that the pager waits for the finger: scrolling alone turns no page while a drag lasts,
 * and the page reached is reported once after release.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { Pager } from './Pager';

beforeEach(() => jest.useFakeTimers());

test('a finger that rests between two pages turns none until it lets go', () => {
  const turned = jest.fn();
  render(
    <Pager width={400} height={100} index={0} onIndexChange={turned}>
      <Text>One</Text>
      <Text>Two</Text>
    </Pager>,
  );
  const strip = screen.UNSAFE_getByType(ScrollView);
  const scroll = (x: number) =>
    fireEvent(strip, 'scroll', { nativeEvent: { contentOffset: { x, y: 0 } } });
  const wait = () => act(() => jest.advanceTimersByTime(500));

  fireEvent(strip, 'scrollBeginDrag');
  // 250 of 400 rounds to page 1, so only the finger still holding keeps it from being reported.
  scroll(250);
  wait();
  expect(turned).not.toHaveBeenCalled();

  fireEvent(strip, 'scrollEndDrag');
  scroll(400);
  wait();
  expect(turned.mock.calls).toEqual([[1]]);
});

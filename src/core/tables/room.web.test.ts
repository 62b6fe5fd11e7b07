/*
 * Resizes a browser window around a focused field, to tell a keyboard from a turned phone. Both
 * tests of size run on one loaded `room`, so the order of the steps matters.
 */
import { Dimensions } from 'react-native';

import { room } from './room';

function resize(width: number, height: number): void {
  Object.defineProperties(document.documentElement, {
    clientWidth: { configurable: true, value: width },
    clientHeight: { configurable: true, value: height },
  });
  window.dispatchEvent(new Event('resize'));
}

test('a keyboard turns no phone, however low it leaves the window', () => {
  resize(360, 640);
  const field = document.body.appendChild(document.createElement('input'));
  field.focus();
  resize(360, 340);
  expect(Dimensions.get('window').height).toBe(340);
  expect(room.current().isTurned).toBe(false);

  // Turned while somebody writes, and the keyboard closes after that.
  resize(640, 160);
  expect(room.current()).toEqual({ isTurned: true, width: 640, height: 160 });
  resize(640, 360);
  expect(room.current().height).toBe(360);
  // The width is the same and 160 is below 360, so this counts as the keyboard and the room stays.
  // The growth before it was let through.
  resize(640, 160);
  expect(room.current().height).toBe(360);
});

/*
 * Checks a heading against the live region's lines under fake timers, so that the wait until a
 * line is removed passes at once.
 */
import { announce, isJustSaid } from './announce.web';

test('a heading that has just been said counts as said for a while, on however many lines it stands', () => {
  jest.useFakeTimers();
  const heading = 'On the way, \nget your plates ready';
  expect(isJustSaid(heading)).toBe(false);
  announce('On the way, get your plates ready');
  expect(isJustSaid(heading)).toBe(true);
  jest.runAllTimers();
  expect(isJustSaid(heading)).toBe(false);
  jest.useRealTimers();
});

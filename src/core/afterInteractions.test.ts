/*
 * Drives the waiting with fake timers, which also move the `Date.now()` that the code compares
 * with. One test follows work through an announced animation and up to the longest wait, the other
 * cancels it at two different stages.
 */
import { afterInteractions, announceAnimation } from './afterInteractions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('work waits for what moves, but not for ever', () => {
  const run = jest.fn();
  afterInteractions(run);
  // The screen that asks is reported to slide in only after it has mounted.
  announceAnimation(400);
  jest.advanceTimersByTime(390);
  expect(run).not.toHaveBeenCalled();
  // Now at 740 ms: 400 for the animation and up to 300 for an idle moment have passed.
  jest.advanceTimersByTime(350);
  expect(run).toHaveBeenCalledTimes(1);

  announceAnimation(60_000);
  afterInteractions(run);
  // The minute announced is cut to the longest wait: 1500 + 300 = 1800 ms at most.
  jest.advanceTimersByTime(2000);
  expect(run).toHaveBeenCalledTimes(2);
});

test('work can be called off at any moment', () => {
  const run = jest.fn();
  const early = afterInteractions(run);
  early();
  announceAnimation(400);
  const late = afterInteractions(run);
  // By now the first look has happened and set a second timer, so calling off must reach the newer
  // one.
  jest.advanceTimersByTime(200);
  late();
  jest.advanceTimersByTime(5000);
  expect(run).not.toHaveBeenCalled();
});

/*
 * Plays through the life of a press on fake time: running out, sleeping, being committed and
 * losing its session.
 */
import { endSession } from '@/core/session/sessionEnd';

import { beginPress } from './beginPress';

// The fake timers replace Date as well, so advancing them moves both the timeout and the clock
// that the press reads.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const begin = () => {
  const onEnd = jest.fn();
  const press = beginPress({ now: Date.now, onEnd });
  press.runClock();
  return { press, onEnd };
};

test('a press ends by itself after 15 seconds, without those in which its clock stands', () => {
  const { press, onEnd } = begin();
  jest.advanceTimersByTime(10_000);
  // 10 of the 15 seconds are used up and 5 are left; the minute that follows costs nothing.
  press.stopClock();
  jest.advanceTimersByTime(60_000);
  press.runClock();
  jest.advanceTimersByTime(4900);
  expect(press.isOver()).toBe(false);
  jest.advanceTimersByTime(100);
  expect([press.isOver(), press.commit(), onEnd.mock.calls.length]).toEqual([true, false, 1]);
});

test('a phone that sleeps through the end of a press orders nothing when it wakes up', () => {
  const { press, onEnd } = begin();
  // Moves the clock without firing timers, as sleep does, so the press must notice from the time
  // gone by.
  jest.setSystemTime(Date.now() + 60_000);
  expect([press.isOver(), press.commit()]).toEqual([true, false]);
  press.end();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('once an order can come of it, a press ends with its ten minutes and its session alone', () => {
  const { press, onEnd } = begin();
  expect(press.commit()).toBe(true);
  press.end();
  jest.advanceTimersByTime(10 * 60_000);
  expect([press.isOver(), onEnd.mock.calls.length]).toEqual([false, 0]);
  // Exactly ten minutes still count; one millisecond more is too long.
  jest.advanceTimersByTime(1);
  expect(press.isOver()).toBe(true);

  const other = begin().press;
  other.commit();
  endSession('rejected');
  expect(other.isOver()).toBe(true);
});

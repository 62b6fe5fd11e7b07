/*
 * Checks how a question's age reads against a frozen clock, down to times under an hour old, times
 * still ahead and text that is no date.
 */
import { questionAge } from './questionAge';

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-08T13:00:00+05:30') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2024-12-08T13:00:00+05:30', '2 years ago'],
  ['2025-11-08T12:00:00+05:30', '14 months ago'],
  ['2026-11-29T13:00:00+05:30', '40 days ago'],
  ['2027-01-07T07:00:00+05:30', '30 hours ago'],
  ['2027-01-08T12:40:00+05:30', '0 hours ago'],
  ['2027-01-08T15:00:00+05:30', '0 hours ago'],
  ['soon', ''],
])('a question of %s reads "%s"', (time, age) => expect(questionAge(time)).toBe(age));

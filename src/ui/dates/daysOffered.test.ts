/*
 * Checks how a wished day is fitted to the calendar and the latest day, and which year then heads
 * the list.
 */
import { daysOffered, pastDay, type Day } from './daysOffered';

const day = (text: string): Day => {
  const [year, month, number] = text.split('-').map(Number);
  return { year: year!, month: month!, day: number! };
};
const latest = day('2027-03-05');

test.each([
  ['1994-08-17', '1994-08-17', 2026],
  ['2027-03-05', '2027-03-05', 2027],
  ['2027-03-06', '2026-03-06', 2026],
  ['2027-08-05', '2026-08-05', 2026],
  ['2027-02-31', '2027-02-28', 2027],
  ['2024-02-31', '2024-02-29', 2027],
  ['2027-03-31', '2026-03-31', 2026],
])('the wish for %s comes to %s, and the years go up to %i', (wished, got, lastYear) => {
  const chosen = pastDay(day(wished), latest);
  expect(chosen).toEqual(day(got));
  // 17 August would be too late in 2027, so the years for it start at 2026.
  expect(daysOffered(chosen, latest).years[0]).toBe(lastYear);
});

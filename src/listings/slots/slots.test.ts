/*
 * Checks how days without a year and slots without an end become full dates. The year depends on
 * today's date, so each case sets the clock first.
 */
import { dayTitle, slotFilter, slotText } from './slots';

// `setSystemTime` works only while fake timers are on.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The end is two hours after the start, modulo 24: 11:00 PM gives 25, so "01:00". The weekday
// isn't read, so a wrong one changes nothing.
test.each([
  ['an evening', '2027-03-04', 'March 05 (Friday)', '07:30 PM', '05/03/2027 19:30', '21:30'],
  ['midnight', '2027-03-04', 'March 05 (Friday)', '12:00 AM', '05/03/2027 00:00', '02:00'],
  ['past midnight', '2027-03-04', 'March 05 (Friday)', '11:00 PM', '05/03/2027 23:00', '01:00'],
  ['next year', '2026-12-30', 'January 02 (Saturday)', '01:00 PM', '02/01/2027 13:00', '15:00'],
  ['in January', '2027-01-02', 'January 08 (Friday)', '01:00 PM', '08/01/2027 13:00', '15:00'],
  ['this year', '2026-12-30', 'December 31 (Thursday)', '01:00 PM', '31/12/2026 13:00', '15:00'],
  // The device's clock can be ahead of the server's.
  ['yesterday', '2027-03-06', 'March 05 (Friday)', '01:00 PM', '05/03/2027 13:00', '15:00'],
  [
    'a weekday of another year',
    '2027-03-04',
    'March 05 (Wednesday)',
    '01:00 PM',
    '05/03/2027 13:00',
    '15:00',
  ],
])('%s', (_case, today, day, slot, start, end) => {
  jest.setSystemTime(new Date(`${today}T12:00:00`));
  // The first ten characters are the date, which the end shares with the start even past midnight.
  expect(slotFilter(day, slot)).toEqual({
    pre_order_start_time: `${start} +530`,
    pre_order_end_time: `${start.slice(0, 10)} ${end} +530`,
    pre_order_available: true,
  });
});

test('days and slots are shown with their year and weekday', () => {
  jest.setSystemTime(new Date('2026-12-30T12:00:00'));
  // Seen from December 30, 2026, January 02 belongs to 2027. The slot below carries its own year,
  // so the clock doesn't matter there.
  expect(dayTitle('January 02 (Saturday)')).toBe('January 02, 2027 (Saturday)');
  expect(slotText('25/12/2024 19:30 +530')).toBe('December 25, 2024 (Wednesday) 07:30 PM');
});

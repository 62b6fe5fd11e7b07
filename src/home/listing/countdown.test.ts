/*
 * Checks the countdown to the opening time as the digits that are shown, from times on India's
 * clock.
 */
import { clockDigits, secondsToOpen } from './countdown';

test.each([
  ['7:30 AM', '23:30:00', '08:00:00'],
  ['7:30 AM', '02:15:30', '05:14:30'],
  ['7:30 AM', '06:45:00', '00:45:00'],
  ['6:00 AM', '05:59:59', '00:00:01'],
  ['6:00 AM', '06:00:00', '00:00:00'],
  // The phone's clock may be ahead.
  ['6:00 AM', '06:10:00', '00:00:00'],
  ['6:00 AM', '07:00:01', '22:59:59'],
  ['12:30 AM', '23:00:00', '01:30:00'],
  ['12:15 PM', '10:00:00', '02:15:00'],
  ['opens at 1:05 PM tomorrow', '10:00:00', '03:05:00'],
  ['7:30 am', '05:00:00', '01:00:00'],
  ['', '05:00:00', '01:00:00'],
])('"%s" at %s is %s away', (openTime, now, left) => {
  // The fixed offset makes the result independent of the machine's time zone.
  const seconds = secondsToOpen(openTime, new Date(`2027-01-01T${now}+05:30`));
  expect(clockDigits(seconds).join(':')).toBe(left);
});

/*
 * Checks reading and writing of dates on a phone set to Los Angeles time, far from India's clock,
 * so that mixing up local, Indian and UTC time changes the expected text.
 */
import { formatDate, formatIndianTime } from './dates';
import { phoneIn } from './phoneIn';

phoneIn('America/Los_Angeles');

const DAY = 'MMMM DD (dddd)';

// On 2026-12-30 the years 2026, 2027 and 2025 are tried in turn. January 2 is a Friday in 2026 and
// a Saturday in 2027, so the weekday picks 2027. February 29 drops out of years that lack it.
test.each<[today: string, id: string, day: string]>([
  ['2027-03-10', 'March 14 (Sunday)', '14/03/2027'],
  ['2026-12-30', 'January 02 (Saturday)', '02/01/2027'],
  ['2027-01-01', 'December 31 (Thursday)', '31/12/2026'],
  ['2027-12-30', 'February 29 (Tuesday)', '29/02/2028'],
  // No year near has it on that weekday: the next such day.
  ['2026-12-30', 'January 02 (Monday)', '02/01/2027'],
  ['2026-12-30', 'December 30 (Monday)', '30/12/2026'],
])('on %s the day "%s" is %s', (today, date, day) => {
  // At this moment India and Los Angeles have the same date, so "today" is not in doubt.
  jest.useFakeTimers({ now: new Date(`${today}T18:00+05:30`) });
  expect(formatDate({ date, inputFormat: DAY, outputFormat: 'DD/MM/YYYY' })).toBe(day);
  expect(formatDate({ date, inputFormat: 'MMMM DD dddd', outputFormat: 'DD/MM/YYYY' })).toBe(day);
});

// February 31 would roll over to March 3, whose numbers differ from those given, so the result is
// empty. 02:30 on March 14 is an hour this phone skips; it survives because texts with a format
// are read as UTC.
test.each<[date: string | Date, inputFormat: string | undefined, output: string, text: string]>([
  [
    '05/03/2027 19:30 +530',
    'DD/MM/YYYY HH:mm',
    'MMMM DD, YYYY (dddd) hh:mm A',
    'March 05, 2027 (Friday) 07:30 PM',
  ],
  [
    '2027-03-05T00:05:00',
    undefined,
    'MMM DD, YYYY (ddd) [at] hh:mm A',
    'Mar 05, 2027 (Fri) at 12:05 AM',
  ],
  [new Date(2027, 2, 5, 12, 0), undefined, 'h:mm A • D MMM', '12:00 PM • 5 Mar'],
  ['2027-03-05', undefined, 'DD-MM-YYYY HH:mm', '05-03-2027 00:00'],
  ['12:15 am', 'hh:mm A', 'HH:mm', '00:15'],
  ['12:15 PM', 'hh:mm A', 'HH:mm', '12:15'],
  ['14/03/2027 02:30', 'DD/MM/YYYY HH:mm', 'hh:mm A', '02:30 AM'],
  ['31/02/2027 10:00', 'DD/MM/YYYY HH:mm', 'DD/MM/YYYY', ''],
  ['soon', 'hh:mm A', 'HH:mm', ''],
  ['soon', undefined, 'HH:mm', ''],
])('%s, read by %s, as %s: %s', (date, inputFormat, outputFormat, text) => {
  expect(formatDate({ date, inputFormat, outputFormat })).toBe(text);
});

test('a time with a zone is the same moment everywhere', () => {
  const outputFormat = 'DD/MM/YYYY HH:mm';
  // 14:00 UTC is 19:30 at +05:30, so both texts must give this same local time.
  const local = formatDate({ date: new Date('2027-03-05T14:00:00Z'), outputFormat });
  for (const date of ['2027-03-05T19:30:00+05:30', '2027-03-05 19:30:00 +0530']) {
    expect(formatDate({ date, outputFormat })).toBe(local);
  }
});

// A time without a zone is taken as Indian.
test.each([
  ['2027-03-05T19:30:00+05:30', 'Fri 07:30 PM'],
  ['2027-03-05T14:00:00Z', 'Fri 07:30 PM'],
  ['2027-03-05T19:30:00', 'Fri 07:30 PM'],
  // On that day the phone's clock skips the hour from two to three.
  ['2027-03-14T12:30:00+05:30', 'Sun 12:30 PM'],
  ['2027-03-14T02:30:00', 'Sun 02:30 AM'],
  [null, ''],
])('a slot at %s is written as the kitchen knows it: %s', (time, text) => {
  expect(formatIndianTime(time, 'ddd hh:mm A')).toBe(text);
});

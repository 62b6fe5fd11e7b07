/*
 * Decides from a restaurant's shifts and weekly day off whether it is open at a moment, and words
 * its next opening and its hours. Shift bounds count minutes from midnight, and an end above 1440
 * reaches into the next day.
 */
import { clockText, type IndiaTime } from '../../clock';
import type { Restaurant } from '../../data/restaurants';

const DAY = 1440;
const DAY_NAMES = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

export function isOpen(restaurant: Restaurant, at: IndiaTime): boolean {
  // With a shift from 1080 to 1500, 00:30 fails as minute 30 but passes as minute 1470 of the day
  // before, whose day off then counts.
  const during = (weekday: number, minutes: number) =>
    weekday !== restaurant.dayOff &&
    restaurant.shifts.some(([from, to]) => minutes >= from && minutes < to);
  // After midnight the shift of the evening before may still run.
  return during(at.weekday, at.minutes) || during((at.weekday + 6) % 7, at.minutes + DAY);
}

/** "Opens at 07:00 PM", "Opens tomorrow at 12:00 PM", "Opens Fri at 12:00 PM"; empty while it is open. */
export function nextOpening(restaurant: Restaurant, at: IndiaTime): string {
  if (isOpen(restaurant, at)) return '';
  for (let ahead = 0; ahead <= 7; ahead++) {
    const weekday = (at.weekday + ahead) % 7;
    if (weekday === restaurant.dayOff) continue;
    // Today only a start still ahead counts; day 7 retries the same weekday from its first listed
    // shift.
    const shift = restaurant.shifts.find(([from]) => ahead > 0 || from > at.minutes);
    if (!shift) continue;
    const day = ['', 'tomorrow '][ahead] ?? `${DAY_NAMES[weekday]} `;
    return `Opens ${day}at ${clockText(shift[0])}`;
  }
  return '';
}

export function hoursText(restaurant: Restaurant): string[] {
  const hours = restaurant.shifts
    .map(([from, to]) => `${clockText(from)} - ${clockText(to % DAY)}`)
    .join(', ');
  const lines = [`Mon - Sun: ${hours}`];
  if (restaurant.dayOff !== null) lines.push(`Closed on ${DAY_NAMES[restaurant.dayOff]}`);
  return lines;
}

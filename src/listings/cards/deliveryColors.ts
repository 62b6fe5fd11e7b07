import { colorPalette } from '@/core/tables/colors';

const RED = '#D01A1A';
const AMBER = '#DE8700';
const GREEN = colorPalette.green;

/** Above the first number red, above the second amber. */
const LIMITS = { time: [60, 39], distance: [6, 3] } as const;

/** The part of "35 mins" before its unit; 0 for anything but a text. */
export const getNumberFromString = (text: unknown, unit: string): string | 0 =>
  typeof text === 'string' ? text.split(unit, 1)[0]! : 0;

/** The traffic-light colour of "30-35 mins" or "2.4 km"; ranges count by their beginning. */
export function getTimeDistanceColor(
  text: unknown,
  unit: string,
  kind: 'time' | 'distance',
): string {
  const before = getNumberFromString(text, unit);
  const whole = Number(before);
  const value = kind === 'time' && Number.isNaN(whole) ? parseInt(String(before), 10) : whole;
  const [red, amber] = LIMITS[kind];
  if (value > red) return RED;
  return value > amber ? AMBER : GREEN;
}

/** The colour for a restaurant: of its delivery time, or of its distance when the user goes there. */
export function getDeliveryTimeColor(
  restaurant: { delivery_time?: number | string | null; distance?: number | string | null },
  orderType: string,
  muted = false,
): string {
  if (muted) return colorPalette.silver;
  return orderType === 'delivery' || orderType === ''
    ? getTimeDistanceColor(`${restaurant.delivery_time} mins`, 'mins', 'time')
    : getTimeDistanceColor(`${restaurant.distance} km`, 'km', 'distance');
}

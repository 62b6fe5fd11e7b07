/*
 * Words an age in the largest unit that fits.
 */
import { IndiaTime } from '../../clock';

const MINUTE = 60_000;
const STEPS = [
  ['day', 1440],
  ['hour', 60],
  ['minute', 1],
] as const;

/** "05 Mar 2027" */
export const dateOf = (epoch: number): string => new IndiaTime(epoch).stamp.split(',')[0]!;

/** "2 hours ago"; what is older than a month has its date. */
export function ago(epoch: number, now: IndiaTime): string {
  const minutes = Math.floor((now.epoch - epoch) / MINUTE);
  if (minutes > 30 * 1440) return dateOf(epoch);
  // Long units come first: 90 minutes stop at the hour and give "1 hour ago". Under a minute,
  // nothing fits.
  const step = STEPS.find(([, length]) => minutes >= length);
  if (!step) return 'Just now';
  const count = Math.floor(minutes / step[1]);
  return `${count} ${step[0]}${count === 1 ? '' : 's'} ago`;
}

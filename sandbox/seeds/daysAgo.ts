import type { IndiaTime } from '../clock';
import { hash } from '../random';

/** Between lunch and dinner of a day: what a day brings has one time, whoever tells of it. */
export const daysAgo = (now: IndiaTime, days: number): number =>
  now.plusMinutes(-days * 1440).midnight.plusMinutes(12 * 60 + (hash(`${days} days`) % (10 * 60)))
    .epoch;

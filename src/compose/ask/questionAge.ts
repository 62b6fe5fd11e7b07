import { passedSince, readDate } from '@/core/util/dates';

/** "14 months ago": in the largest unit of which more than one has passed. Empty without a time. */
export function questionAge(time = ''): string {
  const date = readDate(time);
  if (!date) return '';
  const units = ['year', 'month', 'day'] as const;
  const unit = units.find((one) => passedSince(date, one) > 1) ?? 'hour';
  return `${passedSince(date, unit)} ${unit}s ago`;
}

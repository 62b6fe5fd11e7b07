import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import { onIndianClock } from '../indianClock';

dayjs.extend(customParseFormat);

const numbersIn = (text: string): number[] => (text.match(/\d+/g) ?? []).map(Number);

/** What follows the date is ignored. A day or hour that doesn't exist would roll over into another one. */
function readByFormat(text: string, format: string): Dayjs | null {
  const date = dayjs(text, format);
  const given = numbersIn(text);
  const exists = numbersIn(date.format(format)).every((number, place) => number === given[place]);
  return date.isValid() && exists ? date : null;
}

/**
 * The server names days without their year: "January 02 (Friday)". The weekday tells which year is
 * meant; without a weekday that fits, it is the next such day.
 */
function readDayOfYear(text: string, format: string): Dayjs | null {
  const today = dayjs().startOf('day');
  const days = [0, 1, -1]
    .map((later) => readByFormat(`${today.year() + later} ${text}`, `YYYY ${format}`))
    .filter((day) => day !== null);
  return (
    days.find((day) => text.includes(day.format('ddd'))) ??
    days.find((day) => !day.isBefore(today)) ??
    null
  );
}

const ISO = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d(?:\.\d+)?)?) ?(Z|[+-]\d\d:?\d\d)?)?$/;

/** Times without a zone are local, and so are plain days, which `Date` alone takes for UTC. */
function readFreely(text: string): Dayjs {
  const [, day, time = '00:00', zone = ''] = ISO.exec(text.trim()) ?? [];
  return dayjs(day ? new Date(`${day}T${time}${zone.replace(/(\d\d)(\d\d)$/, '$1:$2')}`) : text);
}

function read(date: Date | string, format?: string): Dayjs | null {
  if (typeof date !== 'string') return dayjs(date);
  if (!format) return readFreely(date);
  const namesDayOnly = format.includes('D') && !format.includes('YYYY');
  return namesDayOnly ? readDayOfYear(date, format) : readByFormat(date, format);
}

/** Null when the text doesn't read as a date. */
export function readDate(date: Date | string, format?: string): Date | null {
  const value = read(date, format);
  return value?.isValid() ? value.toDate() : null;
}

export interface DateToFormat {
  date: Date | string | null | undefined;
  /** How a text is to be read, such as "DD/MM/YYYY HH:mm". ISO texts need none. */
  inputFormat?: string;
  outputFormat: string;
}

/** Writes a date as "MMMM DD, YYYY (dddd) [at] hh:mm A" and the like. Empty without a date. */
export function formatDate({ date, inputFormat, outputFormat }: DateToFormat): string {
  const value = date ? readDate(date, inputFormat) : null;
  return value ? dayjs(value).format(outputFormat) : '';
}

/** The same for a time of the backend's at which food is cooked or brought: as India's clock shows it. */
export function formatIndianTime(time: string | null | undefined, outputFormat: string): string {
  const [, , , zone] = ISO.exec(time?.trim() ?? '') ?? [];
  const date = time ? readDate(time) : null;
  // Without a zone it is India's already.
  return formatDate({ date: date && zone ? onIndianClock(date) : date, outputFormat });
}

/** How many whole units have passed since then; 0 for what is still to come. */
export const passedSince = (date: Date, unit: 'year' | 'month' | 'day' | 'hour'): number =>
  Math.max(0, dayjs().diff(date, unit));

import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

import { onIndianClock } from '../indianClock';

// In this order: the latter reads by the former.
dayjs.extend(utc);
dayjs.extend(customParseFormat);

const numbersIn = (text: string): number[] => (text.match(/\d+/g) ?? []).map(Number);

/**
 * What follows the date is ignored. A day or hour that doesn't exist would roll over into another one. Read
 * without a zone, since the phone's may skip an hour that other clocks show.
 */
function readByFormat(text: string, format: string): Dayjs | null {
  const date = dayjs.utc(text, format);
  const given = numbersIn(text);
  const exists = numbersIn(date.format(format)).every((number, place) => number === given[place]);
  return date.isValid() && exists ? date : null;
}

/**
 * The server names days without their year: "January 02 (Friday)". The weekday tells which year is
 * meant; without a weekday that fits, it is the next such day.
 */
function readDayOfYear(text: string, format: string): Dayjs | null {
  const today = dayjs.utc(onIndianClock(new Date())).startOf('day');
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

/** Without a zone of its own, a time is of the given one, or local. `Date` alone takes plain days for UTC. */
function readFreely(text: string, usualZone = ''): Date {
  const [, day, time = '00:00', zone = usualZone] = ISO.exec(text.trim()) ?? [];
  return new Date(day ? `${day}T${time}${zone.replace(/(\d\d)(\d\d)$/, '$1:$2')}` : text);
}

/** Null when the text doesn't read as a date. */
export function readDate(text: string): Date | null {
  const date = readFreely(text);
  return Number.isNaN(date.getTime()) ? null : date;
}

function read(text: string, format?: string): Dayjs | null {
  if (!format) return dayjs(readFreely(text));
  const namesDayOnly = format.includes('D') && !format.includes('YYYY');
  return namesDayOnly ? readDayOfYear(text, format) : readByFormat(text, format);
}

export interface DateToFormat {
  date: Date | string | null | undefined;
  /** How a text is to be read, such as "DD/MM/YYYY HH:mm". ISO texts need none. */
  inputFormat?: string;
  outputFormat: string;
}

/** Writes a date as "MMMM DD, YYYY (dddd) [at] hh:mm A" and the like. Empty without a date. */
export function formatDate({ date, inputFormat, outputFormat }: DateToFormat): string {
  const value = typeof date === 'string' ? read(date, inputFormat) : date && dayjs(date);
  return value?.isValid() ? value.format(outputFormat) : '';
}

/** Writes a time at which food is cooked or brought as India's clock shows it. Empty without a time. */
export function formatIndianTime(time: string | null | undefined, outputFormat: string): string {
  const shown = dayjs.utc(onIndianClock(readFreely(time ?? '', '+05:30')));
  return shown.isValid() ? shown.format(outputFormat) : '';
}

/** How many whole units have passed since then; 0 for what is still to come. */
export const passedSince = (date: Date, unit: 'year' | 'month' | 'day' | 'hour'): number =>
  Math.max(0, dayjs().diff(date, unit));

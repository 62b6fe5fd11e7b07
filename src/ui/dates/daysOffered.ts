/** A day of the calendar, without time or zone. Months count from 1. */
export interface Day {
  year: number;
  month: number;
  day: number;
}

const YEARS = 120;

const upTo = (last: number): number[] => Array.from({ length: last }, (_, index) => index + 1);
const daysIn = ({ year, month }: Day): number => new Date(year, month, 0).getDate();
const isAfter = (one: Day, other: Day): boolean => orderOf(one) > orderOf(other);
const orderOf = ({ year, month, day }: Day): number => (year * 100 + month) * 100 + day;

export const dayOf = (date: Date): Day => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});

/** At its noon, which every time zone has. */
export const dateOf = ({ year, month, day }: Day): Date => new Date(year, month - 1, day, 12);

/** Each of these goes with the rest of the chosen date. No day after `latest` is on offer. */
export function daysOffered(chosen: Day, latest: Day) {
  const lastYear = latest.year - (isAfter({ ...chosen, year: latest.year }, latest) ? 1 : 0);
  return {
    years: upTo(YEARS).map((count) => lastYear + 1 - count),
    months: upTo(12),
    days: upTo(daysIn(chosen)),
  };
}

/** What comes of a wish: a day that is still to come was a year ago, and February has no 31st. */
export function pastDay(wished: Day, latest: Day): Day {
  const day = { ...wished, year: wished.year - (isAfter(wished, latest) ? 1 : 0) };
  return { ...day, day: Math.min(day.day, daysIn(day)) };
}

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

/** Every day can be wished for, whatever month stands beside it. No year leads behind `latest`. */
export function daysOffered(chosen: Day, latest: Day) {
  const lastYear = latest.year - (isAfter({ ...chosen, year: latest.year }, latest) ? 1 : 0);
  return {
    years: upTo(YEARS).map((count) => lastYear + 1 - count),
    months: upTo(12),
    days: upTo(31),
  };
}

/** What comes of a wish: February has no 31st, and a day that is still to come was a year ago. */
export function pastDay(wished: Day, latest: Day): Day {
  const inYear = (year: number): Day => {
    const day = Math.min(wished.day, daysIn({ ...wished, year }));
    return { ...wished, year, day };
  };
  const day = inYear(wished.year);
  return isAfter(day, latest) ? inYear(day.year - 1) : day;
}

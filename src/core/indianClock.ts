/** All year: India changes no clocks. */
const AHEAD_OF_UTC_MINUTES = 330;

const minutesAhead = (date: Date): number => AHEAD_OF_UTC_MINUTES + date.getTimezoneOffset();

/**
 * Kitchens open and slots begin by India's clock, wherever the phone is, and whatever zone it believes to
 * be in. Returns a date that shows that clock's day and time as its local ones.
 */
export const onIndianClock = (moment: Date): Date =>
  new Date(moment.getTime() + minutesAhead(moment) * 60_000);

/** The moment at which India's clock shows the date's local day and time. */
export const fromIndianClock = (shown: Date): Date =>
  new Date(shown.getTime() - minutesAhead(shown) * 60_000);

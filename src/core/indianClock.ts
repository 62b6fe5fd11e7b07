/** All year: India changes no clocks. */
const AHEAD_OF_UTC_MS = 330 * 60_000;

/**
 * Kitchens open and slots begin by India's clock, wherever the phone is, and whatever zone it believes to
 * be in. Returns a date whose `getUTC…` methods tell what that clock shows: every time exists there, while
 * local ones are skipped when summer begins.
 */
export const onIndianClock = (moment: Date): Date => new Date(moment.getTime() + AHEAD_OF_UTC_MS);

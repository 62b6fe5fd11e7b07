/** Where a sheet rests: out of sight, where it opens, or pulled up as far as it goes. */
export type SheetPoint = 'closed' | 'open' | 'full';

/** Upper edges, from the top of the screen. */
export interface SheetTops {
  open: number;
  /** Equals `open` for a sheet that doesn't go further up. */
  full: number;
}

/** A drag that moves it less than this was none. */
const LEAST = 30;

/** Where the sheet goes when it is let go; `travel` is negative upwards. */
export function pointAfterDrag(from: SheetPoint, travel: number, tops: SheetTops): SheetPoint {
  if (from === 'closed') return travel < 0 ? 'open' : 'closed';
  if (Math.abs(travel) < LEAST) return from;
  if (travel < 0) return tops.full < tops.open ? 'full' : 'open';
  return from === 'full' && travel < tops.open + LEAST ? 'open' : 'closed';
}

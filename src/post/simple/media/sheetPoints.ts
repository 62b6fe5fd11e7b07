import { percentOfHeight } from '@/core/tables/windowShare';

/** Where the comments rest: out of sight, over the lower part of the screen, or over all of it. */
export type SheetPoint = 'closed' | 'half' | 'full';

/** Of the sheet's upper edge, from the top of the screen. */
export const CLOSED_TOP = percentOfHeight(100);
export const HALF_TOP = percentOfHeight(40);

/** A drag that moves it less than this was none. */
const LEAST = 30;

/** Where the sheet goes when it is let go; `travel` is negative upwards. */
export function pointAfterDrag(from: SheetPoint, travel: number): SheetPoint {
  if (from === 'closed') return travel < 0 ? 'half' : 'closed';
  if (Math.abs(travel) < LEAST) return from;
  if (travel < 0) return 'full';
  return from === 'full' && travel < HALF_TOP + LEAST ? 'half' : 'closed';
}

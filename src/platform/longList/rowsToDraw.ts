export interface DrawnRows {
  from: number;
  /** The first one after them. */
  to: number;
  /** The room that the rows before and after them take. */
  roomAbove: number;
  roomBelow: number;
  /** Of how many they were picked. */
  total: number;
}

export const sum = (heights: readonly number[]) =>
  heights.reduce((total, height) => total + height, 0);

/** The rows from one to another, and the room that all others take. */
export const withRooms = (heights: readonly number[], from: number, to: number): DrawnRows => ({
  from,
  to,
  roomAbove: sum(heights.slice(0, from)),
  roomBelow: sum(heights.slice(to)),
  total: heights.length,
});

/** The rows that reach into a stretch of the list; past its end the last one. */
export function rowsToDraw(heights: readonly number[], top: number, bottom: number): DrawnRows {
  let end = 0;
  const ends = heights.map((height) => (end += height));
  const orLast = (index: number) => (index < 0 ? heights.length - 1 : index);
  const from = Math.max(0, orLast(ends.findIndex((rowEnd) => rowEnd > top)));
  const to = Math.max(from, orLast(ends.findIndex((rowEnd) => rowEnd >= bottom))) + 1;
  return withRooms(heights, from, to);
}

/** What somebody sees, in the list's own measure, and how far beyond it rows are drawn and kept. */
export interface Sight {
  top: number;
  bottom: number;
  above: number;
  below: number;
  kept: number;
}

/** The rows in view, and beside them what is drawn already. */
export function rowsInView(
  heights: readonly number[],
  drawn: DrawnRows,
  { top, bottom, kept }: Sight,
): DrawnRows {
  const seen = rowsToDraw(heights, top, bottom);
  if (drawn.from > seen.to || drawn.to < seen.from) return seen;
  const reach = rowsToDraw(heights, top - kept, bottom + kept);
  return withRooms(
    heights,
    Math.max(reach.from, Math.min(seen.from, drawn.from)),
    Math.min(reach.to, Math.max(seen.to, drawn.to)),
  );
}

/**
 * One row more beyond the view. Once all are there, those out of reach go: together with a new one
 * they would go late, when somebody may have turned back to them.
 */
export function rowsAhead(
  heights: readonly number[],
  drawn: DrawnRows,
  { top, bottom, above, below, kept }: Sight,
): DrawnRows {
  const wanted = rowsToDraw(heights, top - above, bottom + below);
  if (drawn.to < wanted.to) return withRooms(heights, drawn.from, drawn.to + 1);
  if (drawn.from > wanted.from) return withRooms(heights, drawn.from - 1, drawn.to);
  const reach = rowsToDraw(heights, top - kept, bottom + kept);
  return withRooms(heights, Math.max(drawn.from, reach.from), Math.min(drawn.to, reach.to));
}

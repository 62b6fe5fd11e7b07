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

/** These rows, and the room that the others take. */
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

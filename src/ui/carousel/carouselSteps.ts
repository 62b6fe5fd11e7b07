/** A step forward or back. */
export type Direction = 1 | -1;

interface Step {
  index: number;
  /** Where the strip is set down before it slides to the item, in items from its start. */
  startsAt?: number;
}

/**
 * The strip's offset of item k is -k. It ends with copies of its first items, so that a step back
 * from the first can begin on the copy, unseen. Forward from the last, the first comes in from one
 * step beyond.
 */
export function stepFrom(index: number, direction: Direction, count: number): Step {
  const next = index + direction;
  if (next >= count) return { index: 0, startsAt: 1 };
  if (next < 0) return { index: count - 1, startsAt: -count };
  return { index: next };
}

/** What a finger's way along the strip, in items, asks for on release. */
export function directionOfDrag(travel: number): Direction | undefined {
  if (travel < -1 / 6) return 1;
  if (travel > 1 / 6) return -1;
  return undefined;
}

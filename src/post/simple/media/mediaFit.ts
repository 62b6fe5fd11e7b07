import type { Room } from '@/core/tables/room';

/** The upper edge of the comments once they are open: photos keep the room above it. */
export const halfTop = ({ height }: Room): number => (height * 40) / 100;

/**
 * What is fitted into the screen stays fitted into the room above the comments: its scale for each
 * place of their upper edge. Wide photos keep their size until the room is lower than they are.
 * `drawn` is the width over the height; pictures without a size of their own fill the screen.
 */
export function scaleAbove(
  room: Room,
  drawn?: number,
): { inputRange: number[]; outputRange: number[] } {
  const { width, height } = room;
  const half = halfTop(room);
  const shape = drawn && Number.isFinite(drawn) ? drawn : width / height;
  /** Drawn as wide as it can be above an edge. */
  const widthAbove = (top: number) => Math.min(width, top * shape);
  const turn = Math.min(Math.max(width / shape, half), height);
  const inputRange = [half, turn, height];
  return {
    inputRange,
    outputRange: inputRange.map((top) => widthAbove(top) / widthAbove(height)),
  };
}

/** How far its middle moves up. */
export function riseAbove(room: Room): { inputRange: number[]; outputRange: number[] } {
  const half = halfTop(room);
  return { inputRange: [half, room.height], outputRange: [(half - room.height) / 2, 0] };
}

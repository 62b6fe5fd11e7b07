import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { CLOSED_TOP } from '@/ui/popups/sheetPoints';

/** The upper edge of the comments once they are open: photos keep the room above it. */
export const HALF_TOP = percentOfHeight(40);

const WIDTH = percentOfWidth(100);
const SCREEN_SHAPE = WIDTH / CLOSED_TOP;

/** Drawn as wide as it can be in a window of this height. */
const widthIn = (height: number, shape: number) => Math.min(WIDTH, height * shape);

/**
 * What is fitted into the screen stays fitted into the room above the comments: its scale for each
 * place of their upper edge. Wide photos keep their size until the room is lower than they are.
 * `drawn` is the width over the height; pictures without a size of their own fill the screen.
 */
export function scaleAbove(drawn?: number): { inputRange: number[]; outputRange: number[] } {
  const shape = drawn && Number.isFinite(drawn) ? drawn : SCREEN_SHAPE;
  const turn = Math.min(Math.max(WIDTH / shape, HALF_TOP), CLOSED_TOP);
  const inputRange = [HALF_TOP, turn, CLOSED_TOP];
  const whole = widthIn(CLOSED_TOP, shape);
  return { inputRange, outputRange: inputRange.map((top) => widthIn(top, shape) / whole) };
}

/** How far its middle moves up. */
export const RISE_ABOVE = {
  inputRange: [HALF_TOP, CLOSED_TOP],
  outputRange: [(HALF_TOP - CLOSED_TOP) / 2, 0],
};

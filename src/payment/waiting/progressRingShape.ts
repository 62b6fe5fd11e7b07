import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';

/** A ring that is filled from the top, clockwise. */
export interface ProgressRingProps {
  /** From 0 to 1; each change takes a second. */
  share: number;
}

const LINE = 3;
export const SIZE = fontRatio(64);
export const RADIUS = (SIZE - LINE) / 2;
export const LENGTH = 2 * Math.PI * RADIUS;

export const track = { stroke: '#d9d9d9', strokeWidth: LINE };
export const ring = { stroke: colorPalette.eggPlant, strokeWidth: LINE, strokeDasharray: LENGTH };

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';

interface StripSizes {
  width: number;
  /** Of the photos and videos. */
  height: number;
  gap: number;
  /** Before the first card and after the last. */
  edge: number;
  /** Half of it lies over the photos, half below them. */
  chip: number;
  /** Of those who posted, on the last card. */
  face: number;
}

export const SMALL_STRIP: StripSizes = {
  width: percentOfWidth(28),
  height: percentOfWidth(42),
  gap: percentOfWidth(3),
  edge: percentOfWidth(5),
  chip: fontRatio(28),
  face: fontRatio(24),
};

export const LARGE_STRIP: StripSizes = {
  width: percentOfWidth(46),
  height: percentOfWidth(69),
  gap: percentOfWidth(2),
  edge: percentOfWidth(4),
  chip: fontRatio(35),
  face: fontRatio(32),
};

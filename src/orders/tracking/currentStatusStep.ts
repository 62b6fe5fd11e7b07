import { colorPalette } from '@/core/tables/colors';

import type { StageDetails } from '../trackingTypes';

/**
 * The colours of the bar between an order's stages, two pieces for the way from each stage to the
 * next: the first is lit while a stage goes on, the second once it is done.
 */
export function currentStatusStep({
  stages = [],
  current_stage: current,
  status,
  delayed,
}: StageDetails): string[] {
  const reached = 2 * stages.findIndex(({ name }) => name !== undefined && name === current);
  const ahead = { 'in progress': 1, completed: 2 }[status ?? ''] ?? 0;
  return Array.from({ length: Math.max(2 * (stages.length - 1), 0) }, (_, piece) => {
    if (piece < reached) return colorPalette.green;
    if (reached < 0 || piece >= reached + ahead) return colorPalette.antiWhite;
    return delayed ? colorPalette.meatRed : colorPalette.green;
  });
}

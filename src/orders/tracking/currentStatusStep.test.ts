/*
 * Compares the colours of the bar with a short string, one letter for each piece.
 */
import { colorPalette } from '@/core/tables/colors';

import { currentStatusStep } from './currentStatusStep';

/**
 * The three colours must differ, or two keys would fall together and the later letter would win.
 */
const letters: Record<string, string> = {
  [colorPalette.green]: 'G',
  [colorPalette.meatRed]: 'R',
  [colorPalette.antiWhite]: '-',
};
const four = ['placed', 'cooking', 'ready', 'delivered'];

// Second row: "cooking" has index 1, so the first 2 pieces are green. "in progress" lights 1 more,
// red because of the delay, and 3 stay unlit: GGR---. An unknown stage lights nothing, and fewer
// than two stages have no pieces.
test.each([
  [four, 'cooking', 'in progress', false, 'GGG---'],
  [four, 'cooking', 'in progress', true, 'GGR---'],
  [four, 'cooking', 'completed', false, 'GGGG--'],
  [four, 'cooking', 'completed', true, 'GGRR--'],
  [four, 'cooking', 'waiting', true, 'GG----'],
  [four, 'placed', 'in progress', false, 'G-----'],
  [four, 'delivered', 'completed', false, 'GGGGGG'],
  [four, 'lost', 'completed', false, '------'],
  [['placed'], 'placed', 'completed', false, ''],
  [[], undefined, undefined, false, ''],
])('stages %j at %s, %s, delayed %s: %s', (names, current_stage, status, delayed, bar) => {
  const stages = names.map((name) => ({ name }));
  const colors = currentStatusStep({ stages, current_stage, status, delayed });
  expect(colors.map((color) => letters[color]).join('')).toBe(bar);
});

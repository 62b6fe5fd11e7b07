/*
 * Draws falling coins, rising coins and a swiping hand as functions that turn a moment `t` of the
 * loop, from 0 to 1, into SVG text. `stream` and `swiping` take the settings of one picture and
 * return such a function, which `moving` receives with the key and sizes. Nothing is remembered
 * between frames: positions, sizes and colours follow from `t` alone.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { arc, easeIn, easeInOut, easeOut, mix, moving, part } from './motion';
import type { Picture } from './picture';
import { circle, coin, line, place, shape } from './scene';

/* The moving pictures of the game: streams of tokens, and hands that show how to swipe. */

const { eggPlant, newYellow } = colorPalette;

/** A coin that turns while it flies. */
export function turning(x: number, y: number, size: number, turn: number): string {
  const width = Math.cos(turn * Math.PI * 2);
  // Seen from its edge, at a turn of 0.25, the cosine is 0; the lower limit keeps the coin 0.16
  // wide instead of letting it vanish.
  const thin = Math.max(0.16, Math.abs(width));
  return `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)}) scale(${thin.toFixed(3)} 1)">${coin(size)}</g>`;
}

/** Coins that fall, or rise and shrink, in an endless stream. */
function stream(coins: [x: number, phase: number, size: number][], height: number, rise: boolean) {
  return (t: number) =>
    coins
      .map(([x, phase, size], i) => {
        // The phase shifts a coin within the loop: with 0.42 it is at 0.12 of its way when t is
        // 0.7. The remainder sends it back to the start.
        const way = (t + phase) % 1;
        const grown = rise ? Math.min(1, way * 6) * mix(1, 0.5, way) : 1;
        // The two weights add up to 1, so the ends stay exact while the eased part changes the
        // speed in between.
        const y = rise
          ? mix(height + 4, -4, easeInOut(way) * 0.4 + way * 0.6)
          : mix(-size, height + size, way * 0.6 + easeIn(way) * 0.4);
        // Rising coins draw together around 54: one that starts at 84 ends at 64.5, as 35% of its
        // distance is left.
        const drift = rise ? (x - 54) * mix(1, 0.35, way) + 54 : x;
        return turning(drift, y, size * grown, way + i * 0.13);
      })
      .join('');
}

/** A hand wipes over a card; the trail shows where to. `side` is -1 for left, 1 for right. */
function swiping(side: number) {
  return (t: number): string => {
    // The hand appears, presses, moves from 0.2 to 0.66, lets go and shrinks away by 0.96.
    // Multiplying by `side` mirrors the path, so left runs from 34 to -40 around the middle at 98.
    const way = easeInOut(part(t, 0.2, 0.66));
    const here = t < 0.82 ? 1 : 1 - easeInOut(part(t, 0.82, 0.96));
    const x = side * mix(-34, 40, way);
    const shown = Math.min(easeOut(part(t, 0, 0.12)), here);
    if (shown < 0.04) return arrows(side, t);
    const press = 1 - 0.08 * part(t, 0.12, 0.2) * (1 - part(t, 0.66, 0.74));
    // The tail takes the same path later than the hand, so the trail first grows and then closes
    // up once the hand has stopped.
    const tail = side * mix(-34, 40, easeInOut(part(t, 0.34, 0.8)));
    const touch = part(t, 0.14, 0.2) * (1 - part(t, 0.68, 0.78));
    return (
      arrows(side, t) +
      (Math.abs(x - tail) > 1 ? line(`M${98 + tail} 86 H${98 + x}`, newYellow, 9) : '') +
      (touch > 0
        ? circle(98 + x, 86, 15 * touch, 'none', `stroke="${newYellow}" stroke-width="3.5"`)
        : '') +
      place(
        98 + x,
        86,
        `<g transform="rotate(${side * mix(-9, 9, way)}) scale(${press * shown})">${hand()}</g>`,
      )
    );
  };
}

/** A pointing hand, its fingertip at the origin. */
function hand(): string {
  const outline =
    'M-7 2 A7 7 0 0 1 7 2 V27 L26 32 A12 12 0 0 1 35 45 L32 66 A13 13 0 0 1 19 77 H0 A15 15 0 0 1 -12 71 L-29 49 A7 7 0 0 1 -18 40 L-7 48Z';
  return (
    shape(outline, '#FFFFFF', `stroke="${eggPlant}" stroke-width="4" stroke-linejoin="round"`) +
    line('M7 30 V43 M17.5 32 V44 M27 36 V46', '#D9C6E6', 2.8)
  );
}

function arrows(side: number, t: number): string {
  return [0, 1, 2]
    .map((i) => {
      // Each arrow lights up 0.09 after the one before, in the direction of the swipe. Adding 1
      // keeps the remainder positive: the third arrow stands at 0.82 when t is 0.
      const lit = arc(part((t + 1 - i * 0.09) % 1, 0.2, 0.62));
      const x = 98 + side * (i * 20 - 20);
      return line(
        `M${x - side * 5} 28 L${x + side * 5} 38 L${x - side * 5} 48`,
        lit > 0.35 ? newYellow : '#FFFFFF',
        5.5,
      );
    })
    .join('');
}

const falling: [number, number, number][] = [
  [14, 0, 21],
  [38, 0.42, 25],
  [62, 0.16, 20],
  [84, 0.62, 24],
  [26, 0.72, 18],
  [73, 0.88, 17],
];
const rising: [number, number, number][] = Array.from({ length: 9 }, (_, i) => [
  54 + [0, -24, 20, -8, 28, -30, 10, -18, 24][i]!,
  i / 9,
  34,
]);

/**
 * The height given to `stream` repeats the second number of the picture's size; change both
 * together, or coins turn back in sight.
 */
export const pictures: Picture[] = [
  moving('coinsFalling', [99, 80, 2.5], [30, 50], stream(falling, 80, false)),
  moving('coinsAdding', [109, 300, 2], [20, 50], stream(rising, 300, true)),
  moving('swipeLeft', [196, 196, 2.2], [40, 50], swiping(-1)),
  moving('swipeRight', [196, 196, 2.2], [40, 50], swiping(1)),
];

/*
 * Turns a moment `t` of the loop into SVG text for four small scenes: a payment, a dish search, a
 * map pin and a closed kitchen. In each scene, windows of time cut out of `t` with `part` drive
 * the movements, and a later one starts where an earlier one has done its work. Shapes are joined
 * in painting order, so what comes later covers what came before. The last frame has to lead back
 * into the first, which is why movements either return to their start or wrap around unseen.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { turning } from './animated-game';
import { at, emojiVector } from './material';
import { arc, easeIn, easeInOut, easeOut, mix, moving, overshoot, part, wave } from './motion';
import type { Picture } from './picture';
import { blend, box, circle, LILAC, line, oval, pin, place, shape, sparkle, within } from './scene';
import { tick } from './scene-social';

/* Small moving scenes: payment, search, the map, the closed kitchen. */

const { eggPlant, newYellow, accent, offerColor } = colorPalette;

/** Covers the sign in the gable of the bank. */
const RUPEE =
  circle(0, -23.5, 9, '#6B5A78') +
  line(
    'M-3.6 -28.4 H3.8 M-3.6 -25 H3.8 M-3.6 -28.4 H-1.4 C2.8 -28.4 2.8 -21.8 -1.4 -21.8 H-3.4 L2 -17.8',
    '#FFFFFF',
    1.5,
  );

/** Money goes from the phone to the bank, which confirms it. */
function paying(t: number): string {
  // The button is tapped first, the coin flies until 0.5, the bank gives way from 0.48 as it
  // arrives, and the tick follows from 0.54. The tick is gone again by 0.99, ready for the next
  // round.
  const flight = easeInOut(part(t, 0.06, 0.5));
  const landed = arc(part(t, 0.48, 0.62));
  const told = t < 0.9 ? overshoot(part(t, 0.54, 0.7)) : 1 - easeIn(part(t, 0.9, 0.99));
  const tap = arc(part(t, 0, 0.12));
  const x = mix(58, 178, flight);
  const y = 78 - 50 * arc(flight);
  const phone =
    box(-23, -42, 46, 84, 10, '#2B1B2E') +
    box(-19, -37, 38, 74, 6, blend('#FFFFFF', '#F0E3F7')) +
    box(-12, -27, 24, 5, 2.5, '#D9C6E6') +
    box(-12, -17, 16, 5, 2.5, '#E6D9EF') +
    `<g transform="translate(0 20) scale(${1 - 0.14 * tap})">${box(-14, -6, 28, 12, 6, eggPlant)}</g>`;
  return (
    box(0, 0, 240, 150, 0, accent) +
    oval(52, 130, 30, 4, '#EADCF2') +
    oval(184, 130, 40, 4, '#EADCF2') +
    Array.from({ length: 9 }, (_, i) => {
      // The nine dots, at 0.1 to 0.9 of the way, use the coin's own formula for x and y, so a
      // change to the flight must be made in both places. They take the darker colour when `told`
      // rises above 0, after the coin has landed.
      const share = (i + 1) / 10;
      const passed = flight > share && told > 0;
      return circle(
        mix(58, 178, share),
        78 - 50 * arc(share),
        passed ? 2.4 : 1.9,
        passed ? '#B26BD6' : '#E0CBEC',
      );
    }).join('') +
    place(52, 86, phone) +
    `<g transform="translate(184 130) scale(${1 + 0.06 * landed} ${1 - 0.09 * landed}) translate(0 -44)">${at(0, 0, 92, emojiVector('bank', 92))}${RUPEE}</g>` +
    (t > 0.04 && t < 0.5
      ? turning(x, y, 27 * Math.min(1, part(t, 0.04, 0.1) + 0.2), flight * 2)
      : '') +
    (told > 0.03 ? place(216, 52, circle(0, 0, 16, accent) + tick(27), Math.max(0, told)) : '')
  );
}

const dishes = ['pizza', 'hamburger', 'curry-rice', 'steaming-bowl'];

/** Dishes pass under a glass that shows each one large. */
function searching(t: number): string {
  const step = t * dishes.length;
  // Each dish rests for 45% of its step and slides on in the remainder. At the end `way` reaches
  // 4, which shows the same dishes as 0, so the loop closes without a jump.
  const way = Math.floor(step) + easeInOut(part(step % 1, 0.45, 1));
  const row = (size: number, gap: number) =>
    [-2, -1, 0, 1, 2, 3]
      .map((offset) => {
        const index = Math.floor(way) + offset;
        const x = (index - way) * gap;
        // A remainder in JavaScript keeps the sign, so the length is added before a second one is
        // taken: index -1 becomes 3, the last dish.
        const name = dishes[((index % dishes.length) + dishes.length) % dishes.length]!;
        // A small dish is 34 wide and the bar reaches 86 to either side, so at 110 it is wholly
        // out of sight and can be left out.
        return Math.abs(x) < 110 ? at(x, 0, size, emojiVector(name, size)) : '';
      })
      .join('');
  // Both rows follow the same `way`, so the large dish under the glass matches the small one it
  // hides. The wider gap of 82 keeps its neighbours apart at their larger size.
  return place(
    90,
    72,
    within(box(-86, -46, 172, 92, 46, '#FFF'), box(-86, -46, 172, 92, 46, LILAC) + row(34, 58)) +
      line('M27 27 L50 52', '#4F1570', 13) +
      line('M30 30 L49 51', eggPlant, 8) +
      circle(0, 0, 39, eggPlant) +
      within(circle(0, 0, 32.5, '#FFF'), circle(0, 0, 33, '#FFFFFF') + row(46, 82)) +
      line('M-23 -13 A27 27 0 0 1 -10 -24.5', '#F0E3F7', 3.4),
  );
}

/** A pin drops on the map, and the place answers with rings. */
function locating(t: number): string {
  const fall = part(t, 0, 0.2);
  // The pin falls from 48 to the ground by 0.2, bounces to 16 and then 5, rests, and from 0.88
  // rises back to 48, where the next fall begins. Its shadow shrinks with the height: at 48 the
  // radii are 8.76 and 3.08 instead of 15 and 5.
  const height =
    t < 0.2
      ? 48 * (1 - easeIn(fall))
      : 16 * arc(part(t, 0.2, 0.36)) + 5 * arc(part(t, 0.36, 0.46)) + 48 * easeIn(part(t, 0.88, 1));
  const press = arc(part(t, 0.17, 0.25)) * 0.14;
  const ring = (start: number) => {
    // A ring lives for 0.42 of the loop, so the later one, begun at 0.33, is over by 0.75, before
    // the pin lifts off. Its height is 0.42 of its width, which makes it lie flat on the ground.
    const way = part(t, start, start + 0.42);
    return way > 0 && way < 0.94
      ? oval(
          0,
          0,
          12 + 62 * easeOut(way),
          (12 + 62 * easeOut(way)) * 0.42,
          'none',
          `stroke="${way < 0.6 ? '#B26BD6' : '#D3B2E6'}" stroke-width="${4.4 * (1 - way) + 0.5}"`,
        )
      : '';
  };
  // Land and streets reach beyond the circle of radius 98 on purpose; `within` cuts them off at
  // its edge.
  const map =
    circle(0, 0, 100, '#DDF0D6') +
    shape('M-110 -60 L-30 -110 L-10 -20 L-110 10Z', '#EAF5E0') +
    shape('M20 20 L110 -10 L110 110 L10 110Z', '#CFE8F7') +
    line('M-110 34 L110 -42 M-34 -110 L26 110', '#FFFFFF', 15) +
    line('M-110 -34 L-22 -62 M44 -110 L60 -30 M-84 110 L-50 16 M10 60 L110 30', '#FFFFFF', 7) +
    box(-72, -32, 22, 16, 4, '#F9D9A8') +
    box(-6, -86, 24, 18, 4, '#F9C2B5') +
    box(58, 8, 24, 17, 4, '#E3CDF0') +
    box(-62, 58, 20, 18, 4, '#F9D9A8') +
    circle(-44, -74, 8, '#A9D69B') +
    circle(74, -56, 9, '#A9D69B') +
    circle(-78, 22, 7, '#A9D69B');
  return place(
    110,
    110,
    circle(0, 0, 106, LILAC) +
      within(circle(0, 0, 98, '#FFF'), map) +
      place(
        0,
        26,
        ring(0.19) +
          ring(0.33) +
          oval(0, 0, 15 - height * 0.13, 5 - height * 0.04, '#9BB79A') +
          `<g transform="translate(0 ${-height}) scale(${1 + press} ${1 - press})">${pin(78, eggPlant)}</g>`,
      ),
  );
}

/** The kitchen sleeps: shutter down, lantern swinging, moon and stars out. */
function closed(t: number): string {
  const swing = wave(t) * 7;
  // Rounding makes the stars change size in steps instead of smoothly: a wave of 0 gives 0.72 of
  // the size, 0.5 gives 0.86 and 1 gives the whole.
  const star = (x: number, y: number, size: number, phase: number) =>
    sparkle(x, y, size * (0.72 + 0.28 * Math.round(2 * wave((t + phase) % 1)) * 0.5), newYellow);
  const sleep = [0, 1 / 3, 2 / 3]
    .map((phase) => {
      const way = (t + phase) % 1;
      // A letter grows during the first quarter of its way and shrinks during the last. It is left
      // out at 0.8 or less, so its jump back to the start is not seen.
      const size = 12 * Math.min(1, way * 4, (1 - way) * 4);
      return size > 0.8
        ? place(
            244 + 22 * way + 5 * wave(way),
            112 - 62 * way,
            line('M-0.45 -0.5 H0.45 L-0.45 0.5 H0.45', '#FFFFFF', 0.26),
            size * (0.7 + 0.6 * way),
          )
        : '';
    })
    .join('');
  const stripes = Array.from({ length: 8 }, (_, i) => {
    // Eight stripes of 21.25 cover 170, from 85 to 255, and the bar drawn over them from 82 to 258
    // hides their upper edge.
    const x = 85 + i * 21.25;
    return shape(
      `M${x} 104 H${x + 21.25} V128 A10.6 10.6 0 0 1 ${x} 128Z`,
      i % 2 ? '#FFF6E8' : offerColor,
    );
  }).join('');
  // The moon is a yellow disc partly covered by one in the colour of the sky, so both must change
  // together. The sign on the lantern is cut the same way from its yellow.
  return (
    box(0, 0, 340, 240, 24, '#33195A') +
    circle(70, 62, 27, newYellow) +
    circle(82, 54, 24, '#33195A') +
    star(126, 40, 13, 0) +
    star(205, 30, 10, 0.4) +
    star(292, 62, 13, 0.7) +
    star(34, 118, 9, 0.2) +
    circle(160, 66, 1.8, '#FFFFFF') +
    circle(310, 116, 1.8, '#FFFFFF') +
    circle(108, 84, 1.5, '#FFFFFF') +
    within(
      box(0, 0, 340, 240, 24, '#FFF'),
      box(0, 204, 340, 40, 0, '#27124A') +
        box(18, 152, 52, 60, 6, '#3F2270') +
        box(272, 140, 50, 70, 6, '#3F2270'),
    ) +
    box(94, 108, 152, 100, 4, '#F2D8BC') +
    box(106, 134, 74, 74, 3, '#8D6BB8') +
    Array.from({ length: 6 }, (_, i) => box(106, 143 + i * 11, 74, 3, 0, '#7754A3')).join('') +
    box(192, 138, 40, 70, 4, '#7520A1') +
    box(198, 145, 28, 24, 3, '#4B2C7A') +
    circle(226, 180, 2.6, newYellow) +
    stripes +
    box(82, 96, 176, 11, 4, '#FFF6E8') +
    `<g transform="translate(143 130) rotate(${swing})">${line('M0 0 L-15 15 M0 0 L15 15', '#3A2A3C', 1.8)}${box(-24, 14, 48, 30, 6, newYellow)}${circle(-1, 29, 9, eggPlant)}${circle(3.4, 26, 7.6, newYellow)}</g>` +
    sleep
  );
}

export const pictures: Picture[] = [
  moving('verifyingPayment', [240, 150, 2.2], [50, 50], paying),
  moving('dishSearch', [180, 130, 2], [48, 60], searching),
  moving('locationMarker', [220, 220, 2], [36, 60], locating),
  moving('orderingClosed', [340, 240, 2], [40, 80], closed),
];

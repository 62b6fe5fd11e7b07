/*
 * Draws spinners, loaders and marks of success, each as a function from a moment `t` of the loop
 * to SVG text that `moving` makes into a picture. Movements are cut out of `t` by windows, and a
 * hop or a press is several of them added or multiplied. `hop` serves two pictures, which differ
 * in size, colours and the ground painted beneath. That ground belongs to the caller, and the
 * shadow's colour is handed in to suit it.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { mark, onLight, onPurple, type LogoColours } from './logo';
import { arc, easeIn, easeInOut, easeOut, moving, overshoot, part, wave } from './motion';
import type { Picture } from './picture';
import { blend, box, circle, line, oval, place, shape } from './scene';

/*
 * Spinners, loaders and marks of success. A GIF knows no half-transparent points: what stands on a known ground
 * is drawn on it, the rest has plain edges and more points than the screen needs.
 */

const { black, pureWhite, eggPlant, newYellow, accent, offerColor } = colorPalette;

/** An arc that runs around and breathes. */
function spinner(key: string, colour: string): Picture {
  return moving(key, [16, 16, 8], [24, 35], (t) => {
    // The arc covers 0.32 of the circle at the start and 0.68 halfway through.
    const length = 0.32 + 0.36 * (0.5 - Math.cos(2 * Math.PI * t) / 2);
    const round = 2 * Math.PI * 6;
    // Turning back by half the arc's length keeps its middle moving at an even pace, so it grows
    // and shrinks at both ends alike. The gap is a whole circumference, so a second dash never
    // shows.
    return `<circle cx="8" cy="8" r="6" fill="none" stroke="${colour}" stroke-width="2" stroke-linecap="round" stroke-dasharray="${length * round} ${round}" transform="rotate(${360 * t - 90 - 180 * length} 8 8)"/>`;
  });
}

/** A bean that shakes its head: no orders to collect here. */
function bean(t: number): string {
  // The second factor lets the shaking die down between 0.35 and 0.6, so the bean stands still
  // when it blinks at 0.76.
  const shake = wave(part(t, 0.1, 0.6), 2.5) * (1 - part(t, 0.35, 0.6)) * 13;
  const shut = t > 0.76 && t < 0.84;
  const eye = (x: number) =>
    shut ? line(`M${x - 1.6} -2 H${x + 1.6}`, '#3A1410', 1.2) : circle(x, -2, 1.7, '#3A1410');
  // The face slides along with the turn, by about 2 points at 13 degrees, which makes the head
  // seem to look aside.
  const look = shake * 0.16;
  return (
    box(0, 0, 36, 36, 0, '#FFEBEB') +
    oval(18, 32.4, 10, 1.7, '#F3CFCF') +
    place(
      18,
      32,
      place(
        0,
        -14.5,
        shape(
          'M-7 -11.5 C-1 -16 11 -12.5 12 -1.5 C12.8 8.6 5 14.4 -3 14 C-10.4 13.6 -13 7.4 -9 2.6 C-7 0.2 -8.6 -1.6 -10 -4 C-11.4 -6.6 -10 -9.4 -7 -11.5Z',
          blend('#D0614B', '#96301F', 60),
        ) +
          line('M-4.6 -9.4 C-1 -11.2 4 -10.4 6.6 -7.4', '#EE9A83', 2) +
          place(look, 0, eye(-1.6) + eye(5.4) + line('M-0.4 5.4 Q1.9 3 4.2 5.4', '#3A1410', 1.5)),
      ),
      1,
      shake,
    )
  );
}

/** The mark of the app hops, and crumbs fly from its bite. */
function hop(t: number, size: number, colours: LogoColours, shade: string): string {
  const up = arc(part(t, 0.14, 0.62));
  const press = arc(part(t, 0, 0.16)) * 0.1 + arc(part(t, 0.62, 0.82)) * 0.14;
  // Height and width always add up to 2: pressed to 0.9 of its height, the mark is 1.1 wide.
  // Scaling happens around `floor`, so its foot stays on the ground.
  const stretch = 1 - press + 0.05 * Math.sin(Math.PI * part(t, 0.14, 0.3));
  const floor = size * 0.47;
  // Place and radius are shares of the size, followed by the moment a crumb sets off. Each flies
  // for 0.42 of the loop, so the last one is gone at 0.7.
  const crumbs = [
    [0.3, -0.34, 0.055, 0.15],
    [0.42, -0.2, 0.04, 0.22],
    [0.22, -0.46, 0.035, 0.28],
  ].map(([x, y, r, start]) => {
    const flight = part(t, start!, start! + 0.42);
    if (flight <= 0 || flight >= 1) return '';
    return circle(
      size * (x! + 0.34 * easeOut(flight) * (x! > 0.25 ? 1 : 0.5)),
      size * (y! - 0.26 * arc(flight) + 0.2 * easeIn(flight)) - up * size * 0.2,
      size * r! * (1 - easeIn(flight)),
      colours.morsel,
    );
  });
  // The shadow is there only while the mark is in the air. It swells during the first third of the
  // rise and is 35% narrower at the top, which makes the jump look higher.
  return (
    (up > 0
      ? oval(
          0,
          floor + size * 0.06,
          size * 0.3 * (1 - 0.35 * up) * Math.min(1, up * 3),
          size * 0.035,
          shade,
        )
      : '') +
    `<g transform="translate(0 ${floor - up * size * 0.24}) scale(${2 - stretch} ${stretch}) translate(0 ${-floor})">${mark(size, colours)}</g>` +
    crumbs.join('')
  );
}

const confettiColours = [newYellow, offerColor, '#F9A119', '#35C244', '#B26BD6'];

/** A seal that is pressed on, with a tick and a burst of confetti. */
function seal(t: number): string {
  // The seal is pushed down to 0.84 of its size by 0.08, springs back by 0.3 and swells a little
  // on the way.
  const press = easeInOut(part(t, 0, 0.08)) * (1 - part(t, 0.08, 0.3));
  const size = 1 - 0.16 * press + 0.05 * arc(part(t, 0.12, 0.34));
  // Points 3 degrees apart follow a radius that swings between 35.4 and 40.6 twelve times, which
  // gives twelve teeth. The last point meets the first.
  const teeth = Array.from({ length: 121 }, (_, i) => {
    const angle = (i * Math.PI) / 60;
    const r = 38 + 2.6 * Math.cos(12 * angle);
    return `${(r * Math.cos(angle)).toFixed(2)} ${(r * Math.sin(angle)).toFixed(2)}`;
  });
  // The old tick is wiped away before the new one is drawn. With a `pathLength` of 1 this share is
  // the length of the dash itself; very short ones are left out, as their round ends would show as
  // a dot.
  const drawn = t < 0.06 ? 1 - part(t, 0, 0.06) : easeInOut(part(t, 0.1, 0.3));
  const burst = Array.from({ length: 20 }, (_, i) => {
    const flight = part(t, 0.1 + (i % 3) * 0.02, 0.62 + (i % 4) * 0.05);
    if (flight <= 0 || flight >= 1) return '';
    const angle = (i / 20) * 2 * Math.PI + (i % 2) * 0.12;
    // Confetti starts at 36, behind the seal that is painted over it, and flies out to between 56
    // and 66 from the middle while it shrinks to nothing.
    const way = 36 + (20 + (i % 3) * 5) * easeOut(flight);
    const left = 1 - easeIn(flight);
    const [x, y] = [Math.cos(angle) * way, Math.sin(angle) * way + 8 * easeIn(flight)];
    const colour = confettiColours[i % confettiColours.length]!;
    return i % 2
      ? circle(x, y, 2.8 * left, colour)
      : place(
          x,
          y,
          box(-2, -4, 4, 8, 1.2, colour),
          left,
          (angle * 180) / Math.PI + 90 + 160 * flight,
        );
  });
  return place(
    65,
    65,
    burst.join('') +
      `<g transform="scale(${size})">${shape(`M${teeth.join('L')}Z`, eggPlant)}${circle(0, 0, 30, '#8A35B5')}` +
      (drawn > 0.02
        ? `<path d="M-14 1.5 L-4.5 11 L14.5 -9.5" pathLength="1" fill="none" stroke="${newYellow}" stroke-width="7.4" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="${drawn} 2"/>`
        : '') +
      '</g>',
  );
}

/** Ends, well before two seconds are over, as its still picture looks. */
function checked(t: number): string {
  // The overshoot is capped at 1.07 because a radius of 23.54 still fits into the half width of
  // 24.
  const grown = overshoot(part(t, 0, 0.14));
  // Nothing moves after 0.24; the rest of the frames show the finished mark.
  const drawn = easeInOut(part(t, 0.1, 0.24));
  const s = 44 / 24;
  return place(
    24,
    24,
    circle(0, 0, Math.max(0.5, 22 * Math.min(grown, 1.07)), blend('#35C244', '#19A427')) +
      (drawn > 0.02
        ? `<path d="M${-5 * s} ${0.4 * s} L${-1.4 * s} ${4 * s} L${5.4 * s} ${-3.6 * s}" pathLength="1" fill="none" stroke="#FFFFFF" stroke-width="${2.8 * s}" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="${drawn} 2"/>`
        : ''),
  );
}

export const pictures: Picture[] = [
  spinner('rolling', pureWhite),
  spinner('rollingBlack', black),
  moving('beanLoader', [36, 36, 3], [40, 50], bean),
  moving(
    'splashLoader',
    [800, 800, 1.5],
    [30, 40],
    (t) => box(0, 0, 800, 800, 0, eggPlant) + place(400, 400, hop(t, 146, onPurple, '#5F1786')),
  ),
  moving(
    'morsle_loader_cropped',
    [78, 78, 3],
    [30, 40],
    (t) => box(0, 0, 78, 78, 0, accent) + place(39, 43, hop(t, 42, onLight, '#E6D3F0')),
  ),
  moving('couponSuccess', [130, 130, 2.5], [40, 60], seal),
  moving('successCheckGif', [48, 48, 3], [60, 40], checked),
];

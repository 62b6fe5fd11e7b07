/*
 * Draws dishes and drinks as strings of SVG markup, layer by layer from back to front, so the
 * order of the joined parts decides what hides what. The functions take few or no arguments and
 * use fixed coordinates; a caller moves or scales the finished fragment. katori is the shared bowl
 * that thali, dosa and idli set among their own shapes, and paniPuri repeats puri in the same way.
 * Nothing is kept between calls.
 */
import { blend, box, circle, line, oval, place, shape, steam } from './scene';

/* Dishes and drinks that no ready-made set has. Each stands on its origin, the middle of its foot. */

const steel = () => blend('#F4F1F7', '#BDB4C8', 60);
/**
 * The tones run the opposite way to steel, dark first. It is used for the oval beneath a steel
 * plate, which sits 2 units lower and so shows as the rim. Both are functions, so blend is called
 * anew for each use.
 */
const steelDark = () => blend('#A99FB5', '#D9D3E0', 60);

/** A small steel bowl seen from slightly above. */
function katori(x: number, y: number, r: number, filling: string, garnish = ''): string {
  // (x, y) is the middle of the bowl's opening, not its foot. The garnish is appended unchanged
  // and painted last, so its coordinates are those of the whole dish: when a bowl moves, its
  // garnish must be moved by the same amount.
  return (
    oval(x, y + r * 0.16, r * 1.04, r * 0.62, '#2A0B3C', 'opacity="0.18"') +
    oval(x, y, r, r * 0.6, steel()) +
    oval(x, y + r * 0.02, r * 0.82, r * 0.46, filling) +
    oval(x - r * 0.25, y - r * 0.13, r * 0.3, r * 0.1, '#FFFFFF', 'opacity="0.35"') +
    garnish
  );
}

/** A full thali, 150 units wide. */
export function thali(): string {
  // The angle comes from x, which turns the leaves differently without chance: x = 12 gives 108
  // degrees and x = 18 gives 162. The rotation names the leaf's own middle as pivot; without it
  // the leaf would swing around the origin.
  const leaf = (x: number, y: number) =>
    oval(x, y, 2.6, 1.5, '#19A427', `transform="rotate(${x * 9} ${x} ${y})"`);
  // Shadow, dark rim, plate and inner floor come first, then the bowls, then the food in front of
  // them. The plate's front edge reaches y = 7 (-24 + 31) and its shadow y = 12, so both lie a
  // little below the origin.
  return (
    oval(0, -18, 76, 30, '#2A0B3C', 'opacity="0.16"') +
    oval(0, -24, 75, 31, steelDark()) +
    oval(0, -26, 75, 30, steel()) +
    oval(0, -25, 67, 25, blend('#D6CFDE', '#F1EDF5')) +
    katori(-44, -31, 16, blend('#F9A119', '#D96C11'), leaf(-46, -31) + leaf(-39, -29)) +
    katori(
      -17,
      -42,
      15,
      blend('#7DBE43', '#3E8E2E'),
      box(-22, -44, 6, 4, 1.4, '#FFFDF4') + box(-15, -41, 6, 4, 1.4, '#FFFDF4'),
    ) +
    katori(15, -42, 15, blend('#FBE08A', '#F4C03E'), leaf(12, -43) + leaf(18, -41)) +
    katori(
      44,
      -31,
      16,
      blend('#FFFFFF', '#F4EFE6'),
      circle(41, -31, 1.6, '#FF4561') + circle(47, -30, 1.6, '#FF4561'),
    ) +
    shape('M-40 -10 C-40 -24 -6 -24 -4 -12 C-12 -4 -32 -3 -40 -10Z', blend('#FFFFFF', '#E9E2EE')) +
    [-32, -25, -18, -11]
      .map((x, i) => line(`M${x} ${-14 + (i % 2) * 3} l4 -2`, '#F9C846', 1.8))
      .join('') +
    oval(20, -13, 21, 9, blend('#F2C078', '#D18E45')) +
    oval(21, -15, 20, 8.5, blend('#FAD69B', '#E2A65C')) +
    [
      [12, -16],
      [22, -18],
      [28, -13],
      [19, -12],
    ]
      .map(([x, y]) => oval(x!, y!, 3, 1.6, '#B26D2B', 'opacity="0.6"'))
      .join('') +
    circle(-1, -28, 6, blend('#A0522D', '#6E2F16')) +
    circle(-2.6, -30, 1.7, '#FFFFFF', 'opacity="0.5"')
  );
}

/** A glass of cutting chai, 26 units wide. */
export function chai(hot = true): string {
  // Steam goes first and so stays behind the glass. The drink's surface uses the same half width,
  // 11.2, as the top of the drink at y = -30; change the two together or a step appears at the
  // edge. The last oval has no fill, which leaves the rim as a ring that can be seen through.
  return (
    (hot ? steam(0, -42, 22) : '') +
    shape('M-12 -38 L-9 0 Q0 4 9 0 L12 -38Z', blend('#F7E9DC', '#E9D3BF'), 'opacity="0.9"') +
    shape('M-11.2 -30 L-8.6 -2 Q0 2 8.6 -2 L11.2 -30Z', blend('#D98A4A', '#A65A24')) +
    oval(0, -30, 11.2, 3, '#EDB27C') +
    line('M-5.6 -26 L-4 -6 M0 -25 V-5 M5.6 -26 L4 -6', '#FFFFFF', 1.4, 'opacity="0.35"') +
    oval(0, -38, 12, 3, 'none', 'stroke="#FFFFFF" stroke-width="1.6" opacity="0.9"')
  );
}

/** A rolled dosa on a leaf with chutneys, 130 units wide. */
export function dosa(): string {
  // Leaf first, then the roll, then two nested ovals that make its left end look open. The bowls
  // come last because they stand in front of the roll.
  return (
    shape(
      'M-66 -10 Q-60 -28 0 -28 Q62 -28 66 -10 Q40 4 0 4 Q-44 4 -66 -10Z',
      blend('#5DBB4D', '#2E8B3A'),
    ) +
    line('M-64 -11 Q0 -8 64 -11', '#8AD67A', 1.6) +
    shape(
      'M-56 -14 C-58 -34 -46 -38 -38 -36 L46 -30 C56 -28 56 -12 48 -10 L-44 -8 C-52 -8 -56 -10 -56 -14Z',
      blend('#F6C672', '#D98B2B', 80),
    ) +
    oval(-48, -22, 8, 14, blend('#C9772A', '#8E4A17')) +
    oval(-47, -22, 5, 10, '#F7D98A') +
    line('M-30 -32 L40 -26 M-32 -26 L44 -20 M-32 -19 L44 -15', '#B96A1E', 1.6, 'opacity="0.45"') +
    katori(
      24,
      -2,
      13,
      blend('#FFFFFF', '#E7F2DC'),
      circle(22, -3, 1.3, '#19A427') + circle(27, -1, 1.3, '#1B1B1B'),
    ) +
    katori(-10, 1, 13, blend('#F9843C', '#D9421E'))
  );
}

/** A samosa, 34 units wide. */
export function samosa(): string {
  return (
    shape(
      'M-17 -3 Q-16 0 -12 0 H12 Q17 0 16 -4 L4 -28 Q0 -33 -4 -28Z',
      blend('#F4BC62', '#C87A26', 60),
    ) +
    line('M-13 -4 Q0 -9 12 -4', '#A8601A', 1.6, 'opacity="0.6"') +
    line('M-3 -27 L-9 -9', '#FFE2A6', 2, 'opacity="0.8"')
  );
}

/** One filled puri with its middle at (x, y). */
export function puri(x = 0, y = 0): string {
  // The filling is a smaller oval than the dark hole under it, so a thin dark edge remains around
  // it. The middle is at y, which puts the lowest point 11.5 below it.
  return (
    circle(x, y, 11.5, blend('#F8CC7E', '#CF8C35', 60)) +
    oval(x, y - 4.5, 7, 4, '#8E5A1C') +
    oval(x, y - 4, 5.8, 3, blend('#8BC34A', '#5C9A2B')) +
    circle(x - 2, y - 5, 1.3, '#FF4561')
  );
}

/** A plate of pani puri, 92 units wide. */
export function paniPuri(): string {
  // The two at the back are painted before the three in front, which then overlap them. Neighbours
  // in a row are 24 to 26 units apart, just more than their diameter of 23.
  return (
    oval(0, -6, 46, 13, '#2A0B3C', 'opacity="0.16"') +
    oval(0, -9, 46, 13, blend('#FFFFFF', '#DDD3E6')) +
    oval(0, -10, 38, 9.5, '#F1EAF6') +
    puri(-13, -26) +
    puri(11, -26) +
    puri(-27, -15) +
    puri(-1, -14) +
    puri(25, -15)
  );
}

/** A clay pot of biryani, 86 units wide. */
export function handi(): string {
  // Grains 0, 3 and 6 of the seven are orange and the rest white, and their slant alternates, so
  // the pattern looks loose but is the same in each drawing. The leaves are turned by three times
  // their x, from -54 to 36 degrees.
  return (
    shape(
      'M-40 -44 C-52 -22 -38 0 -20 0 H20 C38 0 52 -22 40 -44Z',
      blend('#D9713C', '#9C3F1D', 60),
    ) +
    oval(0, -44, 43, 12, blend('#E98B55', '#B3532A')) +
    oval(0, -46, 37, 9.5, '#F7D468') +
    shape(
      'M-36 -46 C-28 -66 -12 -60 -4 -68 C10 -66 26 -62 36 -46 C20 -38 -20 -38 -36 -46Z',
      blend('#FFE9A6', '#F4B93B'),
    ) +
    [
      [-22, -52],
      [-8, -60],
      [8, -58],
      [20, -50],
      [-14, -46],
      [4, -48],
      [26, -46],
    ]
      .map(([x, y], i) =>
        line(`M${x} ${y} l5 ${i % 2 ? 2.6 : -2.6}`, i % 3 ? '#FFFFFF' : '#E2571E', 2.2),
      )
      .join('') +
    oval(-4, -53, 8, 5, blend('#B5652F', '#7C3B16')) +
    [
      [12, -52],
      [-18, -58],
      [1, -65],
    ]
      .map(([x, y]) => oval(x!, y!, 3.6, 1.8, '#19A427', `transform="rotate(${x! * 3} ${x} ${y})"`))
      .join('') +
    line('M-38 -26 Q0 -16 38 -26', '#F4B27E', 2.4, 'opacity="0.6"')
  );
}

/** A vada pav, 52 units wide. */
export function vadaPav(): string {
  // Built from the bottom up: the lower half, the filling, the green line over their seam, then
  // the upper half, which hides the filling's top. T mirrors the previous control point, so the
  // green wave continues without a kink.
  return (
    shape('M-26 -8 Q-26 0 -18 0 H18 Q26 0 26 -8Z', blend('#F2B866', '#C97B2B')) +
    oval(0, -14, 23, 10, blend('#E8A23A', '#A9641B')) +
    line('M-25 -10 Q-16 -4 -8 -10 T10 -10 T25 -11', '#4CA64C', 4) +
    shape('M-27 -18 C-27 -42 27 -42 27 -18 Q0 -12 -27 -18Z', blend('#F8C97C', '#D0842F', 70)) +
    oval(-9, -30, 8, 3, '#FFFFFF', 'opacity="0.4"')
  );
}

/** A kulfi on a stick, 18 units wide. */
export function kulfi(colour = '#FFE3A1', shade = '#F2B85A'): string {
  // The stick runs from -14 to 2, so it ends slightly below the origin; painted first, its upper
  // end is hidden by the ice. The green flecks keep their colour whatever colours are passed.
  return (
    box(-2, -14, 4, 16, 2, '#D9A066') +
    shape('M-8 -14 L-6 -50 Q0 -58 6 -50 L8 -14 Q0 -10 -8 -14Z', blend(colour, shade, 30)) +
    [
      [-3, -40],
      [3, -32],
      [-2, -24],
      [2, -46],
    ]
      .map(([x, y]) => oval(x!, y!, 1.6, 1, '#4C9A3F'))
      .join('')
  );
}

/** Idlis with sambar, 96 units wide. */
export function idli(): string {
  const one = (x: number, y: number) =>
    oval(x, y + 3, 19, 9, '#D8CFE0') + oval(x, y, 19, 9.5, blend('#FFFFFF', '#EFE8F3'));
  // The third one is painted last because it rests on the two below it.
  return (
    oval(0, -8, 50, 14, steelDark()) +
    oval(0, -10, 50, 14, steel()) +
    oval(0, -10, 43, 10.5, '#E3DCEA') +
    one(-22, -19) +
    one(6, -15) +
    one(-8, -27) +
    katori(
      30,
      -17,
      14,
      blend('#F48A35', '#C9501B'),
      circle(27, -18, 1.5, '#19A427') + circle(33, -16, 1.5, '#FBE84E'),
    )
  );
}

/** A bowl that a piece is floating in, for sweets: 60 units wide. */
export function gulabJamun(): string {
  const ball = (x: number, y: number) =>
    circle(x, y, 9.5, blend('#A9542A', '#6A2A12', 60)) +
    oval(x - 3, y - 4, 2.8, 1.8, '#FFFFFF', 'opacity="0.55"');
  // The order creates the depth: three balls stand behind, the bowl covers their lower parts, the
  // syrup closes the opening, and two more balls are painted over the syrup so that they seem to
  // float in it.
  return (
    ball(-12, -28) +
    ball(10, -29) +
    ball(-1, -34) +
    shape('M-30 -26 C-30 -6 -14 0 0 0 C14 0 30 -6 30 -26Z', blend('#FFFFFF', '#D9CEE4', 60)) +
    oval(0, -26, 30, 6, '#E7A44C', 'opacity="0.9"') +
    place(0, 2, ball(-11, -30) + ball(9, -30), 1) +
    line('M-26 -17 Q0 -9 26 -17', '#9A45C8', 2.2)
  );
}

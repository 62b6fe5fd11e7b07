/*
 * Draws a square portrait as SVG text from a kind of person and a number, with nothing left to
 * chance: the same pair gives the same picture. The number picks from the lists of colours, heads,
 * moods and backdrops by different strides, so that neighbours who follow each other differ in
 * several ways at once. `lookOf` settles clothes and hair, and `drawNeighbour` adds the pose and
 * sets the person before a backdrop. Changing the length or order of a list gives existing
 * neighbours new looks.
 */
import { blend, box, circle, glow, line, oval, place, scene, shape } from './scene';
import type { Look, Pose } from './scene-heads';
import { person } from './scene-people';

/* How the neighbours look, and where somebody took their picture. Everything follows from their number. */

export type Kind = 'man' | 'sikh' | 'woman' | 'covered woman';

/**
 * `lookOf` walks this list in steps of 4. With 11 entries that reaches every colour before one
 * repeats; with 12 it would go round the same three until the shift moves it on.
 */
const TOPS = [
  '#FF4561',
  '#573FE7',
  '#19A427',
  '#F9A119',
  '#1E6E6A',
  '#7520A1',
  '#FFF6E8',
  '#2F4B8F',
  '#E56B9A',
  '#FBC02D',
  '#3B3644',
];
const ACCENTS = ['#FBE84E', '#FFFFFF', '#F9A119', '#FF8FA3', '#ADD7FF'];
/**
 * Repeats are weights: the first colour stands here three times in seven, so it is picked most
 * often.
 */
const HAIR = ['#2B1B2E', '#2B1B2E', '#3B1B2E', '#5A2E1E', '#2B1B2E', '#1F2233', '#8F8892'];
const SCARVES = ['#FF8FA3', '#573FE7', '#1E6E6A', '#F6C453', '#E9D5F5'];
const TURBANS = ['#FF4561', '#2F4B8F', '#F9A119', '#7520A1', '#19A427', '#FFF6E8', '#3B3644'];
const SKINS = ['tan', 'brown', 'light', 'tan', 'deep', 'brown'] as const;
const MOODS = ['smile', 'laugh', 'smile', 'savour', 'laugh'] as const;
const HEADS = {
  woman: ['long', 'bob', 'bun', 'curly', 'braid', 'long', 'bob'],
  man: ['short', 'quiff', 'curly', 'cap', 'quiff', 'short', 'bald'],
} as const;

/** What lies behind them, on a square of 100. */
const PLACES: readonly (() => string)[] = [
  () => box(0, 0, 100, 100, 0, blend('#FFE9A6', '#FBD02E')),
  // By the sea, in the evening.
  () =>
    box(0, 0, 100, 100, 0, blend('#FFD1B8', '#FF9E86')) +
    circle(76, 44, 13, '#FFF3C9') +
    box(0, 62, 100, 38, 0, blend('#5E8FB8', '#3B6C99')) +
    line('M60 68 H92 M66 74 H86', '#FFE0B5', 1.6, 'opacity="0.7"'),
  // Under the lamps of a café.
  () =>
    box(0, 0, 100, 100, 0, blend('#5B3A6E', '#3A2348')) +
    [12, 36, 64, 88]
      .map((x, i) => {
        // Lamps hang at two heights by turns: those at 12 and 64 end at 16, those at 36 and 88 at
        // 25.
        const y = 16 + (i % 2) * 9;
        return (
          line(`M${x} 0 V${y}`, '#24152E', 1) +
          circle(x, y + 4, 11, glow('#FFD978')) +
          circle(x, y + 4, 3.6, '#FFF1C2')
        );
      })
      .join(''),
  // In the hills.
  () =>
    box(0, 0, 100, 100, 0, blend('#D6ECFB', '#A9D2F2')) +
    shape('M-5 72 L22 34 L40 58 L66 26 L105 74 V100 H-5Z', '#8FB7A0') +
    shape('M-5 84 Q30 62 60 78 T105 72 V100 H-5Z', '#5D9E70'),
  // Before a wall with plants.
  () =>
    box(0, 0, 100, 100, 0, blend('#E4F3DF', '#BFE0BC')) +
    [
      [8, 30, -30],
      [4, 56, -10],
      [16, 12, -50],
      [92, 28, 30],
      [97, 54, 12],
      [84, 10, 50],
    ]
      .map(([x, y, turn]) => place(x!, y!, oval(0, 0, 6, 15, '#5FAE68'), 1, turn))
      .join(''),
  () => box(0, 0, 100, 100, 0, blend('#E9D5F5', '#C79BE3')),
  // At a table by the window.
  () =>
    box(0, 0, 100, 100, 0, '#F2C9A0') +
    box(8, 6, 84, 70, 5, '#FFFFFF') +
    box(12, 10, 36, 62, 2, blend('#CFE9FB', '#EAF6FF')) +
    box(52, 10, 36, 62, 2, blend('#CFE9FB', '#EAF6FF')),
  // Among the lights of a fair.
  () =>
    box(0, 0, 100, 100, 0, blend('#27366B', '#4A2C6E')) +
    [
      [14, 22, 9, '#FFB84D'],
      [34, 10, 6, '#FF7A8E'],
      [70, 12, 8, '#FBE84E'],
      [90, 34, 10, '#FF9E5E'],
      [8, 54, 7, '#ADD7FF'],
      [94, 62, 6, '#FBE84E'],
    ]
      .map(([x, y, r, tone]) => circle(+x!, +y!, +r!, String(tone), 'opacity="0.6"'))
      .join(''),
  () => box(0, 0, 100, 100, 0, blend('#BFEDE6', '#7CC9BE')),
];

/**
 * Wraps round at the end of the list. It needs a list that isn't empty and a whole index of 0 or
 * more, as a negative remainder would find nothing.
 */
const nth = <T>(from: readonly T[], index: number): T => from[index % from.length]!;

/**
 * The shifts add one after every 4, 8 or 16 numbers, so the lists drift against each other instead
 * of repeating together. A man with number 7 gets skin 35 % 6 = 5, `brown`, and top 28 % 11 = 6,
 * `#FFF6E8`.
 */
function lookOf(kind: Kind, n: number): Look {
  const base = { skin: nth(SKINS, n * 5 + (n >> 3)), top: nth(TOPS, n * 4 + (n >> 4)) };
  const accent = nth(ACCENTS, n + (n >> 2));
  const glasses = n % 4 === 1;
  const hairColour = nth(HAIR, n * 3 + (n >> 2));
  if (kind === 'woman' || kind === 'covered woman') {
    const wear = nth(['kurta', 'tee', 'saree', 'kurta', 'tee'] as const, n * 2 + (n >> 3));
    // Even numbers wear the scarf, always with a kurta, and return before earrings and bindi are
    // chosen. Odd ones go on to uncovered hair, still without a bindi. Halving the number moves
    // one scarf colour on for each even number.
    if (kind === 'covered woman' && n % 2 === 0) {
      return { ...base, hair: 'scarf', hairColour: nth(SCARVES, n >> 1), wear: 'kurta', glasses };
    }
    const earrings = n % 3 === 0 ? undefined : nth(['#F9C440', '#FFFFFF', '#FF4561'], n);
    const bindi = kind === 'woman' && wear !== 'tee';
    const hair = nth(HEADS.woman, n + (n >> 3));
    return { ...base, hair, hairColour, wear, accent, glasses, earrings, bindi };
  }
  const wear = n % 3 === 0 ? 'kurta' : 'tee';
  if (kind === 'sikh') {
    return {
      ...base,
      hair: 'turban',
      hairColour: nth(TURBANS, n),
      wear,
      accent,
      glasses,
      beard: true,
    };
  }
  const hair = nth(HEADS.man, n + (n >> 3));
  const beard = n % 5 < 2;
  const colour = hair === 'cap' ? nth(TURBANS, n) : hairColour;
  // A cap rules out both beard and moustache. Number 22 would get a moustache, as 22 % 5 = 2 and
  // 22 % 3 = 1, but its head is 24 % 7 = 3, the cap.
  const moustache = !beard && n % 3 === 1 && hair !== 'cap';
  return {
    ...base,
    hair,
    hairColour: colour,
    wear,
    accent,
    glasses,
    beard: beard && hair !== 'cap',
    moustache,
  };
}

export function drawNeighbour(kind: Kind, n: number, size: number): string {
  const pose: Pose = {
    facing: nth([0, 1, 0, -1], n + (n >> 2)),
    mood: nth(MOODS, n * 2 + (n >> 3)),
    tilt: nth([0, -4, 3, 0, 5], n),
  };
  // Some hold the phone closer than others.
  const near = 0.66 + (n % 3) * 0.05;
  // The person's origin lies below the lower edge, so the picture cuts the body off. The 1.7
  // offsets the scale: a point 170 units above that origin stays 13% from the top whatever `near`
  // is, so coming closer doesn't push the head out.
  return scene(
    size,
    size,
    place(0, 0, nth(PLACES, n * 2 + (n >> 3))(), size / 100),
    place(
      size * (0.5 + ((n % 5) - 2) * 0.015),
      size * (0.13 + near * 1.7),
      person(lookOf(kind, n), pose),
      (near * size) / 100,
    ),
  );
}

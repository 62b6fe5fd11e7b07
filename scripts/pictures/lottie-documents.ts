/*
 * Builds the animations as plain objects while the module loads, then writes each one as a JSON
 * file. Some are put together here and the others come from the two modules of scenes, so an error
 * thrown while building ends the run before any file is touched. videoLoader can loop without a
 * jump: its arc is equally long at frames 0 and 72, and its turns of 468 and 252 degrees add up to
 * 720, two whole rounds.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { colorPalette } from '../../src/core/tables/colors';
import { confetti, fountains } from './lottie-confetti';
import { coinAnimation, FavSuccess, HEART, lottieLocationAnimation } from './lottie-scenes';
import { document, ellipse, fill, group, path, rectangle, stroke, trim, type Key } from './lottie';

/* The vector animations of the app: `npx tsx lottie-documents.ts` writes them into `assets/animation`. */

const { black, ligthGrey, pureWhite, newYellow, newLightYellow, offerColor } = colorPalette;

/** Rises, falls back and rests. */
const upArrowAnimation = document([40, 40], 30, 30, [
  {
    name: 'arrow',
    place: {
      at: [
        [0, [20, 26], 'out'],
        [15, [20, 10], 'in'],
        [24, [20, 26], 'linear'],
        [30, [20, 26]],
      ],
    },
    shapes: [
      group(
        {},
        ...path(
          'M-10.6 2.9 L-1.4 -5.6 A2 2 0 0 1 1.4 -5.6 L10.6 2.9 A2 2 0 0 1 7.9 5.9 L0 -1.4 L-7.9 5.9 A2 2 0 0 1 -10.6 2.9Z',
        ),
        fill(pureWhite, 50),
      ),
    ],
  },
]);

/**
 * At rest until frame 3, largest at 9, back by 24. The outline and the red share these keys; with
 * different ones they would drift apart.
 */
const beat: Key[] = [
  [3, 100],
  [9, 120],
  [24, 100],
];
/**
 * HEART is 19.5 units wide, so 84 per cent and the beat of 120 make it about 19.7 at its largest,
 * which leaves room for the line within 24.
 */
const likedLottie = document([24, 24], 30, 30, [
  {
    name: 'heart',
    place: { at: [12, 12], size: 84 },
    shapes: [
      group({ size: beat }, ...path(HEART), stroke(black, 1.8)),
      group(
        { size: beat },
        ...path(HEART),
        fill(offerColor, [
          [3, 0, 'linear'],
          [6, 10, 'linear'],
          [11, 100],
        ]),
      ),
    ],
  },
]);

const loaderDots = document(
  [1200, 1200],
  60,
  60,
  [460, 600, 740].map((x, i) => {
    // The dots start at 0, 10 and 20 and move for 40 frames, so the last one lands on frame 60,
    // the end of the document. A fourth would be cut off in the air.
    const start = i * 10;
    return {
      name: `dot ${i + 1}`,
      place: {
        at: [
          [start, [x, 600], 'out'],
          [start + 15, [x, 500], 'inOut'],
          [start + 40, [x, 600]],
        ] as Key[],
        size: 60.714,
      },
      shapes: [group({}, ellipse(112), fill('#000000'))],
    };
  }),
);

/** A ring that chases itself, white for dark veils. */
const videoLoader = document([64, 64], 60, 72, [
  {
    name: 'arc',
    place: {
      at: [32, 32],
      turn: [
        [0, 0, 'linear'],
        [72, 468],
      ],
    },
    shapes: [
      group(
        {},
        ellipse(40),
        trim(
          0,
          [
            [0, 8],
            [36, 78],
            [72, 8],
          ],
          [
            [36, 0],
            [72, 252],
          ],
        ),
        stroke(pureWhite, 5),
      ),
    ],
  },
  {
    name: 'track',
    place: { at: [32, 32] },
    shapes: [group({}, ellipse(40), stroke(pureWhite, 5, true, 25))],
  },
]);

/**
 * Parsed once and spread into four groups. They can share the objects because nothing changes them
 * and the JSON spells them out each time.
 */
const ARROW = path('M0 -7.5 L6 -0.5 L2.6 -0.5 L2.6 7.5 L-2.6 7.5 L-2.6 -0.5 L-6 -0.5Z');
/**
 * Growth begins at frame 9, when the red is full and the black copy has moved from [0, 0] to [1,
 * 1]. All four groups use these keys, so the arrow and its shadow grow as one.
 */
const vote: Key[] = [
  [9, 100],
  [18, 120],
  [24, 100],
];
/** The arrow of a vote turns red and steps out of its shadow. */
const upvoteAnimation = document([24, 24], 30, 30, [
  {
    name: 'arrow',
    place: { at: [12, 12] },
    shapes: [
      group({ size: vote }, ...ARROW, stroke(black, 0.5)),
      group(
        { size: vote },
        ...ARROW,
        fill(offerColor, [
          [6, 0, 'linear'],
          [9, 100],
        ]),
      ),
      group({ size: vote }, ...ARROW, fill(newLightYellow)),
      group(
        {
          size: vote,
          at: [
            [6, [0, 0], 'linear'],
            [9, [1, 1]],
          ],
        },
        ...ARROW,
        fill(black),
        stroke(black, 0.5),
      ),
    ],
  },
]);

/** Fills clockwise from the top: its frame is the percentage. */
const loaderPie = document([100, 100], 60, 100, [
  {
    name: 'pie',
    place: { at: [50, 50] },
    shapes: [
      group(
        {},
        ellipse(50),
        trim(0, [
          [0, 0, 'linear'],
          [100, 100],
        ]),
        stroke(newYellow, 50, false),
      ),
    ],
  },
]);

/** A pill that pulses twice. Then its word is typed anew. */
const newTagAnimation = {
  ...document([70, 40], 29.97, 119, [
    {
      name: 'pill',
      place: {
        at: [35, 20],
        size: [
          [0, 100],
          [7, 114],
          [15, 100],
          [22, 114],
          [30, 100],
        ],
      },
      shapes: [
        ...[
          { letter: 'M-18 5.5 V-5.5 L-10 5.5 V-5.5', typedAt: 46 },
          { letter: 'M2.5 -5.5 H-4.5 V5.5 H2.5 M-4.5 0 H1.5', typedAt: 53 },
          { letter: 'M6.5 -5.5 L9.7 5.5 L13 -3.5 L16.3 5.5 L19.5 -5.5', typedAt: 60 },
        ].map(({ letter, typedAt }) =>
          group(
            {
              seen: [
                [0, 100, 'hold'],
                [40, 0, 'hold'],
                [typedAt, 100],
              ],
            },
            ...path(letter),
            stroke(ligthGrey, 2.8),
          ),
        ),
        group({}, rectangle(56, 24, 12), fill(offerColor)),
      ],
    },
  ]),
  v: '5.9.0',
};

/**
 * Each key becomes a file name: confetti2 holds what confetti returns, congratulations what
 * fountains returns. Renaming a key writes a new file and leaves the old one where it was.
 */
const documents = {
  upArrowAnimation,
  likedLottie,
  upvoteAnimation,
  loaderDots,
  lottieLocationAnimation,
  coinAnimation,
  videoLoader,
  confetti2: confetti(),
  congratulations: fountains(),
  loaderPie,
  FavSuccess,
  newTagAnimation,
};

/**
 * Found from the place of the script, so the folder it is run from does not matter.
 */
const target = join(dirname(fileURLToPath(import.meta.url)), '../../assets/animation');
await mkdir(target, { recursive: true });
// The files are written one after the other; if a write fails, the run ends with the earlier ones
// already replaced.
for (const [key, content] of Object.entries(documents)) {
  const text = JSON.stringify(content);
  await writeFile(join(target, `${key}.json`), text);
  console.log(`${key}: ${(text.length / 1024).toFixed(1)} kB`);
}

/*
 * Describes three animations as data and exports the heart outline for use elsewhere. Sizes
 * multiply from a layer down to the groups in it, so a shape is defined small and enlarged where
 * it is used. In coinAnimation the anchor [0, 75] is the lower edge of the disc of 150, which lets
 * the coin stand at y 235 and squash against the ground. Its turn in the air is only its width
 * going twice from 100 to 6 per cent and back, and its shadow is smallest at frame 32, when the
 * coin is highest.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { letter, outline } from './logo';
import { blend, document, ellipse, fill, group, path, rectangle, stroke, type Key } from './lottie';

/* The vector animations that celebrate or show a place: the token, the saved favourite, the map pin. */

const { pureWhite, eggPlant, newYellow, offerColor } = colorPalette;

/** The outline of the heart icon, 24 units wide, its middle at the origin. */
export const HEART =
  'M0 9 C0 9 -9.75 3.53 -9.75 -2.44 A5.06 5.06 0 0 1 0 -4.31 A5.06 5.06 0 0 1 9.75 -2.44 C9.75 3.53 0 9 0 9Z';
const SPARKLE = 'M0 -10 Q1.6 -1.6 10 0 Q1.6 1.6 0 10 Q-1.6 1.6 -10 0 Q-1.6 -1.6 0 -10Z';

/**
 * A size of 1 means 60 per cent of a star 20 units across. The first sparkle of the coin, size 2.2
 * from frame 54 over 36 frames, reaches 132 per cent at 72 and is gone at 90. The start plus long
 * must stay within the document, or the sparkle is cut off.
 */
function sparkles(
  places: [x: number, y: number, size: number, start: number, colour: string][],
  long = 24,
) {
  return places.map(([x, y, size, start, colour]) =>
    group(
      {
        at: [x, y],
        size: [
          [start, 0, 'out'],
          [start + long / 2, size * 60, 'in'],
          [start + long, 0],
        ],
        turn: [
          [start, -20],
          [start + long, 30],
        ],
      },
      ...path(SPARKLE),
      fill(colour),
    ),
  );
}

/** The token jumps, turns over in the air and lands; the next jump starts where this one ends. */
export const coinAnimation = document([300, 300], 60, 132, [
  {
    name: 'sparkles',
    shapes: sparkles(
      [
        [62, 92, 2.2, 54, newYellow],
        [238, 76, 2.8, 60, newYellow],
        [250, 184, 1.8, 68, '#F9A119'],
        [52, 196, 2, 64, '#F9A119'],
        [150, 34, 1.8, 72, newYellow],
      ],
      36,
    ),
  },
  {
    name: 'coin',
    place: {
      anchor: [0, 75],
      at: [
        [0, [150, 235]],
        [8, [150, 235], 'out'],
        [32, [150, 180], 'in'],
        [54, [150, 235]],
        [132, [150, 235]],
      ],
      size: [
        [0, [100, 100]],
        [8, [106, 90]],
        [15, [96, 105]],
        [50, [98, 103]],
        [58, [109, 88]],
        [70, [97, 103]],
        [80, [100, 100]],
        [132, [100, 100]],
      ],
    },
    shapes: [
      group(
        {
          size: [
            [10, [100, 100], 'in'],
            [21, [6, 100], 'out'],
            [32, [100, 100], 'in'],
            [43, [6, 100], 'out'],
            [54, [100, 100]],
          ],
        },
        group({ at: [-2, 1], size: 250 }, ...path(letter), stroke('#FFE38F', 4.6)),
        group({ at: [-2, 1], size: 250 }, ...path(outline), fill('#B86F07')),
        group({}, ellipse(112), blend('#FFE69A', '#F4B92B', [-40, -50], [40, 50])),
        group({}, ellipse(122), blend('#E39A14', '#FFE08E', [-44, -54], [44, 54])),
        group({}, ellipse(150), blend('#FAD04A', '#D98B11', [-50, -60], [50, 60])),
      ),
    ],
  },
  {
    name: 'shadow',
    place: {
      at: [150, 246],
      size: [
        [0, 100],
        [8, 106, 'out'],
        [32, 62, 'in'],
        [54, 100],
        [58, 108],
        [80, 100],
        [132, 100],
      ],
    },
    shapes: [group({}, ellipse(120, 14), fill('#2A0B3C', 16))],
  },
]);

/**
 * The heart overshoots, settles at 38, rests until 96 and is gone at 110, which leaves the last
 * ten frames empty.
 */
const pop: Key[] = [
  [0, 0, 'out'],
  [16, 118],
  [28, 94],
  [38, 100],
  [96, 100, 'in'],
  [110, 0],
];
/**
 * The heart of 19.5 units is enlarged by 3.8 and at its peak by another 1.18, to about 87 units.
 * The ring lies behind it and widens from 30 to 128 units while its line thins to nothing at frame
 * 40.
 */
export const FavSuccess = document([160, 160], 60, 120, [
  {
    name: 'sparkles',
    shapes: sparkles(
      [
        [32, 46, 1.5, 18, newYellow],
        [130, 40, 1.8, 24, newYellow],
        [134, 112, 1.3, 30, '#B26BD6'],
        [28, 112, 1.4, 28, '#B26BD6'],
      ],
      40,
    ),
  },
  {
    name: 'heart',
    place: { at: [80, 80], size: pop },
    shapes: [group({ size: 380 }, ...path(HEART), blend('#FF8A9B', offerColor, [0, -8], [0, 8]))],
  },
  {
    name: 'ring',
    place: {
      at: [80, 80],
      size: [
        [6, 30, 'out'],
        [40, 128],
      ],
    },
    shapes: [
      group(
        {},
        ellipse(100),
        stroke(offerColor, [
          [6, 18, 'out'],
          [40, 0],
        ]),
      ),
    ],
  },
]);

/**
 * The tip is the origin, so the pin stands on its position and is squashed towards the ground. Its
 * head is an arc of radius 28 around [0, -52]; at 160 per cent that middle lies at about -83,
 * where the yellow dot is put.
 */
const PIN = 'M0 0 C-10 -18 -28 -28 -28 -52 A28 28 0 0 1 28 -52 C28 -28 10 -18 0 0Z';
/**
 * The rings follow the two landings of the pin, at 22 and 50. The held 0 keeps a ring from waiting
 * in sight at its first size, and both are gone by 110, before the pin rises at 120.
 */
const rings = [26, 50].map((start) =>
  group(
    {
      size: [
        [start, 16, 'out'],
        [start + 60, 100],
      ],
      seen: [
        [start, 0, 'hold'],
        [start + 1, 90, 'in'],
        [start + 60, 0],
      ],
    },
    ellipse(220, 84),
    stroke('#B26BD6', 5),
  ),
);
/**
 * Each composition named by a layer must be a key of the last argument. The tip at y 226 has to
 * fit the shadow and the rings at 228, though the rings stand in the other composition. Pin and
 * shadow end at 138 as they began at 0, so a loop shows no jump.
 */
export const lottieLocationAnimation = document(
  [360, 383],
  60,
  138.31,
  [
    { name: 'pin', composition: 'pin' },
    { name: 'map', composition: 'map' },
  ],
  {
    pin: [
      {
        name: 'pin',
        place: {
          at: [
            [0, [180, 150], 'in'],
            [22, [180, 226], 'out'],
            [36, [180, 200], 'in'],
            [50, [180, 226]],
            [120, [180, 226], 'out'],
            [138, [180, 150]],
          ],
          size: [
            [20, [100, 100]],
            [26, [112, 86]],
            [36, [97, 104]],
            [50, [100, 100]],
          ],
        },
        shapes: [
          group({ at: [0, -83], size: 160 }, ellipse(20), fill(newYellow)),
          group({ size: 160 }, ...path(PIN), blend('#9A45C8', eggPlant, [0, -80], [0, 0])),
        ],
      },
      {
        name: 'shadow',
        place: {
          at: [180, 228],
          size: [
            [0, 45, 'in'],
            [22, 100, 'out'],
            [36, 78, 'in'],
            [50, 100],
            [120, 100, 'out'],
            [138, 45],
          ],
        },
        shapes: [group({}, ellipse(56, 18), fill('#2A0B3C', 22))],
      },
    ],
    map: [
      { name: 'rings', place: { at: [180, 228] }, shapes: rings },
      {
        name: 'ground',
        place: { at: [180, 236] },
        shapes: [
          group(
            {},
            ...path('M-128 -22 L-20 -66 M-110 36 L112 -50 M-44 74 L-72 -56 M64 70 L24 -76'),
            stroke(pureWhite, 9),
          ),
          group({ at: [-58, -8] }, rectangle(30, 18, 5), fill('#F9D9A8')),
          group({ at: [84, 14] }, rectangle(34, 20, 5), fill('#FFC9BC')),
          group({ at: [6, 56] }, rectangle(36, 18, 5), fill('#D9BDEB')),
          group({}, ellipse(300, 170), fill('#DDF0D6')),
          group({}, ellipse(326, 192), fill('#F0E3F7')),
        ],
      },
    ],
  },
);

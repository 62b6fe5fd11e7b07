import { at, phosphor } from './material';
import type { Picture } from './picture';
import { picture, blend, box, circle, glow, line, oval, place, shape, sparkle } from './scene';
import { handi, thali } from './scene-food';
import { colorPalette } from '../../src/core/tables/colors';

/* What lies under or stands in for something else: placeholders of photos and faces, and grounds of cards. */

/** Food icons in rows, barely lighter than their ground. */
function pattern(
  width: number,
  height: number,
  step: number,
  colour: string,
  opacity: number,
): string {
  const icons = [
    'pizza',
    'coffee',
    'bowl-food',
    'ice-cream',
    'fork-knife',
    'pepper',
    'orange',
    'cookie',
    'hamburger',
    'cooking-pot',
  ];
  const pieces: string[] = [];
  // Both loops run one step past the edge so that the shifted rows leave no gap. A ground of 351 ×
  // 80 with step 42 gets 3 rows of 10 icons, and the last row has its centre at 96.6, below the
  // edge.
  for (let row = 0; row * step < height + step; row++) {
    for (let column = 0; column * step < width + step; column++) {
      // Odd rows move right by half a step, like bricks, so icons do not line up in columns.
      const x = column * step + (row % 2 ? step / 2 : 0);
      // Each row starts three icons further on in the list, so the icon straight after a row
      // change differs from the one above. The last value cycles through -16, 0 and 16.
      pieces.push(
        at(
          x,
          row * step + step * 0.3,
          step * 0.46,
          phosphor(icons[(row * 3 + column) % icons.length]!, 'regular', colour, step * 0.46),
          ((row + column) % 3) * 16 - 16,
        ),
      );
    }
  }
  return `<g opacity="${opacity}">${pieces.join('')}</g>`;
}

/** A photo's stand-in: a quiet ground and a motif that survives any crop. */
function standIn(key: string, motif: string): Picture {
  // Motifs are drawn around zero and land in the middle. The plate with its cutlery reaches about
  // 58 units to either side and the photo 40, out of the 120 available.
  return picture(
    key,
    240,
    240,
    box(0, 0, 240, 240, 0, blend('#F8F3FB', '#EEE3F4')),
    place(120, 120, motif),
  );
}

const TONE = '#DCC9E7';
const plate =
  circle(0, 0, 31, TONE) +
  circle(0, 0, 22, '#EFE4F5') +
  line('M-13 -8 A15 15 0 0 1 -2 -14.6', '#FFFFFF', 3.4) +
  line('M-56 -25 V-11 M-48 -25 V-11 M-52 -25 V26 M-56 -11 Q-52 -4 -48 -11', TONE, 3.6) +
  shape(
    'M47 -26 C56 -22 58 -4 55 3 H50.6 V26 H47Z',
    TONE,
    `stroke="${TONE}" stroke-width="2.4" stroke-linejoin="round"`,
  );
const photo =
  box(-40, -30, 80, 60, 11, TONE) +
  box(-33.5, -23.5, 67, 47, 6, '#F4ECF8') +
  circle(-17, -9, 6.4, TONE) +
  shape(
    'M-30 20 L-10 -2 L3 11 L14 1 L30 16 V18 Q30 20.5 27 20.5 H-27 Q-30 20.5 -30 20Z',
    TONE,
    `stroke="${TONE}" stroke-width="2" stroke-linejoin="round"`,
  );

/** A person without a face, filling a square of `size`. */
function nobody(size: number, ground: string, figure: string): string {
  // The figure is laid out on a grid of 100, so size 64 gives a factor of 0.64 and a head of
  // radius 11.52. The shoulders run down to 101, just past the lower edge, so no line of ground
  // shows beneath them.
  const s = size / 100;
  return (
    box(0, 0, size, size, 0, ground) +
    circle(50 * s, 39 * s, 18 * s, figure) +
    shape(
      `M${14 * s} ${101 * s} C${14 * s} ${72 * s} ${30 * s} ${64 * s} ${50 * s} ${64 * s} C${70 * s} ${64 * s} ${86 * s} ${72 * s} ${86 * s} ${101 * s}Z`,
      figure,
    )
  );
}

/** Dots that shrink towards the far corner, as in old comics. */
function halftone(size: number, mirroredToo: boolean): string {
  const dots: string[] = [];
  for (let row = 0; row < 18; row++) {
    for (let column = 0; column < 18; column++) {
      const x = (column + (row % 2) / 2 + 0.3) * 9;
      const y = (row + 0.5) * 9;
      // Dots are largest at the lower left and shrink with the distance to the right and upwards.
      // At size 160 the divisor is 184, so the first dot of the last row, at (7.2, 157.5), gets a
      // radius of about 3.41.
      const r = 3.6 * (1 - (x + (size - y)) / (size * 1.15));
      // This also drops the negative radii beyond the diagonal. The radius comes from the
      // unmirrored x, so the mirrored version has its large dots at the lower right.
      if (r > 0.5)
        dots.push(
          circle(
            Number((mirroredToo ? size - x : x).toFixed(1)),
            y,
            Number(r.toFixed(2)),
            '#1B1B1B',
          ),
        );
    }
  }
  return dots.join('');
}

/** A white field with a hairline and a soft shadow on one side, for a list of suggestions. */
function field(key: string, side: 1 | -1): Picture {
  // The widest layer comes first, and the faint layers add up towards the field. With side 1 the
  // shadow falls downwards, with -1 upwards. Step 4 ends exactly at 120 or begins at 0, so a wider
  // step would be cut off.
  const shades = [4, 3, 2, 1].map((step) =>
    box(
      8 - step,
      8 - step + side * step,
      335 + step * 2,
      104 + step * 2,
      10 + step,
      '#1B1B1B',
      'opacity="0.025"',
    ),
  );
  return picture(
    key,
    351,
    120,
    ...shades,
    box(8, 8, 335, 104, 10, '#FFFFFF', 'stroke="#E6E6E6" stroke-width="1"'),
  );
}

const { eggPlant, newLightYellow, newYellow } = colorPalette;

/**
 * In 'gameCardBg' twelve blades turn around (300, 40), one every 30 degrees, and reach 400 units
 * out to pass every edge. The roads of 'mapCardBg' also overshoot the picture, so their ends stay
 * out of sight.
 */
export const pictures: Picture[] = [
  standIn('imgPlaceHolder', plate),
  standIn('imgPlaceHolderPost', photo),
  picture(
    'imgAllCuisine',
    148,
    200,
    box(0, 0, 148, 200, 0, blend('#FDF8DF', '#FCE9D2')),
    circle(74, 104, 66, '#FFFFFF', 'opacity="0.55"'),
    place(74, 100, handi(), 0.8) + place(74, 142, thali(), 0.78),
    sparkle(26, 44, 12, newYellow) + sparkle(122, 54, 9, '#9A45C8'),
  ),
  picture(
    'cuisineFallback',
    64,
    64,
    circle(32, 32, 32, newLightYellow),
    place(32, 46, handi(), 0.5),
  ),
  picture('ic_profile', 64, 64, nobody(64, '#E9DAF2', '#A971C6')),
  picture('imgUserPlaceHolder', 64, 64, nobody(64, '#E9DAF2', '#A971C6')),
  picture('profileBlank', 64, 64, nobody(64, '#F0F0F0', '#C3C3C3')),
  picture(
    'imgProfileOnBording',
    80,
    80,
    circle(40, 29, 15, '#C9A6DC') +
      shape(
        'M10 74 C10 54 24 49 40 49 C56 49 70 54 70 74 Q70 77 67 77 H13 Q10 77 10 74Z',
        '#C9A6DC',
      ),
    circle(63, 62, 13, '#FFFFFF') +
      circle(63, 62, 11, eggPlant) +
      at(63, 62, 13, phosphor('plus', 'bold', newYellow, 13)),
  ),
  picture(
    'gameScreenBg',
    360,
    780,
    box(0, 0, 360, 780, 0, blend('#3B0F57', '#16061F')),
    pattern(360, 780, 62, '#FFFFFF', 0.07),
    oval(180, 330, 300, 260, glow('#8F35BD'), 'opacity="0.55"'),
  ),
  picture(
    'gameCardBg',
    351,
    80,
    box(0, 0, 351, 80, 0, blend('#8F35BD', '#5A1580', 0)),
    Array.from(
      { length: 12 },
      (_, i) =>
        `<path transform="rotate(${i * 30} 300 40)" d="M300 40 L700 -4 V44Z" fill="#FFFFFF" opacity="0.05"/>`,
    ).join(''),
    pattern(351, 80, 42, '#FFFFFF', 0.1),
  ),
  picture(
    'mediaUsersBg',
    170,
    240,
    box(0, 0, 170, 240, 0, blend('#FCF7FF', '#F0E0F8')),
    circle(18, 22, 52, '#FBE84E', 'opacity="0.35"') +
      circle(160, 226, 66, '#9A45C8', 'opacity="0.14"') +
      circle(156, 34, 14, '#FF4561', 'opacity="0.14"'),
    pattern(170, 240, 54, '#7520A1', 0.05),
  ),
  picture(
    'mapCardBg',
    351,
    120,
    box(0, 0, 351, 120, 0, '#EEF5EE'),
    box(22, 12, 74, 38, 8, '#D2ECD0') + oval(268, 96, 66, 30, '#C5E4FB'),
    line(
      'M-10 62 H361 M120 -10 V130 M-10 112 L140 -10 M228 -10 L250 130 M250 36 H361',
      '#FFFFFF',
      9,
    ),
  ),
  field('Container', 1),
  field('downContainer', -1),
  picture('neck', 40, 25, shape('M0 0 H40 C31 5 31 20 40 25 H0 C9 20 9 5 0 0Z', newLightYellow)),
  picture('dotBg', 160, 160, halftone(160, false)),
  picture('rightDotBg', 160, 160, halftone(160, true)),
];

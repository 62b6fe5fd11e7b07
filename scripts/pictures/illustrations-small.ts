/*
 * Builds a list of pictures from keys, sizes and pieces of SVG written as strings. Pieces are
 * moved, scaled and turned with place and joined with +, and since SVG paints in order, a backdrop
 * or a shadow comes first and small extras come late. Some drawings use the units of their own
 * canvas; those given to spot lie around the origin instead and are shrunk as a whole. The plain
 * icons at the end are one table that glyphs turns into pictures, spread into the same list. All
 * of it is computed once, when the module loads, and no state passes from one picture to the next.
 */
import { glyphs } from './glyph';
import { emojiVector, phosphor } from './material';
import type { Picture } from './picture';
import {
  LILAC,
  CREAM,
  picture,
  backdrop,
  blend,
  box,
  bubble,
  card,
  centred,
  circle,
  coin,
  heart,
  line,
  oval,
  pin,
  place,
  shadow,
  shape,
  sparkle,
} from './scene';
import { dosa, handi, paniPuri, thali } from './scene-food';
import { star, tick, tokens } from './scene-social';
import { colorPalette } from '../../src/core/tables/colors';

/* Small pictures: tokens, and the signs beside a heading or a line of text. */

const { black, eggPlant, newYellow } = colorPalette;

/** A sign of 32 units from a drawing of about three times that. */
const spot = (key: string, drawing: string) => picture(key, 32, 32, place(16, 15.5, drawing, 0.34));

/**
 * An envelope around the point x, y. The same size goes to the icon and to centred, because the
 * icon can only be centred by the measure it is drawn at. With a size of 11, the letter at 35.5
 * takes up 30 to 41 and the one at 49.5 takes up 44 to 55, which leaves 3 units between them and 1
 * before the edge of a picture 56 wide.
 */
const letter = (x: number, y: number, size: number) =>
  place(x, y, centred(size, phosphor('envelope-simple', 'bold', eggPlant, size)));

/**
 * Order within a picture is depth. In coinBig each stack runs from the bottom coin up, so that a
 * coin covers the one below: the left rims lie at 112, 101 and 90, each with a light face 4 units
 * higher, and the big coin follows to stand in front. In otpPacman the lips end at x 28.6 and the
 * first letter begins at 30, level with the corner of the mouth at 18.5. What spot receives
 * shrinks to 0.34, so a card of 72 by 82 becomes about 24.5 by 27.9 and fits into 32.
 */
export const pictures: Picture[] = [
  picture('coinIcon', 24, 24, place(12, 12, coin(23.4))),
  picture(
    'coinBig',
    160,
    140,
    shadow(80, 122, 130, 0.4),
    [0, 1, 2]
      .map(
        (i) =>
          oval(44, 112 - i * 11, 30, 11, '#D98B11') +
          oval(44, 108 - i * 11, 30, 11, blend('#FFE38F', '#F4B92B')),
      )
      .join(''),
    [0, 1]
      .map(
        (i) =>
          oval(122, 114 - i * 10, 26, 9.5, '#D98B11') +
          oval(122, 110 - i * 10, 26, 9.5, blend('#FFE38F', '#F4B92B')),
      )
      .join(''),
    place(84, 66, coin(92), 1, -8),
    sparkle(20, 42, 18) + sparkle(142, 30, 22) + place(28, 72, coin(18), 1, 12),
  ),
  picture(
    'tokenIcon',
    24,
    24,
    circle(12, 12, 9, 'none', `stroke="${black}" stroke-width="1.5"`),
    line(
      'M8.4 15 V11.4 A1.8 1.8 0 0 1 12 11.4 V15 M12 11.4 A1.8 1.8 0 0 1 15.6 11.4 V15',
      black,
      1.5,
    ),
  ),
  picture(
    'ballon',
    88,
    88,
    place(52, 44, centred(78, emojiVector('balloon', 78))),
    place(24, 52, centred(46, emojiVector('balloon', 46)), 1, -12),
    sparkle(18, 16, 11, '#F9A119') + sparkle(80, 72, 9, '#19A427'),
  ),
  picture(
    'momentStar',
    72,
    72,
    place(36, 37, backdrop(70, 66, CREAM)),
    place(36, 37, star(46)),
    sparkle(61, 13, 11, '#9A45C8') + sparkle(10, 20, 8, '#FF4561') + circle(60, 58, 2.4, '#9A45C8'),
  ),
  picture(
    'favStore',
    64,
    64,
    place(32, 34, backdrop(62, 58, LILAC)),
    place(30, 34, centred(40, phosphor('storefront', 'fill', eggPlant, 40))),
    place(50, 16, circle(0, 0, 9.5, '#FFFFFF') + heart(15)),
  ),
  picture(
    'favMmm',
    64,
    64,
    place(32, 32, backdrop(62, 60, CREAM)),
    place(32, 34, centred(42, emojiVector('face-savoring-food', 42))),
    place(52, 14, heart(12)),
  ),
  picture(
    'orderMood',
    96,
    96,
    place(48, 48, backdrop(94, 90, CREAM)),
    shadow(48, 76, 80),
    place(48, 77, handi(), 0.76),
    place(74, 20, heart(16)) + sparkle(18, 26, 11, '#9A45C8'),
  ),
  picture(
    'newLocationConfirmation',
    96,
    80,
    place(48, 42, backdrop(94, 74, LILAC)),
    place(40, 48, centred(54, emojiVector('house-with-garden', 54))),
    shadow(72, 70, 20, 0.4) + place(72, 70, pin(40)),
    sparkle(16, 14, 9, '#F9A119'),
  ),
  // A hungry morsel on its way along the letters: the code may lie in the spam folder.
  picture(
    'otpPacman',
    56,
    37,
    shape(
      'M16 18.5 L28.6 10 A15 15 0 1 0 28.6 27Z',
      blend('#FFF08A', '#F9C21F'),
      `stroke="${black}" stroke-width="1.4" stroke-linejoin="round"`,
    ) + circle(17, 10.6, 1.9, black),
    letter(35.5, 18.5, 11) + letter(49.5, 18.5, 11),
  ),
  spot(
    'imgPost',
    card(
      72,
      82,
      box(-29, -33, 58, 40, 7, blend('#FFE9A6', '#FFD0B0')) +
        place(0, 3, handi(), 0.48) +
        place(-20, 23, heart(20)) +
        box(-4, 19, 32, 8, 4, '#CDB8DB'),
      13,
    ),
  ),
  spot(
    'imgList',
    card(
      72,
      82,
      [-23, 0, 23]
        .map((y) => place(-19, y, tick(17)) + box(-4, y - 4, 30, 8, 4, '#CDB8DB'))
        .join(''),
      13,
    ),
  ),
  spot(
    'imgRecco',
    place(
      0,
      -7,
      bubble(
        84,
        62,
        centred(42, phosphor('question-mark', 'bold', newYellow, 42)),
        'left',
        eggPlant,
      ),
    ),
  ),
  picture(
    'gourmetSection',
    160,
    100,
    box(0, 0, 160, 100, 12, blend('#F0E3F7', '#E2C9F0')),
    shadow(80, 82, 130),
    place(80, 84, thali(), 0.86),
    sparkle(24, 26, 12, '#FFFFFF') + place(136, 26, star(18)),
  ),
  picture(
    'newSection',
    160,
    100,
    box(0, 0, 160, 100, 12, blend('#FCF8D6', '#FBE08A')),
    place(80, 80, dosa(), 0.98),
    sparkle(26, 26, 15, '#FFFFFF') +
      sparkle(132, 22, 11, '#9A45C8') +
      sparkle(118, 40, 8, '#FFFFFF'),
  ),
  picture(
    'offersSection',
    160,
    100,
    box(0, 0, 160, 100, 12, blend('#FFEBEE', '#FFC2CB')),
    place(66, 82, paniPuri(), 0.96),
    tokens([
      [128, 34, 34],
      [112, 62, 20],
      [144, 66, 16],
    ]),
  ),
  ...glyphs({
    plusTab: { icon: 'plus', weight: 'bold', size: 52, span: 26, disc: newYellow, rim: black },
    fullMenu: { icon: 'book-open-text', size: 64, span: 32, disc: newYellow, rim: black },
    exploreGourmetIcon: { icon: 'crown-simple', size: 32, face: newYellow },
    exploreNewIcon: { icon: 'sparkle', size: 32, face: newYellow },
    imgChef: { icon: 'chef-hat', size: 32, face: newYellow },
    listGuidelines: { icon: 'book-open', colour: eggPlant },
    imgGuidlines: { icon: 'book-open', colour: eggPlant },
    earth_blue: { icon: 'globe-hemisphere-east', colour: colorPalette.blue },
    Search_BG: { icon: 'magnifying-glass', size: 32 },
    imgStep1: { icon: 'gear-six', weight: 'fill', colour: eggPlant },
    imgStep2: { icon: 'squares-four', weight: 'fill', colour: eggPlant },
    imgStep3: { icon: 'navigation-arrow', weight: 'fill', colour: eggPlant },
    imgStep4: { icon: 'check-circle', weight: 'fill', colour: eggPlant },
  }),
];

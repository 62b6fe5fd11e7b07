/*
 * Composes the pictures shown in place of empty content, from 40-unit dishes to scenes 320 units
 * wide, plus a map with pins for choosing a location. Layers are painted in the order they are
 * passed: the backdrop first, then people, then the counter that covers their lower part, and then
 * food and sparkles. The list is built while the module loads, so the small arrow helpers must be
 * defined above it. The streets function can stand below the list because function declarations
 * are hoisted and it uses imports alone.
 */
import { emojiVector, phosphor } from './material';
import type { Picture } from './picture';
import {
  LILAC,
  CREAM,
  PEACH,
  picture,
  backdrop,
  blend,
  box,
  bubble,
  card,
  centred,
  circle,
  confetti,
  heart,
  line,
  oval,
  pin,
  place,
  shadow,
  sparkle,
  steam,
} from './scene';
import { counter } from './scene-city';
import { chai, dosa, handi, idli, paniPuri, samosa, thali, vadaPav } from './scene-food';
import { cast, person } from './scene-people';
import { bars, listCard, phone, postCard } from './scene-social';

/* What stands where there is nothing yet: each picture shows what the place is for. */

const tiny = (dish: string, scale: number) => place(0, 8, dish, scale);
/**
 * One size feeds both the glyph and centred, which needs it to put the mark's middle on the
 * origin. The result can then go straight into a bubble, whose content is also laid out around
 * zero.
 */
const question = (size: number) => centred(size, phosphor('question', 'bold', '#7520A1', size));

/** A steel plate with nothing on it. */
const emptyPlate = (width: number) =>
  oval(0, 3, width / 2, width / 6, '#2A0B3C', 'opacity="0.15"') +
  oval(0, 0, width / 2, width / 6, blend('#A99FB5', '#D9D3E0', 60)) +
  oval(0, -width / 50, width / 2, width / 6.4, blend('#F4F1F7', '#BDB4C8', 60)) +
  oval(0, -width / 70, width / 2.4, width / 8.4, blend('#D6CFDE', '#F1EDF5'));

/**
 * Coordinates are absolute within a picture and relative inside place, so a dish or figure can be
 * moved without touching its drawing. The dishes differ in native size, so the rows of a list card
 * need a scale for each: 0.17 for a dosa but 0.4 for a vadaPav. The order decides what hides what:
 * in 'imgNoData' the plate comes before the counter, while in the profile scenes the food comes
 * after it and stands in front. Lists of shapes are joined with an empty string, as the default
 * comma would end up in the markup.
 */
export const pictures: Picture[] = [
  picture(
    'zeroStateProfileList',
    320,
    230,
    place(160, 112, backdrop(296, 212, LILAC)),
    place(
      222,
      98,
      listCard([tiny(dosa(), 0.17), tiny(handi(), 0.26), tiny(vadaPav(), 0.4)]),
      1.14,
      4,
    ),
    place(92, 204, person(cast.mira, { facing: 0.8, right: [60, -34], mood: 'laugh', tilt: 3 })),
    place(160, 200, counter(272)),
    place(232, 204, samosa(), 0.95) + place(258, 204, chai(), 0.85),
    place(136, 34, heart(22)) +
      sparkle(300, 38, 16) +
      sparkle(58, 46, 12, '#F9A119') +
      circle(292, 176, 4, '#FF4561'),
  ),
  picture(
    'zeroStateProfileRecoo',
    320,
    230,
    place(160, 116, backdrop(298, 206, CREAM)),
    place(
      84,
      204,
      person(cast.dev, { facing: 0.7, right: [16, -86], left: [-10, -34], tilt: 4 }),
      0.82,
    ),
    place(236, 204, person(cast.rhea, { facing: -0.7, left: [-48, -84], mood: 'laugh' }), 0.82),
    place(56, 30, bubble(60, 40, question(26), 'right')),
    place(182, 36, bubble(98, 56, place(0, 17, dosa(), 0.58), 'right')),
    place(160, 200, counter(268)),
    place(162, 206, paniPuri(), 0.84),
    place(262, 40, heart(22)) +
      sparkle(292, 62, 14, '#9A45C8') +
      circle(112, 24, 4, '#F9A119') +
      circle(26, 92, 4, '#9A45C8'),
  ),
  picture(
    'zeroStateProfilePost',
    320,
    230,
    place(160, 116, backdrop(298, 206, PEACH)),
    place(92, 204, person(cast.tara, { facing: 0.8, right: [50, -66], left: [28, -58] }), 1.04),
    place(146, 130, phone('', true), 0.86, 8),
    place(238, 84, postCard(place(0, 8, handi(), 0.78), ['#E7D4F2', '#FFD7DD']), 1, 6),
    place(160, 200, counter(272)),
    place(210, 206, steam(0, -70, 26, '#FFFFFF', 0.9) + handi(), 0.74) +
      place(272, 205, chai(false), 0.8),
    place(166, 44, heart(26)) +
      place(142, 76, heart(15)) +
      sparkle(44, 44, 14, '#9A45C8') +
      sparkle(302, 160, 12, '#9A45C8'),
  ),
  picture(
    'zeroStateProfileComment',
    320,
    230,
    place(160, 116, backdrop(298, 206, LILAC)),
    place(86, 204, person(cast.zoya, { facing: 0.8, right: [30, -48], mood: 'laugh' }), 0.84),
    place(234, 204, person(cast.arjun, { facing: -0.8, left: [-30, -42] }), 0.84),
    place(96, 30, bubble(104, 44, place(-34, 0, heart(20)) + bars(-18, -8, 54), 'left')),
    place(160, 200, counter(268)),
    place(111, 168, chai(), 0.8) + place(209, 172, chai(), 0.8),
    place(160, 206, samosa(), 0.9) +
      place(138, 207, samosa(), 0.8) +
      place(182, 207, samosa(), 0.8),
    place(
      230,
      26,
      bubble(64, 36, [-14, 0, 14].map((x) => circle(x, 0, 4, '#9A45C8')).join(''), 'right'),
    ),
    sparkle(28, 74, 13, '#F9A119') + circle(302, 96, 4, '#FF4561') + place(170, 70, heart(16)),
  ),
  picture(
    'imgNoData',
    75,
    110,
    place(37.5, 52, backdrop(74, 94, LILAC)),
    place(
      37.5,
      100,
      person(cast.dev, { left: [-30, -40], right: [30, -40], mood: 'sorry', tilt: -4 }),
      0.46,
    ),
    place(37.5, 80, emptyPlate(52)),
    place(37.5, 98, counter(66, 9)),
    sparkle(66, 18, 8, '#F9A119') + circle(9, 26, 2, '#9A45C8'),
  ),
  picture(
    'imgNoData1',
    120,
    120,
    place(60, 58, backdrop(116, 108, LILAC)),
    shadow(60, 96, 100),
    place(60, 82, emptyPlate(98)),
    place(64, 52, centred(58, emojiVector('magnifying-glass-tilted-left', 58)), 1, 0),
    sparkle(24, 34, 14) + sparkle(100, 26, 10, '#9A45C8') + circle(104, 60, 3, '#FF4561'),
  ),
  picture(
    'imgNoData2',
    40,
    40,
    circle(20, 20, 18, CREAM),
    place(20, 33, samosa(), 0.82),
    sparkle(33, 8, 8, '#9A45C8'),
  ),
  picture(
    'imgNoData3',
    40,
    40,
    circle(20, 20, 18, PEACH),
    place(20, 35, chai(false), 0.74),
    sparkle(7, 9, 8, '#9A45C8'),
  ),
  picture(
    'mapZeroStateIcon',
    72,
    72,
    place(36, 38, backdrop(70, 64, LILAC)),
    place(36, 46, centred(52, emojiVector('world-map', 52))),
    shadow(36, 47, 18, 0.4) + place(36, 46, pin(38)),
    sparkle(62, 16, 9, '#F9A119'),
  ),
  picture(
    'broZeroState',
    200,
    160,
    place(100, 80, backdrop(188, 146, CREAM)),
    place(
      66,
      142,
      person(cast.dev, { facing: 0.6, left: [-20, -30], right: [52, -62], mood: 'laugh' }),
      0.76,
    ),
    place(134, 142, person(cast.arjun, { facing: -0.6, left: [-30, -20], mood: 'laugh' }), 0.76),
    place(100, 138, counter(164, 14)),
    place(100, 143, vadaPav(), 0.86) +
      place(150, 142, chai(), 0.6) +
      sparkle(22, 34, 12, '#9A45C8'),
  ),
  picture(
    'newHomeHungry',
    120,
    120,
    place(60, 60, backdrop(116, 112, CREAM)),
    place(60, 108, person(cast.tara, { left: [-34, -32], right: [34, -32], mood: 'savour' }), 0.6),
    place(60, 102, counter(100, 11)) + place(60, 108, thali(), 0.56),
    place(100, 22, heart(14)) + sparkle(16, 28, 10, '#9A45C8'),
  ),
  picture(
    'newHomeList',
    120,
    120,
    place(60, 60, backdrop(116, 112, LILAC)),
    place(
      60,
      60,
      listCard([tiny(idli(), 0.22), tiny(handi(), 0.26), tiny(dosa(), 0.17)]),
      0.72,
      -4,
    ),
    sparkle(108, 20, 12) + place(14, 100, heart(14)),
  ),
  picture(
    'imgIntroLocation',
    240,
    200,
    place(120, 104, backdrop(230, 180, LILAC)),
    place(120, 122, card(170, 104, streets(), 16)),
    shadow(120, 124, 50, 0.4) + place(120, 122, pin(92)),
    place(64, 128, pin(36, blend('#FF7A8E', '#FF4561'), '#FFFFFF')) +
      place(182, 104, pin(36, blend('#35C244', '#19A427'), '#FFFFFF')),
    confetti([
      [214, 34, 7, '#F9A119'],
      [24, 56, 7, '#9A45C8'],
      [206, 62, 5, '#FF4561'],
      [40, 30, 6, '#FBC02D'],
    ]),
  ),
];

/** Streets and parks on a map card of 170 × 104 units. */
function streets(): string {
  // The ground runs from -80 to 80 and from -47 to 47, which leaves a margin of 5 units on each
  // side of the 170 × 104 card. The white streets end exactly on those edges, for example from -80
  // to 80 across, so nothing clips them here; if the ground changes size, their end points must
  // follow. The lake spans 22 to 74 and 14 to 42 and stays inside too. The dotted route is painted
  // last to run over the streets, and its dashes of 1 with gaps of 6 repeat every 7 units.
  return (
    box(-80, -47, 160, 94, 11, '#EEF7EC') +
    box(-66, -40, 44, 30, 6, '#CDEBCB') +
    oval(48, 28, 26, 14, '#BFE3FF') +
    line('M-80 8 H80 M-10 -47 V47 M-80 34 L20 -47 M40 -47 L54 47', '#FFFFFF', 7) +
    line('M-56 6 C-30 30 20 -30 62 -18', '#7520A1', 2.6, 'stroke-dasharray="1 6"')
  );
}

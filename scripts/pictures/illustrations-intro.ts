import { mark, onPurple } from './logo';
import type { Picture } from './picture';
import { blend, box, bubble, heart, line, pin, place, sparkle, steam } from './scene';
import { bulbs, palm } from './scene-city';
import {
  chai,
  dosa,
  gulabJamun,
  handi,
  idli,
  kulfi,
  paniPuri,
  puri,
  samosa,
  thali,
  vadaPav,
} from './scene-food';
import { cast } from './scene-people';
import { listCard, phone, postCard, starBubble, tokens } from './scene-social';
import {
  HORIZON,
  WIDTH,
  afternoon,
  dawn,
  dusk,
  emoji,
  intro,
  laid,
  morning,
  night,
  noon,
  ride,
  sit,
  small,
  stall,
} from './scene-street';

/*
 * The carousel that greets a new user: one day in the city, from the first chai to the last kulfi, and a circle
 * of friends that grows. The pictures follow one another quickly, so the horizon, the light and the purple table
 * stay in their places. The lowest fifth stays calm: the yellow start button stands there.
 */

export const pictures: Picture[] = [
  intro(
    1,
    dawn,
    stall('#7520A1'),
    sit(104, cast.mira, { facing: 0.8, right: [30, -46], tilt: 3 }) +
      sit(258, cast.dev, { facing: -0.8, left: [-30, -46], mood: 'laugh', tilt: -3 }) +
      place(143, 522, chai(), 1.15) +
      place(219, 522, chai(), 1.15) +
      laid(
        [62, emoji('teapot', 66)],
        [148, samosa(), 1.2],
        [212, samosa(), 1.2],
        [180, samosa(), 1.3],
        [304, chai(false), 1.15],
      ),
    place(180, 160, bubble(104, 66, place(0, 0, heart(40)), 'left')) +
      sparkle(258, 128, 18) +
      sparkle(98, 186, 12),
  ),
  intro(
    2,
    morning,
    place(330, HORIZON + 40, palm(190, '#B07B4F', '#3FA34D')),
    sit(112, cast.amma, { facing: 0.6, left: [-8, -26], right: [44, -30], mood: 'savour' }) +
      sit(262, cast.mira, { facing: -0.8, left: [-20, -60], mood: 'laugh', tilt: -4 }) +
      laid([104, dosa(), 1.2], [270, idli(), 1.15]),
    place(112, 226, postCard(place(0, 4, dosa(), 0.56))) +
      place(250, 214, starBubble(3, 'right')) +
      place(306, 276, heart(26)),
  ),
  intro(
    3,
    morning,
    box(0, 556, WIDTH, 224, 0, '#7520A1') +
      box(0, 556, WIDTH, 12, 0, '#8F35BD') +
      line('M-14 634 H40 M92 634 H146 M198 634 H252 M304 634 H358', '#9A52C4', 5),
    place(188, 604, ride(), 1.34),
    line(
      'M64 232 C120 150 170 290 226 214 S 290 130 306 150',
      '#7520A1',
      4,
      'stroke-dasharray="1 11"',
    ) +
      place(64, 230, pin(52)) +
      place(196, 246, pin(44, blend('#FF7A8E', '#FF4561'), '#FFFFFF')) +
      place(306, 148, pin(60)),
  ),
  intro(
    4,
    noon,
    stall('#FF4561'),
    sit(66, cast.zoya, { facing: 0.7, right: [26, -20], mood: 'smile' }, 1.12) +
      sit(294, cast.dev, { facing: -0.7, left: [-26, -20], mood: 'savour' }, 1.12) +
      sit(180, cast.mira, { left: [-52, -30], right: [52, -30], mood: 'laugh' }, 1.14) +
      laid(
        [180, thali(), 1.6],
        [38, emoji('glass-of-milk', 50)],
        [324, emoji('glass-of-milk', 50)],
      ),
    place(180, 152, starBubble(5)),
  ),
  intro(
    5,
    noon,
    place(28, HORIZON + 40, palm(210, '#B07B4F', '#3FA34D')),
    sit(252, cast.arjun, { facing: -0.7, left: [-34, -24], mood: 'laugh' }) +
      sit(104, cast.tara, { facing: 0.8, right: [38, -62], left: [14, -54] }) +
      place(148, 492, phone('', true), 0.95, 6) +
      laid([226, steam(0, -70, 34) + handi(), 1.25], [70, emoji('green-salad', 62)]),
    place(122, 212, postCard(place(0, 8, handi(), 0.8), ['#E7D4F2', '#FFD7DD']), 1.1, -6) +
      place(230, 170, heart(44)) +
      place(270, 232, heart(26)) +
      place(226, 262, heart(18)),
  ),
  intro(
    6,
    afternoon,
    stall('#F9A119'),
    sit(180, cast.bhaiya, { left: [-34, -24], right: [34, -24], mood: 'laugh' }, 1.16) +
      sit(58, cast.rhea, { facing: 0.8, right: [16, -76], mood: 'savour' }, 1.1) +
      sit(304, cast.zoya, { facing: -0.8, left: [-16, -76], mood: 'laugh' }, 1.1) +
      place(78, 478, puri(), 1.1) +
      place(284, 478, puri(), 1.1) +
      laid([180, paniPuri(), 1.6], [62, paniPuri(), 0.9], [300, paniPuri(), 0.9]),
    place(104, 158, bubble(92, 60, small(paniPuri(), 0.66), 'left')) +
      place(252, 146, bubble(84, 54, heart(32), 'right')),
  ),
  intro(
    7,
    afternoon,
    place(326, HORIZON + 40, palm(230, '#A8743F', '#3FA34D')) +
      place(36, HORIZON + 44, palm(170, '#A8743F', '#5DBB4D')),
    sit(106, cast.dev, { facing: 0.7, right: [34, -92], mood: 'laugh' }) +
      sit(258, cast.tara, { facing: -0.7, left: [-18, -40], mood: 'smile' }) +
      laid(
        [180, vadaPav(), 1.3],
        [112, vadaPav(), 1.15],
        [248, vadaPav(), 1.15],
        [42, chai(), 1.15],
        [318, chai(), 1.15],
      ),
    place(
      186,
      214,
      listCard([small(vadaPav()), small(dosa(), 0.17), small(handi(), 0.24)]),
      1.16,
      4,
    ),
  ),
  intro(
    8,
    dusk,
    bulbs(-10, 236, 370, 252, 34, 11),
    sit(62, cast.mira, { facing: 0.7, right: [30, -24], mood: 'laugh' }, 1.06) +
      sit(298, cast.arjun, { facing: -0.7, left: [-30, -24], mood: 'smile' }, 1.06) +
      sit(180, cast.amma, { left: [-30, -18], right: [30, -18], mood: 'savour' }, 1.12) +
      laid([180, steam(0, -72, 36) + handi(), 1.4], [58, gulabJamun(), 1], [296, thali(), 0.7]),
    place(114, 160, bubble(92, 60, heart(34), 'left')) + place(250, 180, starBubble(3, 'right')),
  ),
  intro(
    9,
    night,
    stall('#573FE7') + bulbs(40, 296, 320, 296, 22, 9),
    sit(108, cast.rhea, { facing: 0.7, right: [28, -66], mood: 'savour' }) +
      sit(254, cast.dev, { facing: -0.7, left: [-28, -66], mood: 'laugh' }) +
      place(146, 502, kulfi(), 1.25, -8) +
      place(216, 502, kulfi('#FFB3C0', '#FF6F86'), 1.25, 8) +
      laid([180, gulabJamun(), 1.3], [62, gulabJamun(), 1.05], [300, emoji('shaved-ice', 62)]),
    tokens([
      [104, 166, 44],
      [176, 118, 62],
      [244, 176, 38],
      [300, 120, 28],
      [58, 108, 26],
    ]),
  ),
  intro(
    10,
    night,
    bulbs(-10, 244, 370, 244, 40, 9),
    sit(112, cast.tara, { facing: 0.4, left: [-20, -20] }, 0.96) +
      sit(248, cast.zoya, { facing: -0.4, mood: 'laugh' }, 0.94) +
      sit(46, cast.dev, { facing: 0.7, right: [20, -30], mood: 'laugh' }, 1.02) +
      sit(312, cast.rhea, { facing: -0.7, left: [-20, -30], mood: 'smile' }, 1.02) +
      sit(180, cast.mira, { left: [-40, -24], right: [40, -24], mood: 'laugh' }, 1.08) +
      laid(
        [180, thali(), 1.15],
        [52, paniPuri(), 0.95],
        [312, handi(), 0.95],

        [258, chai(false), 1],
      ),
    place(180, 150, mark(124, onPurple)) +
      sparkle(272, 108, 20) +
      sparkle(92, 190, 14) +
      place(284, 196, heart(26)) +
      place(74, 122, heart(20)),
  ),
];

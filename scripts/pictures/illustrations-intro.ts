import { emojiVector } from './material';
import { fileOf } from './manifest';
import type { Picture } from './picture';
import { blend, box, bubble, centred, confetti, heart, line, pin, place, scene, shadow, sparkle, steam } from './scene';
import { awning, bulbs, cloud, garland, palm, skyline, sun, table } from './scene-city';
import { chai, dosa, gulabJamun, handi, idli, kulfi, paniPuri, puri, samosa, thali, vadaPav } from './scene-food';
import { cast, person, type Look, type Pose } from './scene-people';
import { listCard, phone, postCard, starBubble, tokens } from './scene-social';
import { mark, onPurple } from './logo';

/*
 * The carousel that greets a new user: one day in the city, from the first chai to the last kulfi, and a circle
 * of friends that grows. The pictures follow one another quickly, so the horizon, the light and the purple table
 * stay in their places. The lowest fifth stays calm: the yellow start button stands there.
 */

const WIDTH = 360;
const HEIGHT = 780;
const HORIZON = 520;
const TABLE = 590;

interface Hour {
  sky: [top: string, bottom: string];
  sun: [x: number, y: number, r: number, colour: string];
  far: string;
  near: string;
  street: string;
  /** Share of the windows with light. */
  lit: number;
}

const dawn: Hour = { sky: ['#FFD9C2', '#FFF3DF'], sun: [108, 330, 46, '#FFB68A'], far: '#F9CDBB', near: '#F0B0A6', street: '#E9A398', lit: 0.15 };
const morning: Hour = { sky: ['#BFE3FF', '#FFF8E4'], sun: [262, 236, 40, '#FFE27A'], far: '#C6D6F7', near: '#A2B2E8', street: '#8F9FDB', lit: 0 };
const noon: Hour = { sky: ['#ADD7FF', '#EAF6FF'], sun: [180, 170, 42, '#FFF0A0'], far: '#B5CDF4', near: '#8FA9E4', street: '#7F98D6', lit: 0 };
const afternoon: Hour = { sky: ['#FFE49A', '#FFF6E1'], sun: [92, 236, 46, '#FFC64A'], far: '#FBDDA4', near: '#F2C077', street: '#E6AC62', lit: 0 };
const dusk: Hour = { sky: ['#B65CC9', '#FFB38F'], sun: [246, 372, 54, '#FFDE8A'], far: '#DF86B4', near: '#A84FA6', street: '#8C3D96', lit: 0.45 };
const night: Hour = { sky: ['#2A1149', '#7A3AA8'], sun: [282, 150, 30, '#FFF3C4'], far: '#5E2F8C', near: '#42206B', street: '#361858', lit: 0.6 };

function intro(number: number, hour: Hour, middle: string, front: string, floating: string): Picture {
  const stars = hour === night ? confetti([[40, 90, 5, '#FFFFFF'], [120, 60, 3, '#FFFFFF'], [200, 110, 3, '#FFFFFF'], [330, 70, 4, '#FBE84E'], [70, 200, 3, '#FFFFFF'], [320, 250, 3, '#FFFFFF']]) : '';
  return {
    key: `intro${number}`,
    file: fileOf(`intro${number}`),
    width: WIDTH,
    height: HEIGHT,
    // Ten of these are in memory at once: a little less than the usual density halves what they take.
    density: 2.4,
    draw: () =>
      scene(
        WIDTH,
        HEIGHT,
        box(0, 0, WIDTH, HEIGHT, 0, blend(...hour.sky)),
        stars,
        number === 10 ? sun(180, 150, 72, '#5B2A8C') : sun(...hour.sun),
        hour === night ? '' : cloud(60, 130, 34) + cloud(300, 96, 26, '#FFFFFF', 0.6),
        place(0, HORIZON, skyline(WIDTH, hour.far, hour.near, '#FBE84E', hour.lit, number)),
        box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, hour.street),
        middle,
        front,
        floating,
      ),
  };
}

/** The table in front, with its dishes at their distance from the left edge. */
const laid = (...dishes: [x: number, dish: string, scale?: number][]) =>
  place(0, TABLE, table(WIDTH, HEIGHT - TABLE, '#7520A1', '#8F35BD')) +
  dishes.map(([x, dish, scale]) => place(x, TABLE + 34, shadow(0, 0, 90) + dish, scale)).join('');

const sit = (x: number, look: Look, pose: Pose, scale = 1.3) => place(x, TABLE + 4, person(look, pose), scale);
const emoji = (name: string, size: number) => place(0, -size / 2, centred(size, emojiVector(name, size)));
const small = (dish: string, scale = 0.3) => place(0, 8, dish, scale);

function stall(colour: string): string {
  return (
    box(34, 250, 8, 340, 3, '#5B2A78') +
    box(318, 250, 8, 340, 3, '#5B2A78') +
    place(180, 226, awning(338, 62, colour)) +
    garland(42, 318, 304, 9, 30)
  );
}

/** Two friends on a scooter, driving to the left. */
function ride(): string {
  const leg = (x: number, colour: string) => line(`M${x} -72 L${x - 34} -62 L${x - 38} -26`, colour, 17) + line(`M${x - 38} -20 h-10`, '#FFFFFF', 11);
  return (
    shadow(0, 0, 250, 0.35) +
    place(52, -66, person({ ...cast.mira, hair: 'helmet', hairColour: '#FF4561' }, { facing: -0.7, left: [-44, -44], right: [46, -112], mood: 'laugh' }), 0.98) +
    place(0, -72, person({ ...cast.dev, hair: 'helmet', hairColour: '#FBE84E' }, { facing: -0.9, left: [-66, -34], right: [-50, -26], mood: 'smile' }), 0.98) +
    place(0, -98, centred(214, emojiVector('motor-scooter', 214))) +
    leg(26, '#1B3281')
  );
}

export const pictures: Picture[] = [
  intro(
    1,
    dawn,
    stall('#7520A1'),
    sit(104, cast.mira, { facing: 0.8, right: [30, -46], tilt: 3 }) +
      sit(258, cast.dev, { facing: -0.8, left: [-30, -46], mood: 'laugh', tilt: -3 }) +
      place(143, 542, chai(), 1.15) +
      place(219, 542, chai(), 1.15) +
      laid([62, emoji('teapot', 66)], [148, samosa(), 1.2], [212, samosa(), 1.2], [180, samosa(), 1.3], [304, chai(false), 1.15]),
    place(180, 160, bubble(104, 66, place(0, 0, heart(40)), 'left')) + sparkle(258, 128, 18) + sparkle(98, 186, 12),
  ),
  intro(
    2,
    morning,
    place(330, HORIZON + 40, palm(190, '#B07B4F', '#3FA34D')),
    sit(112, cast.amma, { facing: 0.6, left: [-8, -26], right: [44, -30], mood: 'savour' }) +
      sit(262, cast.mira, { facing: -0.8, left: [-20, -60], mood: 'laugh', tilt: -4 }) +
      laid([104, dosa(), 1.2], [270, idli(), 1.15]),
    place(112, 226, postCard(place(0, 4, dosa(), 0.56))) + place(250, 214, starBubble(3, 'right')) + place(306, 276, heart(26)),
  ),
  intro(
    3,
    morning,
    box(0, 576, WIDTH, 204, 0, '#7520A1') + box(0, 576, WIDTH, 12, 0, '#8F35BD') + line('M-14 652 H40 M92 652 H146 M198 652 H252 M304 652 H358', '#9A52C4', 5),
    place(188, 624, ride(), 1.34),
    line('M64 232 C120 150 170 290 226 214 S 290 130 306 150', '#7520A1', 4, 'stroke-dasharray="1 11"') +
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
      laid([180, thali(), 1.6], [38, emoji('glass-of-milk', 50)], [324, emoji('glass-of-milk', 50)]),
    place(180, 152, starBubble(5)),
  ),
  intro(
    5,
    noon,
    place(28, HORIZON + 40, palm(210, '#B07B4F', '#3FA34D')),
    sit(252, cast.arjun, { facing: -0.7, left: [-34, -24], mood: 'laugh' }) +
      sit(104, cast.tara, { facing: 0.8, right: [38, -62], left: [14, -54] }) +
      place(148, 512, phone('', true), 0.95, 6) +
      laid([226, steam(0, -70, 34) + handi(), 1.25], [70, emoji('green-salad', 62)]),
    place(122, 212, postCard(place(0, 8, handi(), 0.8), ['#E7D4F2', '#FFD7DD']), 1.1, -6) + place(230, 170, heart(44)) + place(270, 232, heart(26)) + place(226, 262, heart(18)),
  ),
  intro(
    6,
    afternoon,
    stall('#F9A119'),
    sit(180, cast.bhaiya, { left: [-34, -24], right: [34, -24], mood: 'laugh' }, 1.16) +
      sit(58, cast.rhea, { facing: 0.8, right: [16, -76], mood: 'savour' }, 1.1) +
      sit(304, cast.zoya, { facing: -0.8, left: [-16, -76], mood: 'laugh' }, 1.1) +
      place(78, 498, puri(), 1.1) +
      place(284, 498, puri(), 1.1) +
      laid([180, paniPuri(), 1.6], [62, paniPuri(), 0.9], [300, paniPuri(), 0.9]),
    place(104, 158, bubble(92, 60, small(paniPuri(), 0.66) , 'left')) + place(252, 146, bubble(84, 54, heart(32), 'right')),
  ),
  intro(
    7,
    afternoon,
    place(326, HORIZON + 40, palm(230, '#A8743F', '#3FA34D')) + place(36, HORIZON + 44, palm(170, '#A8743F', '#5DBB4D')),
    sit(106, cast.dev, { facing: 0.7, right: [34, -92], mood: 'laugh' }) +
      sit(258, cast.tara, { facing: -0.7, left: [-18, -40], mood: 'smile' }) +
      laid([180, vadaPav(), 1.3], [112, vadaPav(), 1.15], [248, vadaPav(), 1.15], [42, chai(), 1.15], [318, chai(), 1.15]),
    place(186, 214, listCard([small(vadaPav()), small(dosa(), 0.17), small(handi(), 0.24)]), 1.16, 4),
  ),
  intro(
    8,
    dusk,
    bulbs(-10, 250, 370, 270, 34, 11),
    sit(62, cast.mira, { facing: 0.7, right: [30, -24], mood: 'laugh' }, 1.06) +
      sit(298, cast.arjun, { facing: -0.7, left: [-30, -24], mood: 'smile' }, 1.06) +
      sit(180, cast.amma, { left: [-30, -18], right: [30, -18], mood: 'savour' }, 1.12) +
      laid([180, steam(0, -72, 36) + handi(), 1.4], [58, gulabJamun(), 1], [296, thali(), 0.7]),
    place(114, 160, bubble(92, 60, heart(34), 'left')) + place(250, 180, starBubble(3, 'right')),
  ),
  intro(
    9,
    night,
    stall('#573FE7') + bulbs(40, 316, 320, 316, 22, 9),
    sit(108, cast.rhea, { facing: 0.7, right: [28, -66], mood: 'savour' }) +
      sit(254, cast.dev, { facing: -0.7, left: [-28, -66], mood: 'laugh' }) +
      place(146, 522, kulfi(), 1.25, -8) +
      place(216, 522, kulfi('#FFB3C0', '#FF6F86'), 1.25, 8) +
      laid([180, gulabJamun(), 1.3], [62, gulabJamun(), 1.05], [300, emoji('shaved-ice', 62)]),
    tokens([[104, 166, 44], [176, 118, 62], [244, 176, 38], [300, 120, 28], [58, 108, 26]]),
  ),
  intro(
    10,
    night,
    bulbs(-10, 262, 370, 262, 40, 12),
    sit(112, cast.tara, { facing: 0.4, left: [-20, -20] }, 0.96) +
      sit(248, cast.zoya, { facing: -0.4, mood: 'laugh' }, 0.94) +
      sit(46, cast.dev, { facing: 0.7, right: [20, -30], mood: 'laugh' }, 1.02) +
      sit(312, cast.rhea, { facing: -0.7, left: [-20, -30], mood: 'smile' }, 1.02) +
      sit(180, cast.mira, { left: [-40, -24], right: [40, -24], mood: 'laugh' }, 1.08) +
      laid([180, thali(), 1.15], [52, paniPuri(), 0.95], [312, handi(), 0.95], [102, samosa(), 1], [258, chai(), 1]),
    place(180, 150, mark(124, onPurple)) + sparkle(272, 108, 20) + sparkle(92, 190, 14) + place(284, 196, heart(26)) + place(74, 122, heart(20)),
  ),
];

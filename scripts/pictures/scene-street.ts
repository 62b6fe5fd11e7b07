/*
 * Turns an hour of the day and some SVG fragments into an upright picture of 360 by 780 units.
 * `intro` stacks sky, skyline and street, then the fragments it is given; the strings are joined
 * in painting order, so later ones cover earlier ones. `laid`, `sit` and `stall` return fragments
 * already in picture coordinates, tied to the table's edge. `emoji` and `ride` draw around their
 * own origin and rely on `place` to bring them to their spot.
 */
import { fileOf } from './manifest';
import { emojiVector } from './material';
import type { Picture } from './picture';
import { blend, box, centred, confetti, line, place, scene, shadow } from './scene';
import { awning, cloud, garland, skyline, sun, table } from './scene-city';
import type { Look, Pose } from './scene-heads';
import { cast, person } from './scene-people';

/* The stage of the welcome carousel: the street at six hours of the day, the table before it, and who sits there. */

export const WIDTH = 360;
const HEIGHT = 780;
/**
 * Where the street begins: its box fills the 280 units from here to the lower edge, and the
 * skyline has its origin on this line.
 */
export const HORIZON = 500;
/**
 * Upper edge of the table. Dishes, sitters and the posts of the stall are all measured from it or
 * end on it, so `stall` has to change along with it.
 */
const TABLE = 570;

interface Hour {
  /**
   * Both need the form `#RRGGBB`: `blend` cuts off the first character and builds a gradient id
   * from the rest.
   */
  sky: [top: string, bottom: string];
  /**
   * Spread into `sun` in this order. A smaller y is higher: 330 at dawn, 170 at noon, 372 at dusk.
   */
  sun: [x: number, y: number, r: number, colour: string];
  far: string;
  near: string;
  street: string;
  /** Share of the windows with light. */
  lit: number;
}

export const dawn: Hour = {
  sky: ['#FFD9C2', '#FFF3DF'],
  sun: [108, 330, 46, '#FFB68A'],
  far: '#F9CDBB',
  near: '#F0B0A6',
  street: '#E9A398',
  lit: 0.15,
};
export const morning: Hour = {
  sky: ['#BFE3FF', '#FFF8E4'],
  sun: [262, 236, 40, '#FFE27A'],
  far: '#C6D6F7',
  near: '#A2B2E8',
  street: '#8F9FDB',
  lit: 0,
};
export const noon: Hour = {
  sky: ['#ADD7FF', '#EAF6FF'],
  sun: [180, 170, 42, '#FFF0A0'],
  far: '#B5CDF4',
  near: '#8FA9E4',
  street: '#7F98D6',
  lit: 0,
};
export const afternoon: Hour = {
  sky: ['#FFE49A', '#FFF6E1'],
  sun: [92, 236, 46, '#FFC64A'],
  far: '#FBDDA4',
  near: '#F2C077',
  street: '#E6AC62',
  lit: 0,
};
export const dusk: Hour = {
  sky: ['#B65CC9', '#FFB38F'],
  sun: [246, 372, 54, '#FFDE8A'],
  far: '#DF86B4',
  near: '#A84FA6',
  street: '#8C3D96',
  lit: 0.45,
};
/**
 * `intro` compares with this very object, so a copy with the same colours would get clouds and no
 * stars.
 */
export const night: Hour = {
  sky: ['#2A1149', '#7A3AA8'],
  sun: [282, 150, 30, '#FFF3C4'],
  far: '#5E2F8C',
  near: '#42206B',
  street: '#361858',
  lit: 0.4,
};

export function intro(
  number: number,
  hour: Hour,
  middle: string,
  front: string,
  floating: string,
): Picture {
  // `confetti` makes every third piece a sparkle, here the first and the fourth; the others are
  // dots with a radius of half their size, 1.5 units for a 3.
  const stars =
    hour === night
      ? confetti([
          [40, 90, 5, '#FFFFFF'],
          [120, 60, 3, '#FFFFFF'],
          [200, 110, 3, '#FFFFFF'],
          [330, 70, 4, '#FBE84E'],
          [70, 200, 3, '#FFFFFF'],
          [320, 250, 3, '#FFFFFF'],
        ])
      : '';
  return {
    key: `intro${number}`,
    file: fileOf(`intro${number}`),
    width: WIDTH,
    height: HEIGHT,
    // Ten of these are in memory at once: a little less than the usual density halves what they take.
    density: 2.4,
    // The SVG is put together only when `draw` is called. Picture 10 has its own large disc in
    // place of the hour's sun, whichever hour it gets.
    draw: () =>
      scene(
        WIDTH,
        HEIGHT,
        box(0, 0, WIDTH, HEIGHT, 0, blend(...hour.sky)),
        stars,
        number === 10 ? sun(180, 142, 72, '#5B2A8C') : sun(...hour.sun),
        hour === night ? '' : cloud(60, 130, 34) + cloud(300, 96, 26, '#FFFFFF', 0.6),
        place(0, HORIZON, skyline(WIDTH, hour.far, hour.near, '#FBE84E', hour.lit, number)),
        box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, hour.street),
        middle,
        front,
        place(0, -8, floating),
      ),
  };
}

/** The table in front, with its dishes at their distance from the left edge. */
export const laid = (...dishes: [x: number, dish: string, scale?: number][]) =>
  place(0, TABLE, table(WIDTH, HEIGHT - TABLE, '#7520A1', '#8F35BD')) +
  dishes.map(([x, dish, scale]) => place(x, TABLE + 34, shadow(0, 0, 90) + dish, scale)).join('');

/**
 * The origin of the person lies 4 units below the table's upper edge, at y 574.
 */
export const sit = (x: number, look: Look, pose: Pose, scale = 1.3) =>
  place(x, TABLE + 4, person(look, pose), scale);
/**
 * Lifts the centred emoji by half its size, so that it stands on the origin: at size 60 it reaches
 * from -60 to 0.
 */
export const emoji = (name: string, size: number) =>
  place(0, -size / 2, centred(size, emojiVector(name, size)));
export const small = (dish: string, scale = 0.3) => place(0, 8, dish, scale);

export function stall(colour: string): string {
  // The posts run from 230 to 570, down to the table's edge, and lie evenly around the middle at
  // 180.
  return (
    box(34, 230, 8, 340, 3, '#5B2A78') +
    box(318, 230, 8, 340, 3, '#5B2A78') +
    place(180, 206, awning(338, 62, colour)) +
    garland(42, 318, 284, 9, 30)
  );
}

/** Two friends on a scooter, driving to the left. */
export function ride(): string {
  // Thigh and shin bend towards the left, the way they drive; for x = 26 the knee is at -8 and the
  // shoe runs from -12 to -22.
  const leg = (x: number, colour: string) =>
    line(`M${x} -72 L${x - 34} -62 L${x - 38} -26`, colour, 17) +
    line(`M${x - 38} -20 h-10`, '#FFFFFF', 11);
  // The order makes the depth: the scooter covers the lower part of both friends, and the driver's
  // leg comes last to lie over the scooter.
  return (
    shadow(0, 0, 250, 0.35) +
    place(
      52,
      -66,
      person(
        { ...cast.mira, hair: 'helmet', hairColour: '#FF4561' },
        { facing: -0.7, left: [-44, -44], right: [46, -112], mood: 'laugh' },
      ),
      0.98,
    ) +
    place(
      0,
      -72,
      person(
        { ...cast.dev, hair: 'helmet', hairColour: '#FBE84E' },
        { facing: -0.9, left: [-42, -60], right: [-30, -58], mood: 'smile' },
      ),
      0.98,
    ) +
    place(0, -98, centred(214, emojiVector('motor-scooter', 214))) +
    leg(26, '#1B3281')
  );
}

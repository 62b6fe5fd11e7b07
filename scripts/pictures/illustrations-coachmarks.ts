/*
 * Composes three square scenes of 234 units: a map with a dotted route and pins, a person at a
 * counter with dishes and star bubbles, and a plate inside a nearly closed ring between two
 * portraits. Each call to picture takes a key, a width and a height, and then layers of SVG text
 * that are painted in order, so the backdrop leads and small accents end the list. Everything is
 * computed while the module loads.
 */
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
  circle,
  heart,
  line,
  pin,
  place,
  sparkle,
  within,
} from './scene';
import { counter } from './scene-city';
import { dosa, handi, paniPuri, thali, vadaPav } from './scene-food';
import { cast, person, portrait } from './scene-people';
import { star, starBubble } from './scene-social';

/* The three slides that explain how tracked restaurants become ratings and match scores. */

const RIM = 'stroke="#E2D2EC" stroke-width="1"';

/**
 * Coordinates inside a placed piece count from its own origin. The map on the first slide covers
 * -85 to 85, but its streets run from -90 to 90, so within has to cut them at the rounded edge.
 * The ring on the third slide has radius 64 around (117, 112). Its green arc starts at the top and
 * runs clockwise to (62, 79), about 301 of 360 degrees; it shares radius and stroke width with the
 * pale ring, so it covers that ring exactly.
 */
export const pictures: Picture[] = [
  picture(
    'coachmarkOne',
    234,
    234,
    place(117, 116, backdrop(226, 214, LILAC)),
    place(
      117,
      134,
      card(
        186,
        124,
        within(
          '<rect x="-85" y="-54" width="170" height="108" rx="10"/>',
          box(-85, -54, 170, 108, 0, '#EEF7EC') +
            box(-72, -44, 46, 32, 6, '#CDEBCB') +
            box(26, 14, 60, 44, 20, '#BFE3FF') +
            line('M-90 6 H90 M-12 -60 V60 M-90 44 L26 -60 M46 -60 L58 60', '#FFFFFF', 8),
        ) +
          line(
            'M-54 26 C-40 -14 -14 34 4 4 S 44 -26 60 -18',
            '#7520A1',
            3,
            'stroke-dasharray="1 7"',
          ),
        16,
      ),
    ),
    place(62, 160, pin(50, blend('#FF7A8E', '#FF4561'), '#FFFFFF')),
    place(121, 140, pin(66)),
    place(178, 116, pin(50, blend('#35C244', '#19A427'), '#FFFFFF')),
    place(121, 42, bubble(74, 46, place(0, 14, dosa(), 0.44), 'left')),
    place(42, 92, circle(0, 0, 15, '#FFFFFF', RIM) + place(0, 8, vadaPav(), 0.42)) +
      place(200, 48, circle(0, 0, 17, '#FFFFFF', RIM) + place(0, 10, handi(), 0.32)),
    sparkle(26, 52, 14, '#F9A119') + place(212, 92, heart(16)),
  ),
  picture(
    'coachmarkTwo',
    234,
    234,
    place(117, 116, backdrop(226, 214, CREAM)),
    place(117, 204, person(cast.rhea, { left: [-62, -60], right: [62, -60], mood: 'laugh' }), 0.9),
    place(50, 151, dosa(), 0.62) + place(184, 152, handi(), 0.72),
    place(117, 198, counter(200, 18)),
    place(46, 94, starBubble(2), 0.86) + place(190, 78, starBubble(3, 'right'), 0.78),
    place(117, 205, paniPuri(), 0.62) +
      sparkle(22, 40, 13, '#9A45C8') +
      place(118, 18, heart(18)) +
      circle(214, 104, 4, '#FF4561'),
  ),
  picture(
    'coachmarkThree',
    234,
    234,
    place(117, 116, backdrop(226, 214, PEACH)),
    circle(117, 112, 72, '#FFFFFF') +
      circle(117, 112, 64, 'none', 'stroke="#DDF1DD" stroke-width="13"') +
      line('M117 48 A64 64 0 1 1 62 79', '#19A427', 13),
    place(117, 134, thali(), 0.66),
    place(46, 176, portrait(50, cast.dev, '#E2C9F0', { mood: 'laugh' })) +
      place(188, 176, portrait(50, cast.mira, '#FFE27A', { mood: 'laugh' })),
    place(117, 186, circle(0, 0, 18, '#FFFFFF') + heart(26)),
    place(182, 52, circle(0, 0, 19, '#7520A1') + star(20)),
    sparkle(34, 62, 15, '#F9A119') +
      sparkle(212, 112, 12, '#9A45C8') +
      circle(52, 32, 4, '#FF4561'),
  ),
];

import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { mark, onPurple } from './logo';
import { DENSITY } from './picture';
import { blend, box, circle, confetti, glow, oval, place, scene, shadow } from './scene';
import { chai, handi, paniPuri, samosa, thali } from './scene-food';

/*
 * Draws what lies behind a post that somebody shares as a story: `npx tsx story.ts`. The product's website
 * has it, so the sandbox serves it. The post covers the middle.
 */

const WIDTH = 360;
const HEIGHT = 640;

const on = (x: number, y: number, dish: string, scale: number, width: number) =>
  shadow(x, y + 3, width) + place(x, y, dish, scale);

const story = scene(
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, 0, blend('#8F35BD', '#4A1069')),
  oval(180, 300, 290, 300, glow('#B86BDD'), 'opacity="0.7"'),
  circle(20, 112, 74, '#FBE84E', 'opacity="0.1"') +
    circle(352, 44, 96, '#FF4561', 'opacity="0.12"'),
  place(180, 62, mark(62, onPurple)),
  confetti([
    [62, 58, 9, '#FBE84E'],
    [96, 96, 7, '#FF8FA0'],
    [292, 70, 8, '#FDFDFA'],
    [262, 104, 8, '#FBE84E'],
    [324, 130, 7, '#FDFDFA'],
    [34, 148, 8, '#ADD7FF'],
  ]),
  // The table.
  oval(180, 690, 330, 150, '#FBE84E') + oval(180, 700, 330, 150, '#F7D221'),
  on(40, 592, samosa(), 1, 56) + on(62, 600, samosa(), 0.9, 50),
  on(322, 592, paniPuri(), 0.66, 76),
  on(98, 598, chai(), 0.72, 40),
  on(259, 600, handi(), 0.56, 76),
  on(180, 618, thali(), 0.74, 130),
);

const here = dirname(fileURLToPath(import.meta.url));
await sharp(Buffer.from(story), { density: 72 * DENSITY })
  .png({ compressionLevel: 9 })
  .toFile(join(here, '../../sandbox/pictures/cross_posting_template.png'));

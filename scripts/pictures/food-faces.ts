/*
 * Describes people as rows of data and draws each as a square SVG portrait on a coloured ground.
 * `woman` and `man` turn short argument lists into `Face` tuples, and `drawFaces` hands look and
 * pose to `person` and returns the drawing with its name and search words. Nothing is saved here;
 * the caller gets the SVG as text.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { blend, box, place, scene } from './scene';
import type { Look, Pose } from './scene-heads';
import { person } from './scene-people';

/* Photos that people of the sandbox have in their profiles. */

const { eggPlant, newYellow, offerColor, orange, blue, green } = colorPalette;
/**
 * Pairs of colours that `blend` gets as its two ends. Faces take them in turn by their position,
 * so the sixth has the first pair again.
 */
const grounds: [string, string][] = [
  ['#FFE9A6', '#FBD02E'],
  ['#E9D5F5', '#C79BE3'],
  ['#FFD6C9', '#FF9E86'],
  ['#CDEBD3', '#8CCB9A'],
  ['#CFE4FB', '#93BFEF'],
];

type Face = [name: string, words: string, look: Look, pose?: Pose];

/**
 * Works in two steps: the first call fixes the describing word, the second takes what differs from
 * person to person. `more` is spread last, so an entry in it would override the hair, skin or top
 * given before.
 */
const faceOf =
  (words: string) =>
  (
    name: string,
    hair: Look['hair'],
    skin: Look['skin'],
    top: string,
    more: Partial<Look> = {},
    pose: Pose = {},
  ): Face => [name, words, { hair, skin, top, ...more }, pose];
const woman = faceOf('woman');
const man = faceOf('man');

/**
 * The order decides the ground: a face put in the middle moves those after it on to the next pair
 * of colours, while one added at the end leaves the others as they are.
 */
const faces: Face[] = [
  woman('mira', 'long', 'tan', '#FBC02D', { wear: 'kurta', accent: offerColor }),
  man('dev', 'quiff', 'brown', eggPlant, { wear: 'tee' }, { facing: 1 }),
  woman('zoya', 'scarf', 'light', blue, { hairColour: '#FF8FA3', wear: 'kurta' }),
  man('arjun', 'turban', 'tan', '#FFF6E8', {
    hairColour: offerColor,
    wear: 'kurta',
    accent: orange,
    beard: true,
  }),
  woman('tara', 'curly', 'deep', offerColor, { wear: 'tee', glasses: true }, { mood: 'laugh' }),
  woman('amma', 'bun', 'brown', green, { hairColour: '#8F8892', wear: 'saree', accent: orange }),
  man('kabir', 'short', 'tan', '#1E6E6A', { beard: true }, { facing: -1 }),
  woman('rhea', 'braid', 'tan', green, { wear: 'kurta', accent: newYellow }),
  man('rohan', 'curly', 'brown', orange, { glasses: true }),
  woman(
    'anika',
    'long',
    'light',
    offerColor,
    { hairColour: '#5A2E1E', glasses: true },
    { facing: 1 },
  ),
  man('imran', 'quiff', 'light', '#573FE7', { beard: true }),
  woman('priya', 'bun', 'tan', eggPlant, { wear: 'saree', accent: newYellow }, { mood: 'laugh' }),
  man('vikram', 'short', 'deep', newYellow, {}, { mood: 'laugh' }),
  woman(
    'fatima',
    'scarf',
    'tan',
    '#1E6E6A',
    { hairColour: '#573FE7', wear: 'kurta' },
    { facing: -1 },
  ),
  man('harpreet', 'turban', 'light', '#573FE7', { hairColour: orange, beard: true, glasses: true }),
  woman('nisha', 'curly', 'brown', newYellow, {}, { tilt: -4 }),
  man('thomas', 'short', 'brown', green, { hairColour: '#8F8892', glasses: true, beard: true }),
  woman('meera', 'braid', 'deep', orange, { wear: 'saree', accent: eggPlant }),
  man('aditya', 'quiff', 'tan', offerColor, { glasses: true }, { facing: 1, tilt: 3 }),
  woman(
    'sana',
    'long',
    'brown',
    '#FFF6E8',
    { wear: 'kurta', accent: eggPlant },
    { mood: 'savour' },
  ),
  man('farhan', 'curly', 'light', eggPlant, { beard: true }, { mood: 'laugh' }),
  woman('lakshmi', 'bun', 'deep', offerColor, { wear: 'saree', accent: newYellow }),
  man('baba', 'short', 'tan', '#FFF6E8', {
    hairColour: '#D9D2DE',
    wear: 'kurta',
    accent: orange,
    glasses: true,
  }),
  woman('divya', 'long', 'deep', blue, { hairColour: '#3B1B2E' }, { facing: -1, mood: 'laugh' }),
];

/** Others who have the same face. */
const ALSO: Record<string, string[]> = { anika: ['ananya'], nisha: ['ishita'], kabir: ['neel'] };

/**
 * Width and height of the portrait in SVG units; the ground and the figure's place are reckoned
 * from it, but the figure's scale of 2.62 is not and would have to be changed along with it.
 */
export const SIZE = 400;

/**
 * The words start with the describing one, followed by the names from `ALSO`; a face without an
 * entry there has just the first. The figure's origin lies at 200 across and 480 down, 80 below
 * the lower edge, so the picture cuts off what is drawn near it.
 */
export function drawFaces(): { name: string; words: string[]; svg: string }[] {
  return faces.map(([name, words, look, pose], i) => ({
    name,
    words: [words, ...(ALSO[name] ?? [])],
    svg: scene(
      SIZE,
      SIZE,
      box(0, 0, SIZE, SIZE, 0, blend(...grounds[i % grounds.length]!)),
      place(SIZE / 2, SIZE * 1.2, person(look, pose), 2.62),
    ),
  }));
}

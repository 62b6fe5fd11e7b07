/*
 * Checks when a picture is copied before it is sent, to which format and with which resize.
 * Pictures drawn by sharp lie in a file system in memory, where their real bytes decide the plan.
 * The manipulator is a mock that converts nothing, so the tests see what it was asked for.
 */
import { manipulateAsync } from 'expo-image-manipulator';
import sharp from 'sharp';

import { contents } from '../files/filesInMemory';
import { pictureFormat } from './pictureFormat';
import { smallerCopy } from './smallerCopy';
import { LARGEST_SENT } from './types';

jest.mock('expo-file-system', () => jest.requireActual('../files/filesInMemory'));
jest.mock('expo-image-manipulator', () => ({
  manipulateAsync: jest.fn(async () => ({ uri: 'copy' })),
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
}));

// Some phones report the sides of a photo the wrong way round.
test.each([
  [3000, 4000, [{ resize: { height: 2000 } }]],
  [4000, 3000, [{ resize: { width: 2000 } }]],
])(
  'a photo of %s × %s keeps its proportions, whatever they are',
  async (width, height, actions) => {
    // Both photos have a share of 0.5: 3000 × 4000 becomes 1500 × 2000, of which only the height
    // is passed on.
    await smallerCopy({ uri: 'file:///a.jpg', width, height }, LARGEST_SENT);
    expect(manipulateAsync).toHaveBeenCalledWith('file:///a.jpg', actions, expect.anything());
  },
);

const SIDE = 8;

/** Some pattern, as moving pictures with another one for each moment. */
const draw = (moments = 1) => {
  // Moments lie below each other: two make 8 × 16 pixels, which `pageHeight` cuts into two.
  const height = SIDE * moments;
  // Every fourth value is alpha, so the pattern is partly transparent until `removeAlpha`.
  const pixels = Uint8Array.from({ length: SIDE * height * 4 }, (_, place) => (place * 7) % 251);
  return sharp(pixels, { raw: { width: SIDE, height, channels: 4, pageHeight: SIDE } });
};
const atHome = { IFD3: { GPSLatitude: '12/1 58/1 0/1', GPSLatitudeRef: 'N' } };

test('a picture that ends in zeros is looked into as fast as any', async () => {
  const png = new Uint8Array(await draw().png().toBuffer());
  const bytes = new Uint8Array(1_000_000);
  bytes.set(png);
  const read = jest.fn((start: number, length: number) => bytes.subarray(start, start + length));
  expect(pictureFormat(read)).toMatchObject({ isCommon: true, hasNotes: false });
  // Zeros read as empty pieces would move on by 12 bytes each, which makes some 83,000 reads for
  // this file.
  expect(read.mock.calls.length).toBeLessThan(20);
});

const pictures = {
  'a photo': draw().withExif(atHome).jpeg(),
  'a PNG with the place': draw().withExif(atHome).png(),
  'a PNG': draw().png(),
  'a WebP with the place': draw().removeAlpha().withExif(atHome).webp(),
  'a transparent WebP with the place': draw().withExif(atHome).webp(),
  'a WebP': draw().webp(),
  'a moving WebP with the place': draw(2).withExif(atHome).webp(),
  'a moving WebP': draw(2).webp(),
  'a GIF': draw(2).gif(),
};

// At 900 wide a picture fits the limits, so only its notes call for a copy; 4000 calls for a
// smaller one, except of moving pictures.
test.each([
  ['a photo', 900, 'jpeg'],
  ['a PNG with the place', 900, 'png'],
  ['a PNG', 900, 'as it is'],
  ['a PNG', 4000, 'png'],
  ['a WebP with the place', 900, 'jpeg'],
  ['a transparent WebP with the place', 900, 'png'],
  ['a WebP', 900, 'as it is'],
  ['a moving WebP with the place', 900, 'png'],
  ['a moving WebP', 4000, 'as it is'],
  ['a GIF', 4000, 'as it is'],
] as const)('%s, %i wide, is sent as: %s, whatever its name', async (kind, width, sent) => {
  const uri = 'file:///cache/a.png';
  contents.set(uri, new Uint8Array(await pictures[kind].toBuffer()));
  const copy = await smallerCopy({ uri, width, height: 900 }, LARGEST_SENT);
  // Without a plan the answer is an empty object, whose missing `mime` stands for no copy.
  expect(copy.mime ?? 'image/as it is').toBe(`image/${sent}`);
});

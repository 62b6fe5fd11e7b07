/*
 * Builds the pictures for ways to pay, a licence mark, places to share to and a tracked order, and
 * exports them as one list. Most marks are SVG strings put together while the module loads and
 * handed to drawn with a key and a size; the tracking icon is written out as a Picture because it
 * has to wait for its emoji. Marks that an icon set supplies are fetched by name, and the others
 * are spelled with the stroke letters. Within a picture the strings are painted in order, so each
 * ground comes before its mark.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { drawn } from './glyph';
import { at, emoji3d, icon, phosphor, svg } from './material';
import { fileOf } from './manifest';
import type { Picture } from './picture';

const { cardBlue, eggPlant, green, newLightGrey, newLightYellow, orange, pureWhite } = colorPalette;

/** Letters as strokes, 10 units tall; the marks below come in no icon set. */
const letters = {
  R: 'M0 10V0h3a2.9 2.9 0 0 1 0 5.8H0M3.2 5.8L5.9 10',
  U: 'M0 0v6.4a3.2 3.2 0 0 0 6.4 0V0',
  P: 'M0 10V0h3a3 3 0 0 1 0 6H0',
  I: 'M0 0v10',
  a: 'M4.8 3.6V10M4.8 6.8a2.4 3 0 1 0-4.8 0a2.4 3 0 1 0 4.8 0',
  f: 'M4 .2C2-.3 1.5 1 1.5 2.8V10M0 3.8h3.6',
  i: 'M0 3.8V10',
  s: 'M4 4.7C3.3 3.4.5 3.4.5 5.2c0 2 3.7 1.2 3.7 3.2c0 2.1-3.2 2-4.2.5',
  u: 'M0 3.6v4a2.3 2.3 0 0 0 4.6 0v-4M4.6 7.6V10',
  y: 'M0 3.6L2.6 9.5M5.2 3.6L2 12.8',
};

function word(
  text: [letter: keyof typeof letters, x: number][],
  x: number,
  y: number,
  scale: number,
  colour: string,
  slant = 0,
): string {
  // Each left offset counts in letter units, before scaling. In 'upi' the P has left 9.2 and scale
  // 0.95, so it starts 8.74 units after x, at 18.24.
  const strokes = text
    .map(([letter, left]) => `<path transform="translate(${left} 0)" d="${letters[letter]}"/>`)
    .join('');
  // The transforms apply from right to left: slant, then scale, then move. The negative skew
  // leaves the top of a letter in place and pulls its foot left, so a positive slant leans the
  // word to the right. The stroke is scaled too: 1.9 becomes about 1.3 at scale 0.68.
  return `<g transform="translate(${x} ${y}) scale(${scale}) skewX(${-slant})" fill="none" stroke="${colour}" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round">${strokes}</g>`;
}

/** Ways to pay stand below each other: each on a white card of one size. */
const payment = (key: string, ...content: string[]) =>
  drawn(
    key,
    40,
    26,
    `<rect x=".5" y=".5" width="39" height="25" rx="4.5" fill="${pureWhite}" stroke="${newLightGrey}"/>`,
    ...content,
  );

/**
 * The shape is 10 units tall, hence the division: a height of 7 gives scale 0.7. It reaches 2
 * units left of x before scaling, and the green part is painted second, so only a strip of orange
 * stays visible.
 */
const flag = (x: number, y: number, height: number) =>
  `<g transform="translate(${x} ${y}) scale(${height / 10})"><path d="M0 0l4 5l-6 5z" fill="${orange}"/><path d="M2.6 0l4 5l-6 5z" fill="${green}"/></g>`;

const payments = [
  payment('gpay', at(20, 13, 30, icon('logos', 'google-pay', 30))),
  payment(
    'upi',
    word(
      [
        ['U', 0],
        ['P', 9.2],
        ['I', 17.4],
      ],
      9.5,
      8.2,
      0.95,
      '#5B5B5B',
      10,
    ),
    flag(31, 8, 10),
  ),
  payment(
    'rupay',
    word(
      [
        ['R', 0],
        ['u', 8.2],
        ['P', 15.4],
        ['a', 22.8],
        ['y', 30],
      ],
      5.5,
      9,
      0.68,
      cardBlue,
      8,
    ),
    flag(32.6, 9.2, 7),
  ),
  payment('netbanking', at(20, 13, 19, phosphor('bank', 'regular', eggPlant, 19))),
  payment('addcards', at(20, 13, 19, phosphor('credit-card', 'regular', eggPlant, 19))),
];

/**
 * The letter i has no dot of its own. Its stem stands at 4 + 29 × 1.95 = 60.55, and the green leaf
 * fills the space above it, so the two must move together.
 */
const licence = drawn(
  'ImgFassai',
  70,
  30,
  word(
    [
      ['f', 0],
      ['s', 6.4],
      ['s', 13.4],
      ['a', 20.6],
      ['i', 29],
    ],
    4,
    5,
    1.95,
    cardBlue,
  ),
  `<path d="M58.5 9.5C57 5 60 2 66 1.5C66.5 6.5 63.5 9.8 58.5 9.5z" fill="${green}"/>`,
);

/** Where to share: white marks on discs in each service's own colour. */
const tile = (key: string, ground: string, mark: string) =>
  drawn(key, 48, 48, `<circle cx="24" cy="24" r="24" fill="${ground}"/>`, mark);
const service = (name: string) => at(24, 24, 24, icon('simple-icons', name, 24, pureWhite));
const own = (name: string) => at(24, 24, 26, phosphor(name, 'regular', eggPlant, 26));

/**
 * Both pictures that fill with url(#sunset) carry this definition themselves, since the reference
 * is resolved inside their own SVG. The centre and radius are fractions of the filled shape, so
 * one gradient fits the 48 disc and the 24 square alike.
 */
const sunset = `<defs><radialGradient id="sunset" cx=".3" cy="1.05" r="1.1"><stop offset=".1" stop-color="#FFDD55"/><stop offset=".4" stop-color="#FF543E"/><stop offset=".7" stop-color="#C837AB"/><stop offset="1" stop-color="#5B51D8"/></radialGradient></defs>`;

const shares = [
  tile('shareCopy', newLightYellow, own('link-simple')),
  tile('shareSms', newLightYellow, own('chat-circle-text')),
  tile('shareMore', newLightYellow, own('dots-three')),
  tile('shareWhatsapp', '#25D366', service('whatsapp')),
  // This one brings its own disc, with the letter cut out of it.
  tile('shareFacebook', pureWhite, icon('simple-icons', 'facebook', 48, '#0866FF')),
  tile('shareTwitter', '#000000', at(24, 24, 21, icon('simple-icons', 'x', 21, pureWhite))),
  drawn(
    'shareInstaPost',
    48,
    48,
    sunset,
    `<circle cx="24" cy="24" r="24" fill="url(#sunset)"/>`,
    service('instagram'),
  ),
  drawn(
    'instagramIcon',
    24,
    24,
    sunset,
    `<rect width="24" height="24" rx="6.5" fill="url(#sunset)"/>`,
    at(12, 12, 16, icon('simple-icons', 'instagram', 16, pureWhite)),
  ),
];

const track: Picture = {
  key: 'trackRestaurantIcon',
  file: fileOf('trackRestaurantIcon'),
  width: 32,
  height: 32,
  // The emoji is awaited here, so loading the module does not wait for it. The green disc and its
  // check follow the emoji in order to lie on top of it.
  draw: async () =>
    svg(
      32,
      32,
      await emoji3d('curry-rice', 32),
      `<circle cx="25.5" cy="25.5" r="6.5" fill="${green}" stroke="${pureWhite}" stroke-width="1.5"/>`,
      at(25.5, 25.5, 8, phosphor('check', 'bold', pureWhite, 8)),
    ),
};

export const pictures: Picture[] = [...payments, licence, ...shares, track];

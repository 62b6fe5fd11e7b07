import { colorPalette } from '../../src/core/tables/colors';

/*
 * The mark of the app: a round morsel with a bite taken out of it, which is a speech bubble as well. Its "m" is
 * drawn, so that no font is needed. Flat colours, so that it prints, shrinks and goes monochrome without loss.
 */

export const outline =
  'M5.18 -19.32 A20 20 0 0 0 -18.54 7.49 C-16.6 12.4 -17.2 16.8 -20.2 19.4 C-16 20.4 -11.9 19.6 -8.2 18.24 A20 20 0 0 0 19.32 -5.18 ' +
  'A4.7 4.7 0 0 1 11.24 -5.47 A4.7 4.7 0 0 1 5.47 -11.24 A4.7 4.7 0 0 1 5.18 -19.32Z';

export const letter =
  'M-11.6 9.4 V1.4 A4.7 4.7 0 0 1 -2.2 1.4 V9.4 M-2.2 1.4 A4.7 4.7 0 0 1 7.2 1.4 V9.4';

export interface LogoColours {
  morsel: string;
  /** Without a colour the letter is cut out. */
  letter?: string;
}

export const onPurple: LogoColours = {
  morsel: colorPalette.newYellow,
  letter: colorPalette.eggPlant,
};
export const onLight: LogoColours = {
  morsel: colorPalette.eggPlant,
  letter: colorPalette.newYellow,
};

/** The mark in a square of `size` units whose middle is the origin. */
export function mark(size: number, colours: LogoColours = onLight): string {
  const { morsel, letter: ink } = colours;
  const body = `<path d="${outline}" fill="${morsel}" stroke="${morsel}" stroke-width="1.4" stroke-linejoin="round"/>`;
  const stroke = (colour: string) =>
    `<path d="${letter}" fill="none" stroke="${colour}" stroke-width="4.6" stroke-linecap="round" stroke-linejoin="round"/>`;
  const drawing = ink
    ? body + stroke(ink)
    : `<mask id="letter" maskUnits="userSpaceOnUse" x="-24" y="-24" width="48" height="48"><rect x="-24" y="-24" width="48" height="48" fill="#fff"/>${stroke('#000')}</mask><g mask="url(#letter)">${body}</g>`;
  return `<g transform="scale(${size / 43})"><g transform="translate(0.7 -0.4)">${drawing}</g></g>`;
}

/** The mark on its own ground, as the phone shows the app; the middle is the origin, `share` the mark's part. */
export function tile(size: number, share = 0.68): string {
  return `<rect x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}" rx="${size * 0.23}" fill="${colorPalette.eggPlant}"/>${mark(size * share, onPurple)}`;
}

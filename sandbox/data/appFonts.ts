import { join } from 'node:path';

import sharp from 'sharp';

const FOLDER = join(__dirname, '../../assets/fonts');

/** Those of the app's fonts that the sandbox writes with, on its pages and in its pictures. */
export const appFonts = [
  'Poppins-Regular',
  'Poppins-SemiBold',
  'SofiaSans-Bold',
  'SofiaSans-ExtraBold',
] as const;

export const fontFile = (name: (typeof appFonts)[number]): string => join(FOLDER, `${name}.ttf`);

let known: Promise<unknown> | undefined;

/** Drawings find the fonts by their names after each has written a letter. */
export const learnFonts = (): Promise<unknown> =>
  (known ??= Promise.all(
    appFonts.map((font) =>
      sharp({ text: { text: 'a', font, fontfile: fontFile(font) } }).toBuffer(),
    ),
  ));

import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Dish } from './kitchen';

export type PictureKind =
  'dishes' | 'beside' | 'grounds' | 'cuisines' | 'banners' | 'logos' | 'people';

/** A drawn picture, and the words that it suits: for a dish all its names. */
export interface Master {
  kind: PictureKind;
  name: string;
  words: string[];
  file: string;
  /** What can be seen on a plate: with an egg, or with meat or fish, it stands for no dish without. */
  shows?: Dish[2];
  /** The table on which a dish looks best. */
  ground?: string;
  /** Sweets and drinks, and what goes beside them. */
  sweet?: boolean;
}

const FOLDER = join(__dirname, '../pictures');
/** What each of the scripts that draw has made. */
const LISTS = ['manifest.json', 'neighbours/manifest.json'].map((list) => join(FOLDER, list));

export const masters: readonly Master[] = LISTS.filter((list) => existsSync(list)).flatMap(
  (list) => JSON.parse(readFileSync(list, 'utf8')) as Master[],
);

export const mastersOf = (wanted: PictureKind): Master[] =>
  masters.filter(({ kind }) => kind === wanted);

const files = new Map<string, string>(
  masters
    .map(({ kind, name, file }) => [`${kind}/${name}`, join(FOLDER, file)] as const)
    .filter(([, file]) => existsSync(file)),
);

export const masterFile = (kind: string, name: string): string | undefined =>
  files.get(`${kind}/${name}`);

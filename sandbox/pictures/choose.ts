import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** One drawn picture; `words` are the names and cuisines that it can stand for, the best first. */
export interface Drawn {
  kind: 'dishes' | 'covers' | 'logos' | 'cuisines' | 'banners' | 'people';
  name: string;
  words: string[];
  file: string;
  /** The dishes that a cover shows. */
  shows?: string[];
}

export const drawn = JSON.parse(readFileSync(join(__dirname, 'manifest.json'), 'utf8')) as Drawn[];

const plain = (text: string) =>
  ` ${text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim()} `;

/** How well a picture fits: its longest word that the name contains, and then how much of the name it covers. */
function fit(name: string, { words, name: own }: Drawn): number {
  return Math.max(
    ...[own, ...words].map((word, i) => {
      const phrase = plain(word);
      if (phrase === name) return 1000 - i;
      return name.includes(phrase) ? phrase.length * 10 - i * 0.1 : 0;
    }),
  );
}

/** The file that suits a name best: "Chicken Dum Biryani" finds the picture of a chicken biryani. */
export function choosePicture(kind: string, name: string): string | undefined {
  const wanted = plain(name);
  let best: Drawn | undefined;
  let bestFit = 0;
  for (const candidate of drawn) {
    if (candidate.kind !== kind) continue;
    const value = fit(wanted, candidate);
    if (value > bestFit) [best, bestFit] = [candidate, value];
  }
  return best && join(__dirname, best.file);
}

/*
 * Writes the source of the app's image registry from the manifest: a getter for each picture, then
 * a loading function for each animation document. Keys are written without quotes, so they must be
 * valid property names.
 */
import { readFile, writeFile } from 'node:fs/promises';
import { animations, files } from './manifest';

const head = `import type { ImageRequireSource } from 'react-native';

// Written by \`npm --prefix scripts/pictures run draw\`: change \`scripts/pictures/manifest.ts\` instead.

/**
 * Loads an animation document when a player needs it: \`const { default: document } = await source()\`.
 * The documents are large, and most visits play none of them.
 */
export type AnimationSource = () => Promise<{ default: object }>;

type Image = ImageRequireSource;

/** Every packaged picture and animation. A picture's module runs when its key is first read. */
// prettier-ignore
export const imageRegistry = {
`;

export async function writeRegistry(target: string): Promise<void> {
  // Metro resolves `require` while bundling, so each path is written out in full. It climbs three
  // folders, so `target` must lie that deep.
  const pictures = [...files].map(
    ([key, file]) => `  get ${key}(): Image { return require('../../../assets/${file}'); },\n`,
  );
  const documents = animations.map(
    (key) =>
      `  ${key}: (() => import('../../../assets/animation/${key}.json')) as AnimationSource,\n`,
  );
  const text = head + pictures.join('') + documents.join('') + '};\n';
  const current = await readFile(target, 'utf8').catch(() => '');
  // An unchanged registry isn't written again, which keeps its modification time.
  if (current !== text) await writeFile(target, text);
}

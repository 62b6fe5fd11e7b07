/*
 * Renders the cards with Blender into a temporary folder, then turns each rendered file into a
 * WebP picture in the sandbox and prints its size. The old pictures are removed only after Blender
 * has finished, so a failed start leaves them in place.
 */
import { execFile } from 'node:child_process';
import { mkdir, mkdtemp, readdir, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import sharp from 'sharp';

/* Photographs the empty menu cards that the sandbox prints on: `npx tsx menuCards.ts`, with Blender at hand. */

const here = dirname(fileURLToPath(import.meta.url));
const target = join(here, '../../sandbox/pictures/menus');
const folder = await mkdtemp(join(tmpdir(), 'menus-'));
const script = ['--python', join(here, 'menuCards.py'), '--', folder, '24'];
// Blender's output is collected in memory, and Node ends the process once it passes `maxBuffer`,
// here 64 MiB.
await promisify(execFile)('blender', ['--background', '--factory-startup', ...script], {
  maxBuffer: 1 << 26,
});
await rm(target, { recursive: true, force: true });
await mkdir(target, { recursive: true });
for (const file of await readdir(folder)) {
  const { size } = await sharp(join(folder, file))
    .removeAlpha()
    .webp({ quality: 72, effort: 6, smartSubsample: true })
    .toFile(join(target, file.replace('.png', '.webp')));
  console.log(`${file}: ${Math.round(size / 1024)} kB`);
}
await rm(folder, { recursive: true });

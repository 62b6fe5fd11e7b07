/*
 * Collects the pictures of the modules beside it, checks their keys against the manifest, encodes
 * and saves the chosen ones, and writes the registry after that. Modules are handled one after
 * another, the pictures within one at the same time. Modules that don't load, pictures that fail
 * and keys that don't match are gathered in `problems`, so one run reports them together and ends
 * with exit code 1.
 */
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { writeContactSheet } from './contact-sheet';
import { animations, files } from './manifest';
import { DENSITY, type Frames, type Picture } from './picture';
import { writeRegistry } from './registry';

/*
 * Draws the pictures into `assets/`: all of them, or those whose key or module contains the given text
 * (`npm run draw -- icons-food`). Leaves a contact sheet for each module, and one of all, beside this file.
 */

const here = dirname(fileURLToPath(import.meta.url));
const assets = join(here, '../../assets');
/**
 * Without an argument this is empty, and since any text includes the empty one, everything is
 * chosen.
 */
const filter = (process.argv[2] ?? '').toLowerCase();
const problems: string[] = [];

async function modules(): Promise<Map<string, Picture[]>> {
  const found = new Map<string, Picture[]>();
  for (const file of (await readdir(here)).sort()) {
    if (!/^(icons|illustrations|animated).*\.ts$/.test(file)) continue;
    const name = file.replace(/\.ts$/, '');
    try {
      const { pictures } = (await import(`./${file}`)) as { pictures?: Picture[] };
      // Modules that match by name but export no `pictures` are passed over.
      if (pictures) found.set(name, pictures);
    } catch (error) {
      problems.push(`${file} does not load: ${String(error)}`);
    }
  }
  return found;
}

function raster(svg: string, density: number) {
  // At 72 dots per inch a unit of the SVG becomes one pixel, so a density of 3 turns 24 units into
  // 72 pixels.
  return sharp(Buffer.from(svg), { density: 72 * density, unlimited: true });
}

/** Flat pictures are smallest and sharpest without loss; rich ones only with it. */
async function webp(svg: string, density: number): Promise<Buffer> {
  const [exact, lossy] = await Promise.all([
    raster(svg, density).webp({ lossless: true, effort: 6 }).toBuffer(),
    raster(svg, density)
      .webp({ quality: 82, alphaQuality: 90, smartSubsample: true, effort: 6 })
      .toBuffer(),
  ]);
  // Up to 3000 bytes the exact version wins even if the lossy one is smaller. Above that it must
  // not be larger: 5000 against 4000 gives the lossy one.
  return exact.length <= Math.max(3000, lossy.length) ? exact : lossy;
}

async function gif({ frames, delay }: Frames, density: number): Promise<Buffer> {
  const drawn = await Promise.all(frames.map((frame) => raster(frame, density).png().toBuffer()));
  // The frames become the pages of one GIF, all with the same delay; a `loop` of 0 repeats it
  // without end.
  return sharp(drawn, { join: { animated: true } })
    .gif({ delay: frames.map(() => delay), loop: 0, effort: 10, dither: 0 })
    .toBuffer();
}

async function encode({ file, draw, density = DENSITY }: Picture): Promise<Buffer> {
  const drawing = await draw();
  // Frames go only into a .gif, and a single drawing never does: with that ending it falls through
  // to the error at the bottom.
  if (typeof drawing !== 'string') {
    if (!file.endsWith('.gif')) throw new Error('only a .gif holds frames');
    return gif(drawing, density);
  }
  if (file.endsWith('.webp')) return webp(drawing, density);
  if (file.endsWith('.png'))
    return raster(drawing, density).png({ compressionLevel: 9, palette: true }).toBuffer();
  throw new Error(`no way to write ${file}`);
}

async function drawInto(picture: Picture): Promise<Buffer | undefined> {
  try {
    // Encoding comes before writing, so a drawing that fails leaves the earlier file as it was.
    // The caller gets undefined and goes on with the others.
    const data = await encode(picture);
    const target = join(assets, picture.file);
    await mkdir(dirname(target), { recursive: true });
    await writeFile(target, data);
    return data;
  } catch (error) {
    problems.push(`${picture.key}: ${String(error)}`);
    return undefined;
  }
}

const drawnBy = new Map<string, string>();
const all: { picture: Picture; data: Buffer }[] = [];
for (const [name, pictures] of await modules()) {
  // Keys are noted before the filter applies, so a run for a few pictures doesn't report the rest
  // as missing.
  for (const { key, file } of pictures) {
    if (drawnBy.has(key)) problems.push(`${key} is drawn twice: ${drawnBy.get(key)}, ${name}`);
    drawnBy.set(key, name);
    if (files.has(key) && files.get(key) !== file)
      problems.push(`${key} belongs into ${files.get(key)}, not ${file}`);
  }
  const chosen = pictures.filter(
    ({ key }) => name.includes(filter) || key.toLowerCase().includes(filter),
  );
  // A module with nothing chosen keeps the contact sheet it has.
  if (chosen.length === 0) continue;
  const results = await Promise.all(
    chosen.map(async (picture) => ({ picture, data: await drawInto(picture) })),
  );
  const drawn = results.flatMap(({ picture, data }) => (data ? [{ picture, data }] : []));
  all.push(...drawn);
  await writeContactSheet(drawn, join(here, `contact-sheet-${name}.png`));
}

// Side by side, a picture that doesn't belong stands out.
if (!filter) await writeContactSheet(all, join(here, 'contact-sheet.png'));

const missing = [...files.keys()].filter((key) => !drawnBy.has(key));
if (missing.length > 0)
  problems.push(`${missing.length} keys without a drawing: ${missing.join(' ')}`);
/**
 * A folder that can't be read counts as empty, so its animations are reported as lacking instead
 * of ending the run.
 */
const documents = await readdir(join(assets, 'animation')).catch((): string[] => []);
const unmade = animations.filter((key) => !documents.includes(`${key}.json`));
if (unmade.length > 0) problems.push(`assets/animation lacks ${unmade.join(', ')} (.json)`);
await writeRegistry(join(here, '../../src/core/tables/images.ts'));

const bytes = all.reduce((sum, { data }) => sum + data.length, 0);
console.log(`${all.length} pictures drawn, ${Math.round(bytes / 1024)} kB`);
for (const problem of problems) console.error(`! ${problem}`);
// Setting the code instead of exiting at once lets the messages above be written out first.
process.exitCode = problems.length > 0 ? 1 : 0;

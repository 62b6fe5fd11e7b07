import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import sharp, { type Sharp } from 'sharp';
import { drawFaces } from './food-faces';
import { drawLogos } from './food-logos';

/*
 * Draws what the sandbox makes photos of: dishes, tables and what lies on them, cuisines, banners, logos and faces.
 * The food is modelled in `food/` and rendered by Blender (`apt-get install blender`, about half an hour on eight
 * cores). `npx tsx food.ts` draws everything; with `--from FOLDER` it takes the PNG files that lie there, and renders
 * only what is missing.
 */

const folders = {
  dish: 'dishes',
  beside: 'beside',
  ground: 'grounds',
  cuisine: 'cuisines',
  banner: 'banners',
  logo: 'logos',
  face: 'people',
} as const;

interface Entry {
  kind: keyof typeof folders;
  name: string;
  words: string[];
}

const here = dirname(fileURLToPath(import.meta.url));
const target = join(here, '../../sandbox/pictures');
const run = promisify(execFile);

function blender(...rest: string[]) {
  const script = join(here, 'food/render.py');
  const options = ['--background', '--factory-startup', '--python', script, '--', ...rest];
  return run('blender', options, { maxBuffer: 1 << 26 });
}

const isCutOut = ({ kind }: Entry) => kind === 'dish' || kind === 'beside';

/** Rays for each pixel, and size in percent. Dishes are many and need few; what lies beside them is shown larger. */
const qualityOf = ({ kind }: Entry): string =>
  kind === 'dish' ? '8 100' : kind === 'beside' ? '16 150' : '24 100';

async function render(folder: string, entries: Entry[]): Promise<void> {
  const workers = 6;
  const shares = new Map<string, string[]>();
  entries.forEach((entry, index) => {
    const key = `${qualityOf(entry)} ${index % workers}`;
    shares.set(key, [...(shares.get(key) ?? []), `${entry.kind}/${entry.name}`]);
  });
  const work = [...shares].map(([key, names]) => [folder, ...key.split(' ').slice(0, 2), ...names]);
  const next = async (): Promise<void> => {
    const share = work.shift();
    if (!share) return;
    await blender(...share);
    await next();
  };
  await Promise.all(Array.from({ length: workers / 2 }, next));
}

const pngOf = (folder: string, { kind, name }: Entry) => join(folder, `${kind}-${name}.png`);

const fileOf = ({ kind, name }: Entry) => `${folders[kind]}/${name}.webp`;

/** The smallest file that still looks good. */
async function write(entry: Entry, picture: Sharp, limit: number): Promise<number> {
  for (const quality of [76, 70, 62]) {
    const data = await picture
      .clone()
      .webp({ quality, alphaQuality: 76, effort: 6, smartSubsample: true })
      .toBuffer();
    if (data.length > limit && quality > 62) continue;
    await writeFile(join(target, fileOf(entry)), data);
    return data.length;
  }
  return 0;
}

const given = process.argv.indexOf('--from');
const folder = given > 0 ? process.argv[given + 1]! : await mkdtemp(join(tmpdir(), 'food-'));
const { stdout } = await blender('list');
const food = JSON.parse(/^LIST (.*)$/m.exec(stdout)![1]!) as Entry[];
await render(
  folder,
  food.filter((entry) => !existsSync(pngOf(folder, entry))),
);

for (const name of Object.values(folders)) {
  await rm(join(target, name), { recursive: true, force: true });
  await mkdir(join(target, name), { recursive: true });
}

const entries: Entry[] = [];
let bytes = 0;
for (const entry of food) {
  const file = pngOf(folder, entry);
  if (!existsSync(file)) {
    console.error(`! ${entry.kind} ${entry.name} was not rendered`);
    process.exitCode = 1;
    continue;
  }
  const drawn = isCutOut(entry) ? sharp(file).trim({ threshold: 3 }) : sharp(file).removeAlpha();
  const picture = drawn.modulate({ saturation: 1.08 }).linear([1.04, 1.04, 1.04], [-2, -2, -2]);
  bytes += await write(entry, picture, entry.kind === 'banner' ? 75_000 : 45_000);
  entries.push(entry);
}
for (const [kind, pictures] of [
  ['logo', drawLogos()],
  ['face', drawFaces()],
] as const) {
  for (const { svg, ...rest } of pictures) {
    const entry: Entry = { kind, ...rest };
    bytes += await write(entry, sharp(Buffer.from(svg)), 20_000);
    entries.push(entry);
  }
}

const lines = entries.map((entry) => {
  const kind = folders[entry.kind];
  return `  ${JSON.stringify({ ...entry, kind, file: fileOf(entry) })}`;
});
await writeFile(join(target, 'manifest.json'), `[\n${lines.join(',\n')}\n]\n`);
console.log(`${entries.length} pictures, ${Math.round(bytes / 1024)} kB`);

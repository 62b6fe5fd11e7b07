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
 * Draws what the sandbox serves as photos: dishes, restaurant covers and logos, cuisines, banners and faces.
 * The food is modelled in `food/` and rendered by Blender (`apt-get install blender`, about half an hour on eight
 * cores). `npx tsx food.ts` draws everything; `npx tsx food.ts --from FOLDER` takes PNG files that are rendered already.
 */

const folders = {
  dish: 'dishes',
  cover: 'covers',
  cuisine: 'cuisines',
  banner: 'banners',
  logo: 'logos',
  face: 'people',
} as const;

interface Entry {
  kind: keyof typeof folders;
  name: string;
  words: string[];
  /** The dishes that a cover shows. */
  shows?: string[];
}

const here = dirname(fileURLToPath(import.meta.url));
const target = join(here, '../../sandbox/pictures');
const run = promisify(execFile);

function blender(...rest: string[]) {
  const script = join(here, 'food/render.py');
  const options = ['--background', '--factory-startup', '--python', script, '--', ...rest];
  return run('blender', options, { maxBuffer: 1 << 26 });
}

async function render(folder: string, entries: Entry[]): Promise<void> {
  const workers = 3;
  const shares = Array.from({ length: workers }, (_, i) =>
    entries.filter((_, n) => n % workers === i).map(({ kind, name }) => `${kind}/${name}`),
  );
  await Promise.all(shares.map((share) => blender(folder, '24', '100', ...share)));
}

const fileOf = ({ kind, name }: Entry) => `${folders[kind]}/${name}.webp`;

/** The smallest file that still looks good. */
async function write(entry: Entry, picture: Sharp, limit: number): Promise<number> {
  for (const quality of [76, 70, 62]) {
    const data = await picture
      .clone()
      .webp({ quality, effort: 6, smartSubsample: true })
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
if (given < 0) await render(folder, food);

for (const name of Object.values(folders)) {
  await rm(join(target, name), { recursive: true, force: true });
  await mkdir(join(target, name), { recursive: true });
}

const entries: Entry[] = [];
let bytes = 0;
for (const entry of food) {
  const file = join(folder, `${entry.kind}-${entry.name}.png`);
  if (!existsSync(file)) {
    console.error(`! ${entry.kind} ${entry.name} was not rendered`);
    process.exitCode = 1;
    continue;
  }
  const picture = sharp(file).removeAlpha().modulate({ saturation: 1.08 }).linear(1.04, -2);
  bytes += await write(
    entry,
    picture,
    entry.kind === 'cover' || entry.kind === 'banner' ? 75_000 : 45_000,
  );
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

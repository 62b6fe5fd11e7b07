import { mkdir, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright';
import { photographDish, photographTable } from '../../sandbox/rules/pages/foodPhotos';
import { toMp4 } from './videos/mp4';
import { scenes, type Scene } from './videos/scenes';

/*
 * Films the sandbox's short videos: Chromium moves over photos of food, adds steam and what else it takes, and
 * encodes the frames as H.264. `npx tsx videos.ts` films all of them in a minute.
 */

interface Filmed {
  width: number;
  height: number;
  framesPerSecond: number;
  frames: { data: string; isKey: boolean }[];
  description: string;
  still: string;
}

const here = dirname(fileURLToPath(import.meta.url));
const target = join(here, '../../sandbox/pictures/videos');
const bytes = (text: string) => Buffer.from(text, 'base64');

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
});
const page = await browser.newPage();
// Pages may encode videos only where nobody listens in, and the own machine counts as such.
await page.route('http://localhost/', (route) =>
  route.fulfill({ contentType: 'text/html', body: '<title>Film</title>' }),
);
await page.goto('http://localhost/');
await page.addScriptTag({ path: join(here, 'videos/film.js') });

async function film(scene: Scene): Promise<Filmed> {
  const shown = await Promise.all(
    scene.pictures.map((name) =>
      name.includes('~') ? photographTable(name) : photographDish(name),
    ),
  );
  const addresses = shown.map((photo) => `data:image/png;base64,${photo!.toString('base64')}`);
  return page.evaluate(
    ([one, files]) =>
      (window as unknown as { filmScene(...args: unknown[]): Promise<Filmed> }).filmScene(
        one,
        files,
      ),
    [scene, addresses] as const,
  );
}

await rm(target, { recursive: true, force: true });
await mkdir(target, { recursive: true });
for (const scene of scenes) {
  const filmed = await film(scene);
  const file = toMp4({
    ...filmed,
    description: bytes(filmed.description),
    frames: filmed.frames.map(({ data, isKey }) => ({ data: bytes(data), isKey })),
  });
  await writeFile(join(target, `${scene.name}.mp4`), file);
  await writeFile(join(target, `${scene.name}.webp`), bytes(filmed.still));
  console.log(`${scene.name}: ${Math.round(file.length / 1024)} kB`);
}
await browser.close();

import sharp from 'sharp';

import { masterFile } from '../data/masters';
import { text, type Query } from '../http/query';
import { hash } from '../random';
import type { Feature } from '../sandbox';

const LARGEST = 1600;
const KEPT = 800;
/** The app asks in points; a phone's screen has two or three pixels for each. */
const PIXELS_PER_POINT = 2;

const cache = new Map<string, Promise<Buffer>>();

/** What stands for a picture that nobody has drawn yet. */
function softGround(name: string): Buffer {
  const hue = hash(name) % 360;
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="900">
    <defs><linearGradient id="g" x2="1" y2="1">
      <stop stop-color="hsl(${hue},70%,84%)"/><stop offset="1" stop-color="hsl(${(hue + 45) % 360},65%,68%)"/>
    </linearGradient></defs>
    <rect width="1200" height="900" fill="url(#g)"/>
    <circle cx="${300 + (hash(name) % 600)}" cy="450" r="330" fill="#fff" opacity=".16"/>
  </svg>`);
}

function side(query: Query, ...keys: string[]): number | undefined {
  const points = Number(keys.map((key) => text(query, key)).find(Boolean));
  return points > 0 ? Math.min(LARGEST, Math.ceil(points * PIXELS_PER_POINT)) : undefined;
}

/** Plays the image CDN: each picture at the size that the app asks for. */
export const pictures: Feature = async (app) => {
  app.get<{ Params: { kind: string; name: string }; Querystring: Query }>(
    '/pictures/:kind/:name',
    async ({ params, query }, reply) => {
      const name = params.name.replace(/\.\w+$/, '');
      const [width, height] = [side(query, 'w', 'width'), side(query, 'h', 'height')];
      const key = [params.kind, name, width, height].join('/');
      let picture = cache.get(key);
      if (!picture) {
        if (cache.size >= KEPT) cache.delete(cache.keys().next().value!);
        picture = sharp(masterFile(params.kind, name) ?? softGround(name))
          .resize({
            width: width ?? (height ? undefined : LARGEST / 2),
            height,
            withoutEnlargement: true,
          })
          .webp({ quality: 80 })
          .toBuffer();
        cache.set(key, picture);
        picture.catch(() => cache.delete(key));
      }
      return reply
        .type('image/webp')
        .header('cache-control', 'public, max-age=3600')
        .send(await picture);
    },
  );
};

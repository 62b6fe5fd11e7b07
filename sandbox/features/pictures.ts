/*
 * Serves pictures as WebP at the size asked for, and payment logos in the format of their file
 * name. A picture request is boiled down to a kind, a bare name and two sides in pixels, which
 * form the key of a shared cache. On a miss, masterOf finds or draws the full-size master and
 * sharp shrinks it. Names without a picture of their own mostly end in a coloured ground derived
 * from the name. Logos take a separate route and skip the cache.
 */
import sharp from 'sharp';

import { masterFile } from '../data/masters';
import { drawOrderIcon } from '../data/orderIcons';
import { drawLogo } from '../data/paymentLogos';
import { videoFile } from '../data/videos';
import { text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import { hash } from '../random';
import { drawCollage } from '../rules/pages/collage';
import { photographDish, photographTable } from '../rules/pages/foodPhotos';
import { photographMenu } from '../rules/pages/menuPhotos';
import type { Feature } from '../sandbox';

/**
 * Limits each side asked for, in pixels. Half of it is the width when a request names no side.
 */
const LARGEST = 1600;
const KEPT = 800;
/** The app asks in points; a phone's screen has two or three pixels for each. */
const PIXELS_PER_POINT = 2;

/**
 * Holds promises, not finished pictures, so requests that arrive while one is being drawn wait for
 * the same work.
 */
const cache = new Map<string, Promise<Buffer>>();

/** What stands for a picture that nobody has drawn yet. */
function softGround(name: string): Buffer {
  // The hash ties the look to the name, so a name keeps its colours. The second hue wraps round
  // the circle: 350 gives (350 + 45) % 360 = 35.
  const hue = hash(name) % 360;
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="900">
    <defs><linearGradient id="g" x2="1" y2="1">
      <stop stop-color="hsl(${hue},70%,84%)"/><stop offset="1" stop-color="hsl(${(hue + 45) % 360},65%,68%)"/>
    </linearGradient></defs>
    <rect width="1200" height="900" fill="url(#g)"/>
    <circle cx="${300 + (hash(name) % 600)}" cy="450" r="330" fill="#fff" opacity=".16"/>
  </svg>`);
}

/** Banners are drawn wider than the app shows them: their ground goes on above and below. */
const banner = (master: Buffer | string): Promise<Buffer> =>
  sharp(master).extend({ top: 71, bottom: 71, extendWith: 'mirror' }).toBuffer();

/** A dish on a pale card that leaves room for a title. */
async function card(name: string): Promise<Buffer> {
  // Only the part before "~" picks the dish, while the whole name picks the colour. "soup~1" and
  // "soup~2" show the same dish on grounds that may differ.
  const dish = await sharp(masterFile('dishes', name.split('~')[0]!) ?? softGround(name))
    .resize(290, 220, { fit: 'inside' })
    .png()
    .toBuffer({ resolveWithObject: true });
  const background = CARD_COLORS[hash(name) % CARD_COLORS.length]!;
  // The size is known only after fitting, so the place follows from it. A dish of 290 by 200 lands
  // at left 20 and top 126: its right edge runs 10 pixels over the card, and its foot stays 10
  // above the bottom.
  const [left, top] = [310 - dish.info.width, 326 - dish.info.height];
  return sharp({ create: { width: 300, height: 336, channels: 3, background } })
    .composite([{ input: dish.data, left, top }])
    .png()
    .toBuffer();
}

const CARD_COLORS = ['#FCF3CF', '#E3F4E6', '#FBE3E4', '#E4EEFB', '#F1E6F8'];

/**
 * Goes to drawCollage as an argument, so that a collage can ask for the masters of other kinds.
 */
async function masterOf(kind: string, name: string): Promise<Buffer | string> {
  if (kind === 'cards') return card(name);
  if (kind === 'menus') return photographMenu(name);
  if (kind === 'collages') return drawCollage(name, masterOf);
  if (kind === 'dishes') return (await photographDish(name)) ?? softGround(name);
  if (kind === 'covers') return (await photographTable(name)) ?? softGround(name);
  // An order name without an icon falls through to the files, and then to the soft ground.
  const icon = kind === 'orders' && drawOrderIcon(name);
  if (icon) return icon;
  const file = kind === 'videos' ? videoFile(name, 'webp') : masterFile(kind, name);
  const master = file ?? softGround(name);
  return kind === 'banners' ? banner(master) : master;
}

/**
 * The first key with a value wins. 100 points become 200 pixels, and 900 become 1800, cut to 1600.
 * Missing, zero, negative or unreadable values give undefined, since NaN > 0 is false.
 */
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
      // Built from the limited pixels, so 800 and 900 points share one entry. The extension is
      // gone by now and makes no difference either.
      const key = [params.kind, name, width, height].join('/');
      let picture = cache.get(key);
      if (!picture) {
        // A Map lists its keys in the order they were added, so the oldest entry leaves, even if
        // it was asked for a moment ago.
        if (cache.size >= KEPT) cache.delete(cache.keys().next().value!);
        picture = masterOf(params.kind, name).then((master) =>
          sharp(master)
            .resize({
              width: width ?? (height ? undefined : LARGEST / 2),
              height,
              withoutEnlargement: true,
            })
            .webp({ quality: 80 })
            .toBuffer(),
        );
        cache.set(key, picture);
        // A failed drawing must not stay, or each later request would get the same error. Those
        // already waiting still receive it.
        picture.catch(() => cache.delete(key));
      }
      return reply
        .type('image/webp')
        .header('cache-control', 'public, max-age=3600')
        .send(await picture);
    },
  );

  /** Logos of ways to pay, each in the format that its name promises. */
  app.get<{ Params: { file: string } }>('/payments/:file', async ({ params }, reply) => {
    const logo = drawLogo(params.file);
    if (!logo) throw notFound('This logo');
    reply.header('cache-control', 'public, max-age=3600');
    if (params.file.endsWith('.svg')) return reply.type('image/svg+xml').send(logo);
    // 216 is three times the usual 72 dots per inch, so the logo is drawn three times as large.
    // JPEG has no transparency, hence the white ground.
    const picture = sharp(Buffer.from(logo), { density: 216 }).flatten({ background: '#fff' });
    return params.file.endsWith('.png')
      ? reply.type('image/png').send(await picture.png().toBuffer())
      : reply.type('image/jpeg').send(await picture.jpeg({ quality: 90 }).toBuffer());
  });
};

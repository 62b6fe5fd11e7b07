/*
 * Puts encoded pictures into one large PNG, as tiles with key, size and weight written below.
 * `writeContactSheet` has the tiles made side by side and lays them out in rows; `tile` picks a
 * frame, asks `groundFor` for a ground that lets it stand out, and centres it above its label.
 */
import sharp from 'sharp';
import type { Picture } from './picture';

interface Drawn {
  picture: Picture;
  data: Buffer;
}

const TILE = 170;
const BOX = 144;
const COLUMNS = 10;

/** White pictures show on a dark ground only. */
async function groundFor(data: Buffer): Promise<string> {
  const { data: pixels } = await sharp(data)
    .resize(48, 48, { fit: 'inside' })
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Points count by their opacity, so clear ones don't darken the mean: a white sign on nothing
  // comes to 255 and gets the dark ground. An entirely clear picture has no weight and stays on
  // white.
  let light = 0;
  let weight = 0;
  for (let i = 0; i < pixels.length; i += 4) {
    light += ((pixels[i]! + pixels[i + 1]! + pixels[i + 2]!) / 3) * pixels[i + 3]!;
    weight += pixels[i + 3]!;
  }
  return weight > 0 && light / weight > 225 ? '#3a3340' : '#ffffff';
}

async function tile({ picture, data }: Drawn): Promise<Buffer> {
  // A moving picture shows a frame from its midst: many begin with nothing.
  const { pages = 1 } = await sharp(data).metadata();
  // Of 30 frames this takes number 18, counted from 0; a still picture has one page and gives 0.
  const image = await sharp(data, { page: Math.floor(pages * 0.6) })
    .resize(BOX, BOX, { fit: 'inside', withoutEnlargement: true })
    .png()
    .toBuffer();
  const ground = await groundFor(data);
  const ink = ground === '#ffffff' ? '#555' : '#ddd';
  const label = `<text x="${TILE / 2}" y="${TILE + 6}" font-family="sans-serif" font-size="12" text-anchor="middle" fill="${ink}">${picture.key}</text>
    <text x="${TILE / 2}" y="${TILE + 20}" font-family="sans-serif" font-size="10" text-anchor="middle" fill="${ink}">${picture.width}×${picture.height}, ${(data.length / 1024).toFixed(1)} kB</text>`;
  const frame = `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE + 28}"><rect width="100%" height="100%" fill="${ground}" stroke="#ddd"/>${label}</svg>`;
  // Small pictures are not enlarged and long ones fill one side only, so the real size is read
  // back to centre them.
  const { width = 0, height = 0 } = await sharp(image).metadata();
  return sharp(Buffer.from(frame))
    .composite([
      {
        input: image,
        left: Math.round((TILE - width) / 2),
        top: Math.round((TILE - 12 - height) / 2),
      },
    ])
    .png()
    .toBuffer();
}

/** All pictures of a module side by side with their keys, to compare sizes, strokes and colours at a glance. */
export async function writeContactSheet(drawn: Drawn[], file: string): Promise<void> {
  const tiles = await Promise.all(drawn.map(tile));
  const rows = Math.ceil(tiles.length / COLUMNS);
  // With 23 tiles the sheet is 1700 wide and three rows of 198 high; the tile at index 12 lands at
  // 340 from the left and 198 from the top.
  await sharp({
    create: {
      width: Math.min(COLUMNS, tiles.length) * TILE,
      height: rows * (TILE + 28),
      channels: 3,
      background: '#eeeeee',
    },
  })
    .composite(
      tiles.map((input, i) => ({
        input,
        left: (i % COLUMNS) * TILE,
        top: Math.floor(i / COLUMNS) * (TILE + 28),
      })),
    )
    .png()
    .toFile(file);
}

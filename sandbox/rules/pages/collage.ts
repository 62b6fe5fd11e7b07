import sharp from 'sharp';

import { findEatery } from '../../data/eateries';
import { notFound } from '../../http/refusal';

/** Where the pictures of a collage stand: one large, two beside it. */
const CELLS = [
  { left: 0, top: 0, width: 396, height: 400 },
  { left: 404, top: 0, width: 196, height: 196 },
  { left: 404, top: 204, width: 196, height: 196 },
] as const;

/** The address of what the first places of a list look like; with few of them, it is the first one's own picture. */
export function collagePicture(places: readonly number[]): string {
  const pictures = new Map(places.map((id) => [findEatery(id)?.picture ?? '', id]));
  pictures.delete('');
  if (pictures.size < CELLS.length) return [...pictures.keys()][0] ?? '';
  return `/pictures/collages/${[...pictures.values()].slice(0, CELLS.length).join('-')}.webp`;
}

/** Draws "71014-71002-9003"; `open` finds the picture of a place. */
export async function drawCollage(
  name: string,
  open: (kind: string, name: string) => Promise<Buffer | string>,
): Promise<Buffer> {
  const places = name.split('-').slice(0, CELLS.length);
  const cells = await Promise.all(
    places.map(async (id, index) => {
      const { left, top, width, height } = CELLS[index]!;
      const picture = findEatery(Number(id))?.picture;
      if (!picture) throw notFound('This collage');
      const [kind = '', file = ''] = picture.split('/').slice(-2);
      const input = await sharp(await open(kind, file.replace('.webp', '')))
        .resize(width, height)
        .toBuffer();
      return { input, left, top };
    }),
  );
  return sharp({ create: { width: 600, height: 400, channels: 3, background: '#fff' } })
    .composite(cells)
    .png()
    .toBuffer();
}

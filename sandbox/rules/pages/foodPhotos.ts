import sharp from 'sharp';

import { masterFile, mastersOf } from '../../data/masters';

/*
 * Sets tables and takes photos of them. A dish is drawn once, without a table. Its photo's number decides on what it
 * stands, what lies beside it, and from which side the light comes: numbers that follow each other look different.
 */

const grounds = mastersOf('grounds');
const beside = mastersOf('beside');
const dishes = new Map(mastersOf('dishes').map((dish) => [dish.name, dish]));

interface Placed {
  file: string;
  /** Where its middle is. */
  x: number;
  y: number;
  /** 1 is as it was drawn. */
  size: number;
}

interface Table {
  width: number;
  height: number;
  ground: string;
  /** From the back to the front. */
  things: readonly Placed[];
  mirrored: boolean;
}

/** The shadow of a dish is cut off where its drawing ends. Its last trace goes, so that nobody sees the cut. */
function endShadow(pixels: Buffer): void {
  for (let i = 3; i < pixels.length; i += 4) {
    const alpha = pixels[i]!;
    if (alpha < SOFT) pixels[i] = Math.max(0, ((alpha - TRACE) * SOFT) / (SOFT - TRACE));
  }
}

const TRACE = 24;
const SOFT = 96;

async function photograph({ width, height, ground, things, mirrored }: Table): Promise<Buffer> {
  const placed = await Promise.all(
    things.map(async ({ file, x, y, size }) => {
      const drawn = await sharp(file).metadata();
      const { data, info } = await sharp(file)
        .resize({
          width: Math.min(width, Math.round(drawn.width * size)),
          height: Math.min(height, Math.round(drawn.height * size)),
          fit: 'inside',
        })
        .raw()
        .toBuffer({ resolveWithObject: true });
      endShadow(data);
      return {
        input: data,
        // Given as a whole, `info` makes bright edges: its word `premultiplied` counts even where it is false.
        raw: { width: info.width, height: info.height, channels: info.channels },
        left: Math.round(x - info.width / 2),
        top: Math.round(y - info.height / 2),
      };
    }),
  );
  const table = await sharp(masterFile('grounds', ground))
    .resize(width, height, { fit: 'cover' })
    .composite(placed)
    .png({ compressionLevel: 0 })
    .toBuffer();
  return mirrored ? sharp(table).flop().toBuffer() : table;
}

/** Steps that lead through a whole list and never to a similar neighbour. */
const groundOf = (number: number): string => grounds[(number * 5) % grounds.length]?.name ?? '';

const SIDE = 640;
/** Corners where something small finds room. */
const CORNERS = [
  [104, 546],
  [546, 548],
  [548, 96],
  [96, 100],
] as const;

/** "butter-chicken~1014003": a dish, and the number of its photo. */
export async function photographDish(name: string): Promise<Buffer | undefined> {
  const [plate = '', number] = name.split('~');
  const dish = dishes.get(plate);
  const file = masterFile('dishes', plate);
  if (!dish || !file) return undefined;
  const seed = Number(number ?? 0);
  const { width = 1, height = 1 } = await sharp(file).metadata();
  const suiting = beside.filter(({ sweet }) => sweet === dish.sweet);
  const extras = [0, 1].map((turn): Placed => {
    const [x, y] = CORNERS[(seed + turn * (1 + (seed % 3))) % CORNERS.length]!;
    const { name: extra } = suiting[(seed * 3 + turn) % suiting.length]!;
    return { file: masterFile('beside', extra)!, x, y, size: 0.86 };
  });
  return photograph({
    width: SIDE,
    height: SIDE,
    ground: number === undefined ? dish.ground! : groundOf(seed),
    things: [
      ...extras,
      // The shadow falls to the right and to the front.
      { file, x: 340, y: 338, size: Math.min(640 / width, 560 / height, 1.4) },
    ],
    mirrored: seed % 2 === 1,
  });
}

const WIDE = { width: 960, height: 600 };
/** Where up to three dishes stand. The first is whole in square pictures, too; the edges cut the others. */
const SETTINGS: readonly (readonly Omit<Placed, 'file'>[])[] = [
  [
    { x: 480, y: 322, size: 1.06 },
    { x: 900, y: 150, size: 0.86 },
    { x: 60, y: 500, size: 0.8 },
  ],
  [
    { x: 490, y: 316, size: 1 },
    { x: 50, y: 160, size: 0.86 },
    { x: 915, y: 480, size: 0.86 },
  ],
  [
    { x: 485, y: 330, size: 1.1 },
    { x: 30, y: 330, size: 0.9 },
    { x: 940, y: 300, size: 0.9 },
  ],
];

/** "butter-chicken~garlic-naan~dal-makhani~1014": a table full of dishes, and the number of its photo. */
export async function photographTable(name: string): Promise<Buffer | undefined> {
  const parts = name.split('~');
  const seed = Number(parts.pop());
  const files = parts.map((plate) => masterFile('dishes', plate));
  const setting = SETTINGS[seed % SETTINGS.length]!;
  const things = files.flatMap((file, i) => (file && setting[i] ? [{ file, ...setting[i] }] : []));
  if (things.length === 0) return undefined;
  return photograph({
    ...WIDE,
    ground: groundOf(seed),
    things: things.reverse(),
    mirrored: seed % 4 > 1,
  });
}

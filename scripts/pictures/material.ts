import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import sharp from 'sharp';

/*
 * Raw material for pictures, as SVG fragments. Each fragment fills a square of `size` units whose top left
 * corner is the origin: put it in its place with `at()` or with a `<g transform>` of your own.
 */

interface IconSet {
  icons: Record<
    string,
    { body: string; width?: number; height?: number; left?: number; top?: number }
  >;
  aliases?: Record<string, { parent: string }>;
  width?: number;
  height?: number;
}

type SetName = 'fluent-emoji' | 'fluent-emoji-flat' | 'logos' | 'ph' | 'simple-icons';

const require = createRequire(import.meta.url);
const sets = new Map<SetName, IconSet>();
let copies = 0;

function iconSet(name: SetName): IconSet {
  let set = sets.get(name);
  if (!set) {
    set = require(`@iconify-json/${name}/icons.json`) as IconSet;
    sets.set(name, set);
  }
  return set;
}

/** Gradients and masks are found by id, so every copy of a drawing needs ids of its own. */
function withOwnIds(body: string): string {
  const ids = [...new Set([...body.matchAll(/\bid="([^"]+)"/g)].map((match) => match[1]!))];
  if (ids.length === 0) return body;
  const suffix = `-c${copies++}`;
  return body
    .replace(/\bid="([^"]+)"/g, `id="$1${suffix}"`)
    .replace(/url\(#([^)]+)\)/g, `url(#$1${suffix})`)
    .replace(/href="#([^"]+)"/g, `href="#$1${suffix}"`);
}

/** Any icon of an installed set, fitted into the square and centred in it. */
export function icon(setName: SetName, name: string, size: number, colour = '#1B1B1B'): string {
  const set = iconSet(setName);
  const found = set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? ''];
  if (!found) throw new Error(`${setName} has no "${name}"`);
  const width = found.width ?? set.width ?? 16;
  const height = found.height ?? set.height ?? 16;
  const scale = size / Math.max(width, height);
  const x = (size - width * scale) / 2 - (found.left ?? 0) * scale;
  const y = (size - height * scale) / 2 - (found.top ?? 0) * scale;
  const body = withOwnIds(found.body).replaceAll('currentColor', colour);
  return `<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`;
}

export type Weight = 'thin' | 'light' | 'regular' | 'bold' | 'fill' | 'duotone';

/** A line icon in one solid colour, for example `phosphor('house', 'fill', colorPalette.eggPlant, 24)`. */
export function phosphor(
  name: string,
  weight: Weight = 'regular',
  colour = '#1B1B1B',
  size = 24,
): string {
  return icon('ph', weight === 'regular' ? name : `${name}-${weight}`, size, colour);
}

/** A shaded emoji as a vector, sharp at any size: `emojiVector('pot-of-food', 120)`. */
export function emojiVector(name: string, size = 32): string {
  return icon('fluent-emoji', name, size);
}

/** The emoji's file name: its code points in lower-case hex, joined by "-". */
function codepointOf(nameOrCodepoint: string): string {
  if (/^[0-9a-f]{4,5}(-[0-9a-f]{4,5})*$/.test(nameOrCodepoint)) return nameOrCodepoint;
  const chars = require('@iconify-json/fluent-emoji-flat/chars.json') as Record<string, string>;
  const found = Object.keys(chars).filter((codepoint) => chars[codepoint] === nameOrCodepoint);
  if (found.length === 0) throw new Error(`No emoji is called "${nameOrCodepoint}"`);
  return found.sort((a, b) => a.length - b.length)[0]!;
}

const photos = new Map<string, Promise<string>>();

async function photo(nameOrCodepoint: string): Promise<string> {
  const codepoint = codepointOf(nameOrCodepoint);
  const folder = join(dirname(require.resolve('@lobehub/fluent-emoji-3d/package.json')), 'assets');
  const webp = await readFile(join(folder, `${codepoint}.webp`)).catch(() =>
    readFile(join(folder, `${codepoint}-fe0f.webp`)),
  );
  const png = await sharp(webp).png().toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
}

/**
 * A rendered 3D emoji, by name ('pizza') or code point ('1f355'). The source is 256 pixels wide and pictures
 * are drawn at three times their size, so above 85 units take `emojiVector` instead.
 */
export async function emoji3d(nameOrCodepoint: string, size: number): Promise<string> {
  let data = photos.get(nameOrCodepoint);
  if (!data) {
    data = photo(nameOrCodepoint);
    photos.set(nameOrCodepoint, data);
  }
  return `<image width="${size}" height="${size}" href="${await data}"/>`;
}

/** Puts a fragment of `size` units with its centre at (x, y), turned by `degrees` around that centre. */
export function at(x: number, y: number, size: number, fragment: string, degrees = 0): string {
  const turn = degrees ? `rotate(${degrees}) ` : '';
  return `<g transform="translate(${x} ${y}) ${turn}translate(${-size / 2} ${-size / 2})">${fragment}</g>`;
}

/** The whole picture around its fragments. */
export function svg(width: number, height: number, ...content: string[]): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content.join('')}</svg>`;
}

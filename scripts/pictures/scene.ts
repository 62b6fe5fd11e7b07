import { mark } from './logo';
import { fileOf } from './manifest';
import { at, svg } from './material';
import type { Picture } from './picture';

/*
 * Composing pieces that the illustrations share. Light falls from the top left in every picture; what stands
 * on the ground has a soft shadow.
 */

/**
 * A gradient from one colour to another, as a paint for `fill` or `stroke`: 90 runs from top to bottom, 0 from
 * left to right. `scene` adds the definitions that its content uses.
 */
export function blend(from: string, to: string, degrees = 90): string {
  return `url(#blend_${from.slice(1)}_${to.slice(1)}_${degrees})`;
}

/** A colour that fades out from the centre of its shape. */
export function glow(colour: string): string {
  return `url(#glow_${colour.slice(1)})`;
}

function definitions(content: string): string {
  const found = new Set(
    [...content.matchAll(/url\(#((?:blend|glow)_[^)]+)\)/g)].map((match) => match[1]!),
  );
  return [...found]
    .map((id) => {
      const [kind, from, to, degrees] = id.split('_');
      if (kind === 'glow') {
        return `<radialGradient id="${id}"><stop offset="0" stop-color="#${from}"/><stop offset="1" stop-color="#${from}" stop-opacity="0"/></radialGradient>`;
      }
      const angle = (Number(degrees) * Math.PI) / 180;
      const [x, y] = [Math.cos(angle) / 2, Math.sin(angle) / 2];
      return `<linearGradient id="${id}" x1="${0.5 - x}" y1="${0.5 - y}" x2="${0.5 + x}" y2="${0.5 + y}"><stop offset="0" stop-color="#${from}"/><stop offset="1" stop-color="#${to}"/></linearGradient>`;
    })
    .join('');
}

/** The whole picture, with the gradients that its pieces ask for. */
export function scene(width: number, height: number, ...content: string[]): string {
  const body = content.join('');
  return svg(width, height, `<defs>${definitions(body)}</defs>`, body);
}

/** A picture of the registry from its pieces. */
export function picture(key: string, width: number, height: number, ...content: string[]): Picture {
  return { key, file: fileOf(key), width, height, draw: () => scene(width, height, ...content) };
}

/** The soft grounds of pictures that stand on a white screen. */
export const LILAC = '#F0E3F7';
export const CREAM = '#FCF3C4';
export const PEACH = '#FFE9DC';

/** Moves, sizes and turns a fragment drawn around its own origin. */
export function place(x: number, y: number, fragment: string, scale = 1, degrees = 0): string {
  const turn = degrees ? ` rotate(${degrees})` : '';
  return `<g transform="translate(${x} ${y})${turn} scale(${scale})">${fragment}</g>`;
}

export function circle(x: number, y: number, r: number, fill: string, extra = ''): string {
  return `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${extra}/>`;
}

export function oval(
  x: number,
  y: number,
  rx: number,
  ry: number,
  fill: string,
  extra = '',
): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${extra}/>`;
}

export function box(
  x: number,
  y: number,
  width: number,
  height: number,
  r: number,
  fill: string,
  extra = '',
): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}" ${extra}/>`;
}

export function shape(d: string, fill: string, extra = ''): string {
  return `<path d="${d}" fill="${fill}" ${extra}/>`;
}

export function line(d: string, colour: string, width: number, extra = ''): string {
  return `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${extra}/>`;
}

/** The soft shadow below something that stands at (x, y). */
export function shadow(x: number, y: number, width: number, strength = 0.22): string {
  return oval(x, y, width / 2, width / 9, glow('#2A0B3C'), `opacity="${strength * 2}"`);
}

/** Keeps white things visible on white screens. */
const EDGE = '#E2D2EC';

/** The soft shadow below a card or a bubble: its outline, lower. */
function lifted(outline: (grow: number, drop: number) => string): string {
  return [6, 5, 4, 3, 2, 1]
    .map((step) => `<g opacity="0.025">${outline(step * 0.7, step * 0.9)}</g>`)
    .join('');
}

/** A white card with its middle at the origin. */
export function card(
  width: number,
  height: number,
  content: string,
  r = 12,
  fill = '#FFFFFF',
): string {
  const plate = (grow: number, drop: number, colour: string) =>
    box(
      -width / 2 - grow,
      -height / 2 - grow + drop,
      width + grow * 2,
      height + grow * 2,
      r + grow,
      colour,
    );
  return (
    lifted((grow, drop) => plate(grow, drop, '#2A0B3C')) +
    plate(0.8, 0, EDGE) +
    plate(0, 0, fill) +
    content
  );
}

/** A speech bubble with its middle at the origin; the tail points down at the given side. */
export function bubble(
  width: number,
  height: number,
  content: string,
  tail: 'left' | 'right' = 'left',
  fill = '#FFFFFF',
): string {
  const r = Math.min(height / 2, 22);
  const side = tail === 'left' ? -1 : 1;
  const foot = side * (width / 2 - r - 4);
  const outline = (grow: number, drop: number, colour: string) =>
    `<g transform="translate(0 ${drop})">${box(-width / 2 - grow, -height / 2 - grow, width + grow * 2, height + grow * 2, r + grow, colour)}${shape(
      `M${foot - side * 12} ${height / 2 - 4} Q${foot - side * 2} ${height / 2 + 12} ${foot + side * 8} ${height / 2 + 14} Q${foot + side * 4} ${height / 2 + 4} ${foot + side * 8} ${height / 2 - 8}Z`,
      colour,
    )}</g>`;
  return (
    lifted((grow, drop) => outline(grow, drop, '#2A0B3C')) +
    (fill === '#FFFFFF' ? outline(0.8, 0, EDGE) : '') +
    outline(0, 0, fill) +
    content
  );
}

let masks = 0;

/** Shows only the part of a fragment that lies within an outline. A mask, since clipped edges come out jagged. */
export function within(outline: string, content: string): string {
  const id = `within${masks++}`;
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-500" y="-500" width="1000" height="1000"><g fill="#fff">${outline}</g></mask><g mask="url(#${id})">${content}</g>`;
}

/** A soft, uneven round shape for things to stand before, its middle at the origin. */
export function backdrop(width: number, height: number, fill: string): string {
  return `<path transform="scale(${width / 200} ${height / 200})" fill="${fill}" d="M-8 -98 C38 -104 66 -78 84 -52 C106 -20 102 26 82 56 C62 88 20 100 -22 96 C-62 94 -92 68 -98 28 C-104 -12 -92 -44 -68 -68 C-50 -86 -34 -96 -8 -98Z"/>`;
}

export function heart(size: number, fill = blend('#FF7A8E', '#FF4561')): string {
  const s = size / 24;
  return shape(
    `M0 ${9 * s} C${-14 * s} ${-1 * s} ${-10 * s} ${-10 * s} ${-5 * s} ${-10 * s} C${-2 * s} ${-10 * s} 0 ${-8 * s} 0 ${-5.5 * s} C0 ${-8 * s} ${2 * s} ${-10 * s} ${5 * s} ${-10 * s} C${10 * s} ${-10 * s} ${14 * s} ${-1 * s} 0 ${9 * s}Z`,
    fill,
  );
}

/** A four-pointed sparkle. */
export function sparkle(x: number, y: number, size: number, fill = '#FBE84E'): string {
  const s = size / 2;
  return `<path transform="translate(${x} ${y})" fill="${fill}" d="M0 ${-s} Q${s * 0.16} ${-s * 0.16} ${s} 0 Q${s * 0.16} ${s * 0.16} 0 ${s} Q${-s * 0.16} ${s * 0.16} ${-s} 0 Q${-s * 0.16} ${-s * 0.16} 0 ${-s}Z"/>`;
}

/** Steam that rises from (x, y). */
export function steam(x: number, y: number, size = 24, colour = '#FFFFFF', opacity = 0.75): string {
  const wisp = (dx: number, h: number) =>
    line(
      `M${x + dx} ${y} q${-h * 0.22} ${-h * 0.25} 0 ${-h * 0.5} t0 ${-h * 0.5}`,
      colour,
      size * 0.13,
      `opacity="${opacity}"`,
    );
  return wisp(-size * 0.32, size * 0.8) + wisp(0, size * 1.1) + wisp(size * 0.32, size * 0.8);
}

/** The map pin of the app, its tip at the origin. */
export function pin(size: number, fill = blend('#9A45C8', '#7520A1'), dot = '#FBE84E'): string {
  const s = size / 40;
  return (
    shape(
      `M0 0 C${-5 * s} ${-9 * s} ${-14 * s} ${-14 * s} ${-14 * s} ${-26 * s} A${14 * s} ${14 * s} 0 0 1 ${14 * s} ${-26 * s} C${14 * s} ${-14 * s} ${5 * s} ${-9 * s} 0 0Z`,
      fill,
    ) + circle(0, -26 * s, 6 * s, dot)
  );
}

/** The token: a gold coin that carries the mark of the app. */
export function coin(size: number): string {
  const r = size / 2;
  return (
    circle(0, 0, r, blend('#F7C93E', '#D98B11', 60)) +
    circle(0, 0, r * 0.8, blend('#E9A51C', '#FFDC83', 60)) +
    circle(0, 0, r * 0.73, blend('#FFE38F', '#F4B92B', 60)) +
    mark(r * 0.98, { morsel: '#B86F07', letter: '#FFE38F' })
  );
}

/** Loose dots and sparkles around a picture, from a list of [x, y, size, colour]. */
export function confetti(pieces: [number, number, number, string][]): string {
  return pieces
    .map(([x, y, size, colour], i) =>
      i % 3 === 0 ? sparkle(x, y, size * 2, colour) : circle(x, y, size / 2, colour),
    )
    .join('');
}

/** A fragment of `material.ts` with its middle at the origin. */
export function centred(size: number, fragment: string, degrees = 0): string {
  return at(0, 0, size, fragment, degrees);
}

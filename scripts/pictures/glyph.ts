import { colorPalette } from '../../src/core/tables/colors';
import { fileOf } from './manifest';
import { at, phosphor, svg, type Weight } from './material';
import type { Picture } from './picture';
import { silhouette } from './silhouette';

const INK = colorPalette.black;

/** An icon of the one line set, and what it wears. */
export interface Glyph {
  icon: string;
  weight?: Weight;
  colour?: string;
  /** Side of the picture in points. */
  size?: number;
  /** Side of the icon within the picture; all of it unless there is a disc. */
  span?: number;
  /** Fills what the lines enclose. */
  face?: string;
  /** An icon whose filled form is the face, where the lines enclose too much, such as a lock's shackle. */
  faceOf?: string;
  /** Puts the hard black shadow of the main button behind the icon. */
  shadow?: boolean;
  /** A disc of this colour under the icon. */
  disc?: string;
  /** A line around the disc. */
  rim?: string;
}

function drawGlyph(glyph: Glyph): string {
  const { icon, weight, colour = INK, size = 24, face, faceOf, shadow, disc, rim } = glyph;
  const span = glyph.span ?? (disc ? size * 0.6 : size);
  const lines = phosphor(icon, weight, colour, span);
  const depth = shadow ? span / 14 : 0;
  const middle = size / 2 - depth / 2;
  const layers: string[] = [];
  if (disc) {
    const line = rim ? 1.4 : 0;
    const edge = rim ? `stroke="${rim}" stroke-width="${line}"` : '';
    layers.push(
      `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - line / 2 - 0.25}" fill="${disc}" ${edge}/>`,
    );
  }
  const filled = (fill: string) =>
    faceOf
      ? phosphor(faceOf, 'fill', fill, span)
      : `<g transform="scale(${span / 256})">${silhouette(lines, fill)}</g>`;
  if (shadow) layers.push(at(middle + depth, middle + depth, span, filled(INK)));
  if (face) {
    // The face ends under the line, or its edge would shine through the line's own.
    const inset = `<filter id="inset"><feMorphology operator="erode" radius="${span / 64}"/></filter>`;
    layers.push(`<defs>${inset}</defs>`);
    layers.push(at(middle, middle, span, `<g filter="url(#inset)">${filled(face)}</g>`));
  }
  layers.push(at(middle, middle, span, lines));
  return svg(size, size, ...layers);
}

/** Pictures from a table of key and icon. */
export function glyphs(table: Record<string, Glyph>): Picture[] {
  return Object.entries(table).map(([key, glyph]) => ({
    key,
    file: fileOf(key),
    width: glyph.size ?? 24,
    height: glyph.size ?? 24,
    draw: () => drawGlyph(glyph),
  }));
}

/** A picture drawn by hand. */
export function drawn(key: string, width: number, height: number, ...content: string[]): Picture {
  return { key, file: fileOf(key), width, height, draw: () => svg(width, height, ...content) };
}

/*
 * Draws a map tile as SVG from nothing but its zoom and numbers. The tile becomes a frame in world
 * units; streets, greens and names are laid out in those units and scaled to pixels at the end.
 * Each layer also covers a margin around the frame, since a shape that starts outside can reach
 * in.
 */
import { cities, localities } from '../data/places';
import { Random } from '../random';

/*
 * Everything is a function of the place on the world's map, so that a street leaves one tile where it enters the next.
 * The unit is a pixel of zoom 15, four to five metres.
 */
const TILE = 256;
const UNIT_ZOOM = 15;
const WORLD = TILE * 2 ** UNIT_ZOOM;

const GROUND = '#F5F2EB';
const PARK = '#D3E8C4';
const LAKE = '#BCDDF0';
const STREET = '#FFFFFF';
const AVENUE = '#FCE8A6';
const KERB = '#DDD6C8';
const NAME = '#5B5A57';

interface Frame {
  left: number;
  top: number;
  /** Units along one side of the tile. */
  size: number;
  /** Pixels for a unit. */
  scale: number;
}

/**
 * The parts are the seed, so two tiles that share a park draw the same one.
 */
const chance = (...parts: (string | number)[]) => new Random(parts.join('/')).next();

/** How far street `index` has wandered off its straight line at a place along it. */
const bend = (index: number, along: number, gap: number): number =>
  gap * 0.22 * Math.sin(along / (gap * 2.7) + index * 2.1) +
  gap * 0.12 * Math.sin(along / (gap * 0.9) + index * 4.7);

function streets({ left, top, size, scale }: Frame, gap: number): string {
  const paths: string[] = [];
  const step = size / 16;
  const run = (from: number, across: number, place: (along: number, off: number) => string) => {
    // A bend moves a street by up to 0.34 of the gap, so one whose straight line lies outside can
    // still cross the tile. Hence one more on either side.
    for (let index = Math.floor(from / gap) - 1; index * gap <= from + size + gap; index++) {
      const points: string[] = [];
      // Points 0 and 16 lie on the tile's edges; one more at each end keeps the line's ends out of
      // sight.
      for (let i = -1; i <= 17; i++) {
        // Measured on the world's map: point 16 of this tile has the same place, and so the same
        // bend, as point 0 of the next.
        const along = across + i * step;
        points.push(
          place(i * step * scale, (index * gap + bend(index, along, gap) - from) * scale),
        );
      }
      paths.push(`M${points.join('L')}`);
    }
  };
  run(top, left, (along, off) => `${along.toFixed(1)} ${off.toFixed(1)}`);
  // The same run with its coordinates swapped gives the streets from top to bottom.
  run(left, top, (along, off) => `${off.toFixed(1)} ${along.toFixed(1)}`);
  return paths.join('');
}

function greens({ left, top, size, scale }: Frame): string {
  const cell = 260;
  const spots: string[] = [];
  // A centre stays within its cell and no radius exceeds 110 units, so one extra ring of cells of
  // 260 is enough.
  for (let column = Math.floor(left / cell) - 1; column * cell < left + size + cell; column++) {
    for (let row = Math.floor(top / cell) - 1; row * cell < top + size + cell; row++) {
      // About one cell in six gets a green, and roughly a fifth of those are lakes.
      const luck = chance(column, row);
      if (luck > 0.16) continue;
      const spread = (what: string, from: number, to: number) =>
        (from + (to - from) * chance(column, row, what)) * scale;
      const numbers = {
        cx: (column * cell - left) * scale + spread('x', 0, cell),
        cy: (row * cell - top) * scale + spread('y', 0, cell),
        rx: spread('width', 50, 110),
        ry: spread('height', 35, 85),
      };
      const shape = Object.entries(numbers).map(([name, value]) => `${name}="${value.toFixed(1)}"`);
      spots.push(`<ellipse ${shape.join(' ')} fill="${luck < 0.035 ? LAKE : PARK}"/>`);
    }
  }
  return spots.join('');
}

function names({ left, top, size, scale }: Frame, zoom: number): string {
  const places =
    zoom >= 11
      ? localities
      : cities.map(({ name, localities: [first] }) => ({
          name,
          lat: first![2],
          lon: first![3],
        }));
  return places
    .map(({ name, lat, lon }) => {
      // The Web Mercator projection: latitude 0 gives a sine of 0 and lands at half of WORLD.
      const sine = Math.sin((lat * Math.PI) / 180);
      const x = (((lon + 180) / 360) * WORLD - left) * scale;
      const y = ((0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * WORLD - top) * scale;
      // Text is centred on its point, so a name up to half a tile outside is drawn too, and each
      // tile shows its part.
      const near = (value: number) => value > -TILE / 2 && value < size * scale + TILE / 2;
      return near(x) && near(y)
        ? `<text x="${x.toFixed(1)}" y="${y.toFixed(1)}">${name}</text>`
        : '';
    })
    .join('');
}

export function drawTile(zoom: number, x: number, y: number): string {
  // Zoom 14 has a scale of 0.5, so its tile spans 512 units; zoom 16 has 2 and spans 128.
  const scale = 2 ** (zoom - UNIT_ZOOM);
  const size = TILE / scale;
  const frame: Frame = { left: x * size, top: y * size, size, scale };
  // The kerb is drawn first and 1.5 pixels wider, which leaves 0.75 showing on each side.
  const line = (path: string, colour: string, width: number) =>
    `<path d="${path}" stroke="${KERB}" stroke-width="${width + 1.5}"/>` +
    `<path d="${path}" stroke="${colour}" stroke-width="${width}"/>`;
  const lanes = zoom >= 14 ? line(streets(frame, 64), STREET, Math.max(1.5, 5 * scale)) : '';
  const avenues = zoom >= 11 ? line(streets(frame, 430), AVENUE, Math.max(2, 9 * scale)) : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}" viewBox="0 0 ${TILE} ${TILE}">
<rect width="${TILE}" height="${TILE}" fill="${GROUND}"/>${zoom >= 12 ? greens(frame) : ''}
<g fill="none" stroke-linejoin="round">${lanes}${avenues}</g>
<g font-family="system-ui,sans-serif" font-size="13" font-weight="600" text-anchor="middle" fill="${NAME}" stroke="#FFF" stroke-width="3" paint-order="stroke">${names(frame, zoom)}</g></svg>`;
}

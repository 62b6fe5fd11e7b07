import { Random } from '../../random';
import type { Frame, Spot } from './worldMap';

/*
 * A city by rule: main roads run between knots that lie near the corners of a grid, and each quarter
 * between them has streets of its own that follow its sides. Everything is a function of the place in
 * the world, so that a street leaves one tile where it enters the next.
 */

/** Units from one main road to the next, about 1.2 kilometres. */
const QUARTER = 270;
/** Every so many main roads there is one for the traffic across the city. */
const HIGHWAY_EVERY = 4;

const chance = (...parts: (string | number)[]): number => new Random(parts.join('/')).next();

function knot(column: number, row: number): Spot {
  const off = (what: string) => (chance(column, row, what) - 0.5) * 0.5;
  return { x: (column + off('x')) * QUARTER, y: (row + off('y')) * QUARTER };
}

/** A curve through `from` and `to` that also bends towards the knots before and after them. */
function curve(before: Spot, from: Spot, to: Spot, after: Spot): (share: number) => Spot {
  const along = (axis: 'x' | 'y', t: number) => {
    const [a, b, c, d] = [before[axis], from[axis], to[axis], after[axis]];
    return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
  };
  return (share) => ({ x: along('x', share), y: along('y', share) });
}

const eastward = (column: number, row: number) =>
  curve(knot(column - 1, row), knot(column, row), knot(column + 1, row), knot(column + 2, row));
const southward = (column: number, row: number) =>
  curve(knot(column, row - 1), knot(column, row), knot(column, row + 1), knot(column, row + 2));

/** Places inside a quarter by their shares of the way from side to side. */
function quarter(column: number, row: number): (u: number, v: number) => Spot {
  const [north, south] = [eastward(column, row), eastward(column, row + 1)];
  const [west, east] = [southward(column, row), southward(column + 1, row)];
  const [nw, ne, sw, se] = [north(0), north(1), south(0), south(1)];
  return (u, v) => {
    const [n, s, w, e] = [north(u), south(u), west(v), east(v)];
    const on = (axis: 'x' | 'y') =>
      (1 - v) * n[axis] +
      v * s[axis] +
      (1 - u) * w[axis] +
      u * e[axis] -
      (1 - u) * ((1 - v) * nw[axis] + v * sw[axis]) -
      u * ((1 - v) * ne[axis] + v * se[axis]);
    return { x: on('x'), y: on('y') };
  };
}

/** Where the streets of a quarter lie between its sides, at uneven distances. */
function divide(column: number, row: number, side: string): number[] {
  const random = new Random(`${column}/${row}/${side}`);
  const count = random.whole(5, 9);
  return Array.from({ length: count + 1 }, (_, i) =>
    i === 0 || i === count ? i / count : (i + random.between(-0.22, 0.22)) / count,
  );
}

function* quartersIn({ left, top, size }: Frame): Generator<[column: number, row: number]> {
  const first = (from: number) => Math.floor(from / QUARTER) - 1;
  const last = (from: number) => Math.floor((from + size) / QUARTER) + 1;
  for (let column = first(left); column <= last(left); column++)
    for (let row = first(top); row <= last(top); row++) yield [column, row];
}

interface Block {
  corners: readonly Spot[];
  /** Streets along its northern and western side. */
  streets: readonly { line: number; spots: readonly Spot[] }[];
  isGarden: boolean;
  houses: () => Spot[][];
}

const quarters = new Map<string, readonly Block[]>();

/** A quarter is needed by several tiles, of each zoom, one soon after the other. */
function blocksOf(column: number, row: number): readonly Block[] {
  const key = `${column}/${row}`;
  let blocks = quarters.get(key);
  if (!blocks) {
    if (quarters.size > 400) quarters.clear();
    blocks = layOut(column, row, key);
    quarters.set(key, blocks);
  }
  return blocks;
}

function layOut(column: number, row: number, key: string): Block[] {
  const place = quarter(column, row);
  const [across, down] = [divide(column, row, 'across'), divide(column, row, 'down')];
  const random = new Random(key);
  const blocks: Block[] = [];
  for (let i = 0; i < across.length - 1; i++) {
    for (let j = 0; j < down.length - 1; j++) {
      const [u, v, toU, toV] = [across[i]!, down[j]!, across[i + 1]!, down[j + 1]!];
      const corners = [place(u, v), place(toU, v), place(toU, toV), place(u, toV)] as const;
      // Here and there a street ends at the next one, or a block is a garden.
      const [goesDown, goesAcross] = [random.chance(0.84), random.chance(0.84)];
      const isGarden = random.chance(0.04);
      const streets = [];
      if (i > 0 && goesDown)
        streets.push({ line: i, spots: [corners[0], place(u, (v + toV) / 2), corners[3]] });
      if (j > 0 && goesAcross)
        streets.push({ line: j, spots: [corners[0], place((u + toU) / 2, v), corners[1]] });
      const inBlock = (x: number, y: number) => place(u + (toU - u) * x, v + (toV - v) * y);
      const houses = () => (isGarden ? [] : build(new Random(`${key}/${i}/${j}`), inBlock));
      blocks.push({ corners, streets, isGarden, houses });
    }
  }
  return blocks;
}

function build(random: Random, place: (x: number, y: number) => Spot): Spot[][] {
  const [columns, rows] = [random.whole(2, 4), random.whole(2, 3)];
  // The streets' own width stays free.
  const at = (x: number, y: number) => place(0.12 + (0.76 * x) / columns, 0.12 + (0.76 * y) / rows);
  const houses: Spot[][] = [];
  for (let x = 0; x < columns; x++) {
    for (let y = 0; y < rows; y++) {
      const [toX, toY] = [x + random.between(0.6, 0.9), y + random.between(0.6, 0.9)];
      if (random.chance(0.88)) houses.push([at(x, y), at(toX, y), at(toX, toY), at(x, toY)]);
    }
  }
  return houses;
}

/** The pieces of road from crossing to crossing that lie between two places and a little around them. */
export function* roadsIn(a: Spot, b: Spot): Generator<{ spots: readonly Spot[]; isMain: boolean }> {
  const span = (axis: 'x' | 'y') =>
    [Math.min(a[axis], b[axis]), Math.max(a[axis], b[axis])].map((at) => Math.floor(at / QUARTER));
  const [[left, right], [top, bottom]] = [span('x'), span('y')] as [number[], number[]];
  for (let column = left! - 1; column <= right! + 1; column++) {
    for (let row = top! - 1; row <= bottom! + 1; row++) {
      for (const { streets } of blocksOf(column, row))
        for (const { spots } of streets) yield { spots, isMain: false };
      // Streets of the quarters on both sides end at a main road.
      const sides = [
        [eastward, divide(column, row, 'across'), divide(column, row - 1, 'across')],
        [southward, divide(column, row, 'down'), divide(column - 1, row, 'down')],
      ] as const;
      for (const [road, ...ends] of sides) {
        const at = road(column, row);
        const shares = [...new Set(ends.flat())].sort((one, other) => one - other);
        for (let i = 1; i < shares.length; i++)
          yield { spots: [at(shares[i - 1]!), at(shares[i]!)], isMain: true };
      }
    }
  }
}

const EIGHTHS = [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1];
const HALVES = [0, 0.5, 1];

/** The lines of a tile as SVG paths. The further up, the fewer of them. */
export function streetsIn(frame: Frame) {
  const { zoom, scale } = frame;
  const paths = { highways: '', mainRoads: '', streets: '', gardens: '', houses: '' };
  const draw = (kind: keyof typeof paths, spots: readonly Spot[], end = '') => {
    if (frame.shows(spots)) paths[kind] += `M${spots.map(frame.at).join('L')}${end}`;
  };
  const drawRoad = (line: number, way: () => (share: number) => Spot) => {
    const isHighway = line % HIGHWAY_EVERY === 0;
    if (isHighway || zoom >= 12)
      draw(isHighway ? 'highways' : 'mainRoads', (zoom >= 13 ? EIGHTHS : HALVES).map(way()));
  };
  if (zoom < 10) return paths;

  for (const [column, row] of quartersIn(frame)) {
    drawRoad(row, () => eastward(column, row));
    drawRoad(column, () => southward(column, row));
    if (zoom < 14) continue;
    const corners = [0, 1].flatMap((i) => [knot(column + i, row), knot(column + i, row + 1)]);
    if (!frame.shows(corners, 0.3 * QUARTER * scale)) continue;

    for (const block of blocksOf(column, row)) {
      if (!frame.shows(block.corners)) continue;
      for (const { line, spots } of block.streets)
        if (zoom >= 15 || line % 2 === 0) draw('streets', spots);
      if (block.isGarden) draw('gardens', block.corners, 'Z');
      if (zoom >= 16) for (const house of block.houses()) draw('houses', house, 'Z');
    }
  }
  return paths;
}

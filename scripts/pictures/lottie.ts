/*
 * Builds vector animations in the Lottie format from plain shapes, so that every player draws them. Times are frames,
 * angles degrees, sizes units of the canvas.
 */

type Vector = number[];
/**
 * With hold the value stays until the next key and then jumps, so it has no curve. spring runs
 * past its target, as its last handle lies at 1.25.
 */
type Ease = 'inOut' | 'out' | 'in' | 'linear' | 'hold' | 'spring';

/** A value, or its values over time: [frame, value, how it goes on from there]. */
export type Moving = number | Vector | Key[];
/**
 * The ease belongs to the stretch after its key, so on the last key it has no effect. Frames must
 * rise from key to key.
 */
export type Key = [frame: number, value: number | Vector, ease?: Ease];

/** Handles of the curve on the way to the next key: out of this one, into that one. */
const curves: Record<Exclude<Ease, 'hold'>, [number, number, number, number]> = {
  inOut: [0.45, 0, 0.55, 1],
  out: [0.16, 0.7, 0.4, 1],
  in: [0.6, 0, 0.84, 0.4],
  linear: [0.33, 0.33, 0.67, 0.67],
  spring: [0.2, 0.9, 0.45, 1.25],
};

const tidy = (value: number) => Math.round(value * 100) / 100;
const list = (value: number | Vector): Vector => (Array.isArray(value) ? value : [value]).map(tidy);

/**
 * Only the first item is looked at: [12, 12] is a point, [[0, 0], [72, 468]] a row of keys. An
 * empty array counts as a point.
 */
const isKeys = (value: Moving): value is Key[] => Array.isArray(value) && Array.isArray(value[0]);

/**
 * A fixed number stays a bare number, while values in keys become lists. [[0, 0, 'linear'], [100,
 * 100]] turns into s [0] at frame 0 with both handles, then s [100] at frame 100 without any.
 */
export function property(value: Moving): object {
  if (!isKeys(value)) return { a: 0, k: typeof value === 'number' ? tidy(value) : list(value) };
  const keys = value.map(([t, s, ease = 'inOut'], i) => {
    if (i === value.length - 1) return { t, s: list(s) };
    if (ease === 'hold') return { t, s: list(s), h: 1 };
    const [ox, oy, ix, iy] = curves[ease];
    return { t, s: list(s), o: { x: [ox], y: [oy] }, i: { x: [ix], y: [iy] } };
  });
  return { a: 1, k: keys };
}

export interface Place {
  at?: Moving;
  /** The point of the drawing that stands there and around which it turns. */
  anchor?: Vector;
  /** Per cent. */
  size?: Moving;
  turn?: Moving;
  /** Per cent. */
  seen?: Moving;
}

/**
 * Scale needs both axes: 84 becomes [84, 84], and single numbers within keys are doubled likewise.
 */
const both = (size: Moving): Moving => {
  if (typeof size === 'number') return [size, size];
  return isKeys(size)
    ? size.map(([t, s, e]): Key => [t, typeof s === 'number' ? [s, s] : s, e])
    : size;
};

function transform({ at = [0, 0], anchor = [0, 0], size = 100, turn = 0, seen = 100 }: Place) {
  return {
    o: property(seen),
    r: property(turn),
    p: property(at),
    a: property(anchor),
    s: property(both(size)),
  };
}

/**
 * The transform goes last in the list, where the format expects it. Shapes must come before the
 * fill or stroke that is to paint them.
 */
export const group = (place: Place, ...items: object[]): object => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...transform(place) }],
});

/**
 * The height counts only beside a width that is a number. A width given as a vector or as keys has
 * to carry both axes itself.
 */
export const ellipse = (width: Moving, height = width, at: Moving = [0, 0]): object => ({
  ty: 'el',
  d: 1,
  s: property(typeof width === 'number' ? [width, height as number] : width),
  p: property(at),
});

export const rectangle = (
  width: number,
  height: number,
  round = 0,
  at: Vector = [0, 0],
): object => ({
  ty: 'rc',
  d: 1,
  s: property([width, height]),
  p: property(at),
  r: property(round),
});

/**
 * Needs six hex digits after the sign; a short form such as #fff yields NaN. #F9A119 gives 0.98,
 * 0.63 and 0.1.
 */
function channels(colour: string): Vector {
  return [1, 3, 5].map((i) => tidy(parseInt(colour.slice(i, i + 2), 16) / 255));
}

export const fill = (colour: string, seen: Moving = 100): object => ({
  ty: 'fl',
  c: { a: 0, k: [...channels(colour), 1] },
  o: property(seen),
  r: 1,
});

/** From one colour at the first point to another at the second. */
export const blend = (from: string, to: string, start: Vector, end: Vector): object => ({
  ty: 'gf',
  o: property(100),
  r: 1,
  g: { p: 2, k: { a: 0, k: [0, ...channels(from), 1, ...channels(to)] } },
  s: property(start),
  e: property(end),
  t: 1,
});

export const stroke = (
  colour: string,
  width: Moving,
  round = true,
  seen: Moving = 100,
): object => ({
  ty: 'st',
  c: { a: 0, k: [...channels(colour), 1] },
  o: property(seen),
  w: property(width),
  lc: round ? 2 : 1,
  lj: 2,
});

/** Shows only the part of an outline between two percentages. */
export const trim = (start: Moving, end: Moving, turn: Moving = 0): object => ({
  ty: 'tm',
  s: property(start),
  e: property(end),
  o: property(turn),
  m: 1,
});

/**
 * The three lists run in step: the point v[n] has its handles in i[n] and o[n], measured from that
 * point and not from the canvas.
 */
interface Curve {
  i: Vector[];
  o: Vector[];
  v: Vector[];
  c: boolean;
}

/** Circular arcs as curves of at most a quarter turn. */
function arcTo(from: Vector, r: number, large: boolean, sweep: boolean, to: Vector): Vector[] {
  const [dx, dy] = [(to[0]! - from[0]!) / 2, (to[1]! - from[1]!) / 2];
  const half = Math.hypot(dx, dy);
  // A radius too short to span the two points grows to half their distance, as in SVG.
  const radius = Math.max(r, half);
  // Two circles of this radius pass through both points, and the flags choose the side on which
  // the centre lies. from and to must differ, since half is a divisor below.
  const off = Math.sqrt(Math.max(0, radius ** 2 - half ** 2)) * (large === sweep ? -1 : 1);
  const centre = [from[0]! + dx - (dy / half) * off, from[1]! + dy + (dx / half) * off];
  const start = Math.atan2(from[1]! - centre[1]!, from[0]! - centre[0]!);
  let angle = Math.atan2(to[1]! - centre[1]!, to[0]! - centre[0]!) - start;
  // The difference of the angles may run the wrong way round; a full turn added or taken off makes
  // its sign follow sweep.
  if (sweep && angle < 0) angle += 2 * Math.PI;
  if (!sweep && angle > 0) angle -= 2 * Math.PI;
  // The tiny subtraction keeps a quarter turn that comes out a hair too large from being cut in
  // two.
  const count = Math.ceil(Math.abs(angle) / (Math.PI / 2) - 1e-6);
  const step = angle / count;
  // The length of handle with which a cubic follows the circle: a quarter turn of radius 20 gives
  // about 11.05. A negative step makes it negative, which turns the handles round.
  const reach = (4 / 3) * Math.tan(step / 4) * radius;
  const point = (a: number, along = 0) => [
    centre[0]! + radius * Math.cos(a) - along * Math.sin(a),
    centre[1]! + radius * Math.sin(a) + along * Math.cos(a),
  ];
  return Array.from({ length: count }, (_, n) => {
    const [a, b] = [start + n * step, start + (n + 1) * step];
    return [...point(a, reach), ...point(b, -reach), ...point(b)];
  });
}

/** Path data with the commands M, L, H, V, C, Q, A (circles) and Z, all absolute. */
export function path(data: string): object[] {
  const curves_: Curve[] = [];
  let current: Curve | undefined;
  let at: Vector = [0, 0];
  const add = (out: Vector, into: Vector, to: Vector) => {
    // The previous point was stored with an empty handle, as its way out is known only now. at
    // keeps the unrounded position, so that rounding does not add up along the path.
    current!.o[current!.o.length - 1] = [out[0]! - at[0]!, out[1]! - at[1]!].map(tidy);
    current!.v.push(to.map(tidy));
    current!.i.push([into[0]! - to[0]!, into[1]! - to[1]!].map(tidy));
    current!.o.push([0, 0]);
    at = to;
  };
  const counts: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, Q: 4, A: 7, Z: 0 };
  for (const [, command = '', text = ''] of data.matchAll(/([A-Z])([^A-Z]*)/g)) {
    const numbers = (text.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    if (command === 'Z') {
      const { v, i, o } = current!;
      // If the path has already come back to its start, the doubled last point is dropped and its
      // incoming handle goes to the first. Otherwise closing draws a straight edge.
      const closes = Math.hypot(v[0]![0]! - at[0]!, v[0]![1]! - at[1]!) < 0.02 && v.length > 1;
      if (closes) {
        i[0] = i.pop()!;
        v.pop();
        o.pop();
      }
      current!.c = true;
      continue;
    }
    // Further sets of numbers repeat the command, and further pairs after M are lines. All end in
    // add: lines with handles of no length, Q with handles two thirds of the way to its control
    // point.
    for (let n = 0; n < numbers.length; n += counts[command]!) {
      const [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0, g = 0] = numbers.slice(
        n,
        n + counts[command]!,
      );
      if (command === 'M' && n === 0) {
        at = [a, b];
        current = { i: [[0, 0]], o: [[0, 0]], v: [at.map(tidy)], c: false };
        curves_.push(current);
      } else if (command === 'M' || command === 'L') add(at, [a, b], [a, b]);
      else if (command === 'H') add(at, [a, at[1]!], [a, at[1]!]);
      else if (command === 'V') add(at, [at[0]!, a], [at[0]!, a]);
      else if (command === 'C') add([a, b], [c, d], [e, f]);
      else if (command === 'Q')
        add(
          [at[0]! + (2 / 3) * (a - at[0]!), at[1]! + (2 / 3) * (b - at[1]!)],
          [c + (2 / 3) * (a - c), d + (2 / 3) * (b - d)],
          [c, d],
        );
      else if (command === 'A')
        for (const [x1, y1, x2, y2, x, y] of arcTo(at, a, d === 1, e === 1, [f, g]))
          add([x1!, y1!], [x2!, y2!], [x!, y!]);
    }
  }
  return curves_.map((k) => ({ ty: 'sh', ks: { a: 0, k } }));
}

export interface Layer {
  name: string;
  place?: Place;
  shapes?: object[];
  /** A composition of the document, drawn here as a whole. */
  composition?: string;
}

function layers(items: Layer[], [width, height]: Vector, end: number): object[] {
  // A layer that names a composition gets type 0 and the size of the canvas, others type 4 for
  // shapes. Each one lasts from frame 0 to the end.
  return items.map(({ name, place = {}, shapes, composition }, i) => ({
    ddd: 0,
    ind: i + 1,
    ty: composition ? 0 : 4,
    nm: name,
    ...(composition ? { refId: composition, w: width, h: height } : {}),
    sr: 1,
    ks: transform(place),
    ao: 0,
    ...(shapes ? { shapes } : {}),
    ip: 0,
    op: end,
    st: 0,
    bm: 0,
  }));
}

/** The whole animation. The first layer and the first shape of a group lie on top. */
export function document(
  [width, height]: [number, number],
  rate: number,
  end: number,
  items: Layer[],
  compositions: Record<string, Layer[]> = {},
): object {
  // Compositions take the size and length of the document, so a position means the same place in
  // both.
  const size = [width, height];
  return {
    v: '5.7.0',
    fr: rate,
    ip: 0,
    op: end,
    w: width,
    h: height,
    ddd: 0,
    assets: Object.entries(compositions).map(([id, parts]) => ({
      id,
      layers: layers(parts, size, end),
    })),
    layers: layers(items, size, end),
  };
}

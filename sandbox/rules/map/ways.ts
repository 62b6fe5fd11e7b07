/*
 * Finds a route along the streets between two points and tells which point lies a given share of
 * the way along it. placeOnWay projects both ends to flat map units, takes the route from the
 * cache or lets wayBetween search for it by Dijkstra's algorithm, then walks its legs by length.
 * The search writes costs and back links into crossings that are built afresh each time, so
 * searches don't disturb each other.
 */
import type { Point } from '../../data/places';
import { isWater } from './landShapes';
import { roadsIn } from './streets';
import { project, unproject, type Spot } from './worldMap';

/**
 * Rounding to a tenth of a unit lets street ends that differ by a hair meet in one crossing: 12.31
 * and 12.34 both become 12.3.
 */
const keyOf = ({ x, y }: Spot): string => `${x.toFixed(1)}/${y.toFixed(1)}`;
const between = (a: Spot, b: Spot): number => Math.hypot(a.x - b.x, a.y - b.y);

interface Crossing {
  spot: Spot;
  roads: { to: string; spots: readonly Spot[]; cost: number }[];
  /** Of the best way here so far. */
  cost: number;
  from: { key: string; spots: readonly Spot[] } | null;
}

function crossingsAround(a: Spot, b: Spot): Map<string, Crossing> {
  const crossings = new Map<string, Crossing>();
  const join = (from: Spot, to: Spot, spots: readonly Spot[], cost: number) => {
    const key = keyOf(from);
    const crossing = crossings.get(key) ?? { spot: from, roads: [], cost: Infinity, from: null };
    crossing.roads.push({ to: keyOf(to), spots, cost });
    crossings.set(key, crossing);
  };
  for (const { spots, isMain } of roadsIn(a, b)) {
    const [first, last] = [spots[0]!, spots.at(-1)!];
    let length = 0;
    for (let i = 1; i < spots.length; i++) length += between(spots[i - 1]!, spots[i]!);
    // Riders like main roads, and cross water only where nothing leads around it.
    const cost = length * (isMain ? 0.7 : 1) * (isWater(first) || isWater(last) ? 50 : 1);
    // Entered from both ends, so a street can be ridden either way, with its spots in riding
    // order. A main road of 100 units costs 70, or 3500 if an end is in water.
    join(first, last, spots, cost);
    join(last, first, [...spots].reverse(), cost);
  }
  return crossings;
}

/** The quickest way along the streets of the map. */
function wayBetween(a: Spot, b: Spot): Spot[] {
  const crossings = crossingsAround(a, b);
  // Needs at least one street: reduce without a start value throws on an empty list.
  const nearest = (spot: Spot) =>
    [...crossings].reduce((best, one) =>
      between(one[1].spot, spot) < between(best[1].spot, spot) ? one : best,
    );
  const [[start, first], [end]] = [nearest(a), nearest(b)];
  first.cost = 0;
  const open = new Set([start]);
  while (open.size > 0) {
    const key = [...open].reduce((best, one) =>
      crossings.get(one)!.cost < crossings.get(best)!.cost ? one : best,
    );
    // No cost is negative, so the cheapest open crossing can't be improved any more and the search
    // may stop here.
    if (key === end) break;
    open.delete(key);
    const { cost, roads } = crossings.get(key)!;
    for (const { to, spots, cost: more } of roads) {
      const next = crossings.get(to)!;
      if (cost + more >= next.cost) continue;
      next.cost = cost + more;
      next.from = { key, spots };
      open.add(to);
    }
  }
  const way = [b];
  // Follows the links back from the end. The start has none, as nothing beats its cost of 0. An
  // end that no street reaches has none either, which leaves a straight line from a to b.
  for (let step = crossings.get(end)!.from; step; step = crossings.get(step.key)!.from) {
    way.unshift(...step.spots);
  }
  return [a, ...way];
}

const remembered = new Map<string, Spot[]>();

/** Where somebody is after a share of the way from one place to another. */
export function placeOnWay(from: Point, to: Point, share: number): Point {
  const [start, end] = [project(from.lat, from.lon), project(to.lat, to.lon)];
  const key = `${keyOf(start)} ${keyOf(end)}`;
  const way = remembered.get(key) ?? wayBetween(start, end);
  remembered.set(key, way);
  const lengths = way.slice(1).map((spot, i) => between(way[i]!, spot));
  let left = share * lengths.reduce((sum, length) => sum + length, 0);
  // With legs of 30 and 70 and a share of 0.5, left falls from 50 to 20 in the second leg, and
  // part becomes 20 / 70.
  const at = lengths.findIndex((length) => {
    if (left <= length) return true;
    left -= length;
    return false;
  });
  // A share above 1, or a rounding remainder at the very end, runs past the last leg.
  if (at < 0) return to;
  const [a, b] = [way[at]!, way[at + 1]!];
  // A leg without length would give 0 / 0; dividing by 1 keeps part at 0.
  const part = left / (lengths[at]! || 1);
  return unproject({ x: a.x + (b.x - a.x) * part, y: a.y + (b.y - a.y) * part });
}

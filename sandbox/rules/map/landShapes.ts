import { greens, seas, type Green } from '../../data/landscape';
import { Random } from '../../random';
import { project, unitsPerKilometre, type Spot } from './worldMap';

/** Parks and lakes are ovals that nobody drew with a compass. */
function outline({ name, lat, lon, reach }: Green): Spot[] {
  const middle = project(lat, lon);
  const unit = unitsPerKilometre(lat);
  const random = new Random(name);
  const corners = 11;
  return Array.from({ length: corners }, (_, i) => {
    const angle = (i / corners) * 2 * Math.PI;
    const far = random.between(0.88, 1.25) * unit;
    return {
      x: middle.x + Math.cos(angle) * reach[0] * far,
      y: middle.y + Math.sin(angle) * reach[1] * far,
    };
  });
}

export const greenShapes = greens.map((green) => ({ kind: green.kind, corners: outline(green) }));
export const coasts = seas.map((shore) => shore.map(([lat, lon]) => project(lat, lon)));

const waters = [
  ...coasts,
  ...greenShapes.filter(({ kind }) => kind === 'lake').map(({ corners }) => corners),
];

/** Whether a line from the spot to the far east leaves the shape more often than it enters it. */
const isInside = ({ x, y }: Spot, corners: readonly Spot[]): boolean =>
  corners.reduce((inside, a, i) => {
    const b = corners.at(i - 1)!;
    const crosses = a.y > y !== b.y > y && x < a.x + ((y - a.y) / (b.y - a.y)) * (b.x - a.x);
    return crosses ? !inside : inside;
  }, false);

export const isWater = (spot: Spot): boolean => waters.some((corners) => isInside(spot, corners));

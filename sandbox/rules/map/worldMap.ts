import type { Point } from '../../data/places';

/** The flat world that map tiles are cut from. A unit is a pixel of zoom 15: four to five metres. */
export const TILE = 256;
const UNIT_ZOOM = 15;
const WORLD = TILE * 2 ** UNIT_ZOOM;

export interface Spot {
  x: number;
  y: number;
}

export function project(lat: number, lon: number): Spot {
  const sine = Math.sin((lat * Math.PI) / 180);
  return {
    x: ((lon + 180) / 360) * WORLD,
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * WORLD,
  };
}

export const unproject = ({ x, y }: Spot): Point => ({
  lat: (Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / WORLD))) * 180) / Math.PI,
  lon: (x / WORLD) * 360 - 180,
});

/** How many units a kilometre takes there. */
export const unitsPerKilometre = (lat: number): number =>
  WORLD / (40_075 * Math.cos((lat * Math.PI) / 180));

/** One tile's window on the world. */
export class Frame {
  /** Pixels for a unit. */
  readonly scale: number;
  readonly left: number;
  readonly top: number;
  /** Units along one side. */
  readonly size: number;

  constructor(
    readonly zoom: number,
    x: number,
    y: number,
  ) {
    this.scale = 2 ** (zoom - UNIT_ZOOM);
    this.size = TILE / this.scale;
    this.left = x * this.size;
    this.top = y * this.size;
  }

  /** In pixels of the tile, as a path writes it. */
  readonly at = ({ x, y }: Spot): string =>
    `${((x - this.left) * this.scale).toFixed(1)} ${((y - this.top) * this.scale).toFixed(1)}`;

  /** Whether a shape with these corners can show, with a few pixels around it for its line. */
  shows(corners: readonly Spot[], pixels = 8): boolean {
    const room = pixels / this.scale;
    const beyond = (side: (spot: Spot) => boolean) => corners.every(side);
    return !(
      beyond(({ x }) => x < this.left - room) ||
      beyond(({ x }) => x > this.left + this.size + room) ||
      beyond(({ y }) => y < this.top - room) ||
      beyond(({ y }) => y > this.top + this.size + room)
    );
  }
}

/** A closed line that rounds the corners. */
export function roundedPath(frame: Frame, corners: readonly Spot[]): string {
  const middle = (a: Spot, b: Spot) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
  const curves = corners.map(
    (corner, i) =>
      `Q${frame.at(corner)} ${frame.at(middle(corner, corners[(i + 1) % corners.length]!))}`,
  );
  return `M${frame.at(middle(corners.at(-1)!, corners[0]!))}${curves.join('')}Z`;
}

import { fileOf } from './manifest';
import type { Picture } from './picture';
import { scene } from './scene';

/* Timing of moving pictures. Time runs from 0 to 1 and starts again; every movement comes back to where it began. */

/** How far `t` has come between `from` and `to`: 0 before, 1 after. */
export function part(t: number, from: number, to: number): number {
  return Math.min(1, Math.max(0, (t - from) / (to - from)));
}

export const mix = (from: number, to: number, share: number) => from + (to - from) * share;

export const easeInOut = (t: number) => (t < 0.5 ? 4 * t ** 3 : 1 - (2 - 2 * t) ** 3 / 2);
export const easeOut = (t: number) => 1 - (1 - t) ** 3;
export const easeIn = (t: number) => t ** 3;

/** Goes a little too far and settles. */
export const overshoot = (t: number) => 1 + 2.7 * (t - 1) ** 3 + 1.7 * (t - 1) ** 2;

/** Up and down again, like a thrown ball: 0, 1, 0. */
export const arc = (t: number) => 4 * t * (1 - t);

export const wave = (t: number, times = 1) => Math.sin(t * times * 2 * Math.PI);

/** A drawing for each moment, all of the same size. */
export function moving(
  key: string,
  [width, height, density]: [number, number, number],
  [count, delay]: [number, number],
  draw: (t: number) => string,
): Picture {
  return {
    key,
    file: fileOf(key),
    width,
    height,
    density,
    draw: () => ({
      frames: Array.from({ length: count }, (_, i) => scene(width, height, draw(i / count))),
      delay,
    }),
  };
}

/*
 * Makes two animations of 56 pieces of paper, each piece a group with its own flight, spin, tumble
 * and fade. A piece slows down towards its highest point, speeds up as it falls and fades out up
 * to its last key. All chance comes from dice with a fixed seed, and every draw moves the sequence
 * on, so adding, dropping or reordering a random call changes whatever is drawn after it.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { document, ellipse, fill, group, rectangle, type Key } from './lottie';

/* Paper that flies: a shower from above, and two fountains from below. */

const { newYellow, offerColor, eggPlant, orange } = colorPalette;
const colours = [newYellow, offerColor, '#35C244', '#B26BD6', orange, '#5EC2E8', eggPlant];

/** Throws the same numbers each time, so that a new drawing changes nothing. */
function dice(seed: number): (from: number, to: number) => number {
  let state = seed;
  return (from, to) => {
    // The seed must not be 0, or the state stays 0. The product stays below 2 to the power of 53
    // and is therefore exact. Seed 11 first gives 184877, a share of about 0.00009, so random(0,
    // 12) begins with 0.
    state = (state * 16807) % 2147483647;
    return Math.round(from + (state / 2147483647) * (to - from));
  };
}

/**
 * Shapes repeat after 4 pieces and colours after 7, so a pairing comes back after 28. The fill
 * follows the shape because it paints what stands before it in the group.
 */
function piece(i: number, random: (from: number, to: number) => number): object[] {
  const colour = fill(colours[i % colours.length]!);
  if (i % 4 === 0) return [ellipse(random(9, 12)), colour];
  if (i % 4 === 1) return [rectangle(random(5, 6), random(18, 24), 2.5), colour];
  return [rectangle(random(9, 11), random(12, 16), 2), colour];
}

/** Paper turns over while it falls: it is narrow, wide and narrow again. */
function tumble(start: number, end: number, first: number, steps = 5): Key[] {
  // From 0 to 150 the keys fall on 0, 30, 60, 90, 120 and 150. Only whether first is odd matters.
  return Array.from({ length: steps + 1 }, (_, n) => [
    Math.round(start + ((end - start) * n) / steps),
    (n + first) % 2 ? [100, 18] : [100, 100],
  ]);
}

/** A burst above the middle that sinks over the whole picture and is gone at the end. */
export function confetti(): object {
  const random = dice(11);
  const [width, height, end] = [390, 500, 180];
  const pieces = Array.from({ length: 56 }, (_, i) => {
    const start = Math.round(random(0, 12));
    const angle = (random(-180, 0) * Math.PI) / 180;
    const reach = random(60, 235);
    // y grows downwards, so the negative angles point up: -90 degrees and a reach of 100 give
    // [195, 105].
    const top = [width / 2 + Math.cos(angle) * reach, 190 + Math.sin(angle) * reach * 0.85].map(
      Math.round,
    );
    const fallen = [top[0]! + random(-34, 34), top[1]! + random(240, 400)];
    const last = Math.round(random(130, 176));
    return group(
      {
        at: [
          [start, [width / 2, 205], 'out'],
          [start + 34, top, 'in'],
          [last, fallen],
        ],
        turn: [
          [start, random(0, 180), 'linear'],
          [last, random(300, 900)],
        ],
        size: tumble(start, last, i % 3),
        seen: [
          [start, 0, 'hold'],
          [start + 1, 100, 'hold'],
          [last - 26, 100, 'linear'],
          [last, 0],
        ],
      },
      ...piece(i, random),
    );
  });
  return document([width, height], 60, end, [{ name: 'confetti', shapes: pieces }]);
}

/** Poppers in both lower corners, one after the other, again and again. */
export function fountains(): object {
  const random = dice(5);
  const [width, height, end] = [390, 340, 168];
  const pieces = Array.from({ length: 56 }, (_, i) => {
    const side = i % 2 ? 1 : -1;
    const start = Math.round(random(0, 7)) + (side > 0 ? 16 : 0);
    const from = [width / 2 + side * 200, height + 10];
    const top = [width / 2 + side * random(-30, 176), random(18, 210)];
    const fallen = [top[0]! - side * random(4, 46), top[1]! + random(90, 200)];
    // A piece on the right may start at 23 and last 146 frames, which makes 169; the cap keeps its
    // last key at 164, before the end at 168.
    const last = Math.min(end - 4, start + Math.round(random(112, 146)));
    return group(
      {
        at: [
          [start, from, 'out'],
          [start + 38, top, 'in'],
          [last, fallen],
        ],
        turn: [
          [start, random(0, 180), 'linear'],
          [last, side * random(300, 800)],
        ],
        size: tumble(start, last, i % 3),
        seen: [
          [0, 0, 'hold'],
          [start + 1, 100, 'hold'],
          [last - 30, 100, 'linear'],
          [last, 0],
        ],
      },
      ...piece(i, random),
    );
  });
  return document([width, height], 60, end, [{ name: 'fountains', shapes: pieces }]);
}

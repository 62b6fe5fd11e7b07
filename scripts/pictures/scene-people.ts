/*
 * Assembles whole figures as SVG markup from the head parts and from the clothes and arms drawn
 * here. person fixes the painting order, and portrait reuses it for a framed bust. An arm needs
 * just a hand point: the shoulder is fixed and elbow works out the joint between them. Nothing is
 * stored, so equal looks and poses describe equal figures.
 */
import { blend, circle, line, place, shape, within } from './scene';
import { darker, hairBehind, head, skins, type Look, type Point, type Pose } from './scene-heads';

/*
 * The people of the illustrations, from the waist up. The origin is the middle of the waist, so that a table, a
 * counter or a vehicle can stand in front of it. Each is about 165 units tall.
 */

/** Two lengths from the shoulder to the hand; the elbow falls down and out. */
function elbow([sx, sy]: Point, [hx, hy]: Point, side: number): Point {
  const length = 41;
  // The cap at 81.5 keeps the root below real and leaves a slight bend. A hand farther away is
  // still drawn where it was asked for, with a stretched forearm.
  const reach = Math.min(Math.hypot(hx - sx, hy - sy), length * 2 - 0.5);
  const rise = Math.sqrt(length * length - (reach * reach) / 4);
  const angle = Math.atan2(hy - sy, hx - sx);
  const middle: Point = [sx + (Math.cos(angle) * reach) / 2, sy + (Math.sin(angle) * reach) / 2];
  // Two equal lengths meet at two points, mirrored across the line from shoulder to hand.
  const choices = [1, -1].map((turn): Point => [
    middle[0] - Math.sin(angle) * rise * turn,
    middle[1] + Math.cos(angle) * rise * turn,
  ]);
  // Larger y is lower and side * x is farther out. For the default right hand (38, 4) the
  // candidates are about (23, -34) and (48, -36), scoring -20 and -7, so the outer one wins.
  const score = ([x, y]: Point) => y + side * x * 0.6;
  return score(choices[0]!) > score(choices[1]!) ? choices[0]! : choices[1]!;
}

function arm(side: number, hand: Point, look: Look): string {
  const [skin, shade] = skins[look.skin];
  const shoulder: Point = [side * 33, -74];
  const [ex, ey] = elbow(shoulder, hand, side);
  const sleeve = darker(look.top, 0.07);
  const long = look.wear === 'kurta';
  // The long sleeve ends 72% of the way along the forearm, leaving the wrist bare.
  const [wx, wy] = [ex + (hand[0] - ex) * 0.72, ey + (hand[1] - ey) * 0.72];
  // Forearm and hand first, then the upper arm, then the sleeve, so that the cloth covers the skin
  // at the joints.
  return (
    line(`M${ex} ${ey} L${hand[0]} ${hand[1]}`, shade, 13) +
    circle(hand[0], hand[1], 8.6, skin) +
    line(`M${shoulder[0]} ${shoulder[1]} L${ex} ${ey}`, shade, 14) +
    (long
      ? line(`M${shoulder[0]} ${shoulder[1]} L${ex} ${ey} L${wx} ${wy}`, sleeve, 19)
      : line(
          `M${shoulder[0]} ${shoulder[1]} L${shoulder[0] + (ex - shoulder[0]) * 0.62} ${shoulder[1] + (ey - shoulder[1]) * 0.62}`,
          sleeve,
          21,
        ))
  );
}

function clothes({ wear = 'tee', top, accent = '#FBE84E', skin }: Look): string {
  // The body reaches 6 units below the waist, so no gap opens above whatever stands in front of
  // it.
  const body = 'M-37 6 L-40 -58 Q-41 -84 -17 -90 L17 -90 Q41 -84 40 -58 L37 6Z';
  const cloth = shape(body, blend(top, darker(top, 0.2), 60));
  const neck = shape('M-12 -91 Q0 -74 12 -91Z', skins[skin][0]);
  if (wear === 'kurta')
    return (
      cloth +
      neck +
      line('M0 -80 V-44', accent, 3) +
      [-72, -62, -52].map((y) => circle(0, y, 1.8, '#FFFFFF')).join('') +
      line('M-13 -91 Q0 -73 13 -91', accent, 3)
    );
  if (wear === 'saree')
    return (
      cloth +
      neck +
      shape(
        'M17 -90 Q41 -84 40 -60 L-20 6 L-37 6 L-38 -22 Z',
        blend(accent, darker(accent, 0.12), 60),
      ) +
      line('M15 -88 L-38 -22', darker(accent, 0.3), 3)
    );
  if (wear === 'apron')
    return (
      cloth +
      neck +
      shape('M-20 -62 H20 L26 6 H-26Z', '#FFF6E8') +
      line('M-19 -62 L-14 -89 M19 -62 L14 -89', '#FFF6E8', 4)
    );
  // The tee is what remains after the other three kinds have returned.
  return cloth + neck + line('M-13 -91 Q0 -73 13 -91', darker(top, 0.25), 2.6);
}

export function person(look: Look, pose: Pose = {}): string {
  const shade = skins[look.skin][1];
  // Both hair layers and the face turn around the same point near the chin; with different pivots
  // they would drift apart.
  const turn = (fragment: string) =>
    `<g transform="rotate(${pose.tilt ?? 0} 0 -96)">${fragment}</g>`;
  // The arms come last, so a raised hand passes in front of the face.
  return (
    turn(hairBehind(look)) +
    shape('M-10 -106 L-11 -86 Q0 -76 11 -86 L10 -106Z', shade) +
    clothes(look) +
    turn(head(look, pose)) +
    arm(-1, pose.left ?? [-38, 4], look) +
    arm(1, pose.right ?? [38, 4], look)
  );
}

/** A friend's head in a round frame, its middle at the origin. */
export function portrait(size: number, look: Look, ground: string, pose: Pose = {}): string {
  const r = size / 2;
  // Shift and scale both follow size. At 110 the scale is 1 and the waist lies at y = 121, outside
  // the radius of 55, while the chin is at 24, so head and shoulders fill the frame.
  const bust = place(0, r * 2.2, person(look, pose), size / 110);
  return (
    circle(0, 0, r + size * 0.05, '#FFFFFF') +
    within(`<circle r="${r}"/>`, circle(0, 0, r, ground) + bust)
  );
}

/** The friends who come back from picture to picture. */
export const cast = {
  mira: { skin: 'tan', hair: 'long', top: '#FBC02D', wear: 'kurta', accent: '#FF4561' },
  dev: { skin: 'brown', hair: 'quiff', top: '#7520A1', wear: 'tee' },
  zoya: { skin: 'light', hair: 'scarf', hairColour: '#FF8FA3', top: '#573FE7', wear: 'kurta' },
  arjun: {
    skin: 'tan',
    hair: 'turban',
    hairColour: '#FF4561',
    top: '#FFF6E8',
    wear: 'kurta',
    accent: '#F9A119',
    beard: true,
  },
  tara: { skin: 'deep', hair: 'curly', top: '#FF4561', wear: 'tee', glasses: true },
  amma: {
    skin: 'brown',
    hair: 'bun',
    hairColour: '#8F8892',
    top: '#19A427',
    wear: 'saree',
    accent: '#F9A119',
  },
  bhaiya: { skin: 'brown', hair: 'short', top: '#573FE7', wear: 'apron', beard: false },
  rhea: { skin: 'tan', hair: 'braid', top: '#19A427', wear: 'kurta', accent: '#FBE84E' },
} satisfies Record<string, Look>;

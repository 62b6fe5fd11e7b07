import { blend, box, bubble, card, circle, coin, heart, line, place, shape } from './scene';

/* What people do in the app, as small things that float in a picture: posts, lists, ratings and tokens. */

export const bars = (x: number, y: number, width: number, colour = '#E2D6EA') =>
  box(x, y, width, 6, 3, colour) + box(x, y + 11, width * 0.62, 6, 3, colour);

export function tick(size: number, fill = blend('#35C244', '#19A427')): string {
  const s = size / 24;
  return (
    circle(0, 0, 12 * s, fill) +
    line(`M${-5 * s} ${0.4 * s} L${-1.4 * s} ${4 * s} L${5.4 * s} ${-3.6 * s}`, '#FFFFFF', 2.8 * s)
  );
}

export function star(size: number, fill = blend('#FFE14D', '#F9A119')): string {
  const points = Array.from({ length: 10 }, (_, i) => {
    const r = (i % 2 ? 0.23 : 0.5) * size;
    const angle = (i * 36 - 90) * (Math.PI / 180);
    return `${(Math.cos(angle) * r).toFixed(2)} ${(Math.sin(angle) * r).toFixed(2)}`;
  });
  return shape(
    `M${points.join('L')}Z`,
    fill,
    `stroke="#FBC02D" stroke-width="${size * 0.08}" stroke-linejoin="round"`,
  );
}

/** A post: a photo of a dish, a heart and two lines of text. 104 × 122 units. */
export function postCard(dish: string, ground: [string, string] = ['#FFE9A6', '#FFD0B0']): string {
  return card(
    104,
    122,
    box(-44, -53, 88, 72, 9, blend(...ground)) +
      dish +
      place(-35, 36, heart(20)) +
      bars(-20, 29, 62),
    14,
  );
}

/** A list with ticked rows, 132 units wide; each row shows its dish. */
export function listCard(dishes: string[]): string {
  const height = dishes.length * 34 + 18;
  const rows = dishes.map((dish, i) => {
    const y = -height / 2 + 26 + i * 34;
    return (
      box(-57, y - 13, 26, 26, 8, i % 2 ? '#FCF8D6' : '#F3E6FA') +
      place(-44, y, dish) +
      bars(-24, y - 8, 48) +
      place(48, y, tick(17))
    );
  });
  return card(132, height, rows.join(''), 14);
}

/** A rating in a bubble. */
export function starBubble(count = 3, tail: 'left' | 'right' = 'left'): string {
  const stars = Array.from({ length: count }, (_, i) =>
    place((i - (count - 1) / 2) * 24, 0, star(20)),
  );
  return bubble(count * 24 + 24, 42, stars.join(''), tail);
}

export function tokens(places: [number, number, number][]): string {
  return places.map(([x, y, size], i) => place(x, y, coin(size), 1, i % 2 ? 10 : -10)).join('');
}

/** A phone held upright, 34 × 62 units, its middle at the origin. */
export function phone(screen = '', back = false): string {
  return (
    box(-17, -31, 34, 62, 7, '#1B1B1B') +
    (back
      ? box(-15.4, -29.4, 30.8, 58.8, 6, blend('#9A45C8', '#573FE7', 60)) +
        box(-12, -26, 12, 18, 5, '#2A0B3C') +
        circle(-6, -21, 3, '#B9C2EA') +
        circle(-6, -13.4, 3, '#B9C2EA')
      : box(-14.6, -28.6, 29.2, 57.2, 5, '#FFFFFF') + screen)
  );
}

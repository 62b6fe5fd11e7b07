/** How many numbers each path command takes. */
const ARGUMENTS: Record<string, number> = {
  m: 2,
  l: 2,
  h: 1,
  v: 1,
  c: 6,
  s: 4,
  q: 4,
  t: 2,
  a: 7,
  z: 0,
};

/**
 * Splits path data into its closed contours, each starting at an absolute point, so that a line icon's shape
 * can be filled without its holes.
 */
function contours(data: string): string[] {
  const found: string[] = [];
  let [x, y, startX, startY] = [0, 0, 0, 0];
  for (const [, letter = '', text = ''] of data.matchAll(/([a-z])([^a-z]*)/gi)) {
    const command = letter.toLowerCase();
    const relative = letter === command;
    const numbers = (text.match(/-?(?:\d*\.\d+|\d+)/g) ?? []).map(Number);
    const step = ARGUMENTS[command] ?? 0;
    if (command === 'z') [x, y] = [startX, startY];
    for (let i = 0; step > 0 && i < numbers.length; i += step) {
      const end = numbers.slice(i, i + step);
      if (command === 'h') x = end[0]! + (relative ? x : 0);
      else if (command === 'v') y = end[0]! + (relative ? y : 0);
      else {
        x = end[step - 2]! + (relative ? x : 0);
        y = end[step - 1]! + (relative ? y : 0);
      }
      if (command === 'm' && i === 0) {
        [startX, startY] = [x, y];
        found.push(`M${x} ${y}`);
      }
    }
    // Further pairs after a move are lines.
    const rest = command === 'm' ? numbers.slice(2) : numbers;
    if (command === 'm' && rest.length === 0) continue;
    found[found.length - 1] +=
      `${command === 'm' ? (relative ? 'l' : 'L') : letter}${rest.join(' ')}`;
  }
  return found;
}

/** The full shape that an icon's lines enclose, in the icon's own units. */
export function silhouette(body: string, colour: string): string {
  return [...body.matchAll(/ d="([^"]+)"/g)]
    .flatMap((match) => contours(match[1]!))
    .map((contour) => `<path fill="${colour}" d="${contour}"/>`)
    .join('');
}

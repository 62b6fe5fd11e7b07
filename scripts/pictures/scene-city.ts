/*
 * Builds the scenery of a picture as strings of SVG markup: city rows, palms, stall cloth, light
 * strings, clouds and tables. The functions share no state; a caller joins their strings, and
 * whatever comes later in a string is painted over what came before. Heights are negative because
 * y grows downwards. skyline combines the unexported buildings, which draw around x = 0 and leave
 * position and scale to it.
 */
import { blend, box, circle, glow, line, oval, shape } from './scene';

/* The city behind and around the people. Buildings stand on y = 0 and grow upwards. */

/** An arch gate by the sea, with corner towers. */
function gate(fill: string, gap: string): string {
  // The arches are painted in the gap colour on top of the wall, not cut out of it, so they cover
  // whatever stands behind.
  return (
    shape(
      'M-62 0 V-74 H-52 V-92 Q-46 -104 -40 -92 V-80 H40 V-92 Q46 -104 52 -92 V-74 H62 V0Z',
      fill,
    ) +
    shape(
      'M-18 0 V-34 Q-18 -56 0 -62 Q18 -56 18 -34 V0Z M-50 0 V-26 Q-50 -40 -40 -43 Q-30 -40 -30 -26 V0Z M50 0 V-26 Q50 -40 40 -43 Q30 -40 30 -26 V0Z',
      gap,
    )
  );
}

/** A domed palace with slim towers. */
function palace(fill: string, gap: string): string {
  // Here y is the foot of the dome. The tip is 1.9 r above it, and the spike starts at 1.8 r so
  // that it overlaps the tip: r = 25 on y = -62 gives a tip at -109.5 and a spike up to -119.5.
  const dome = (x: number, y: number, r: number) =>
    shape(
      `M${x - r} ${y} C${x - r * 1.35} ${y - r * 1.1} ${x - r * 0.4} ${y - r * 1.3} ${x} ${y - r * 1.9} C${x + r * 0.4} ${y - r * 1.3} ${x + r * 1.35} ${y - r * 1.1} ${x + r} ${y}Z`,
      fill,
    ) + line(`M${x} ${y - r * 1.8} v${-r * 0.5}`, fill, r * 0.14);
  return (
    box(-58, -62, 116, 62, 2, fill) +
    dome(0, -62, 25) +
    dome(-40, -61, 11) +
    dome(40, -61, 11) +
    box(-80, -84, 9, 84, 2, fill) +
    box(71, -84, 9, 84, 2, fill) +
    dome(-75.5, -84, 7) +
    dome(75.5, -84, 7) +
    [-44, -22, 0, 22, 44]
      .map((x) =>
        shape(`M${x - 7} 0 V-24 Q${x - 7} -36 ${x} -40 Q${x + 7} -36 ${x + 7} -24 V0Z`, gap),
      )
      .join('')
  );
}

/** Flats with balconies and a water tank. */
function flats(width: number, height: number, fill: string, light: string, lit: number): string {
  const windows: string[] = [];
  const columns = Math.floor((width - 8) / 14);
  // The limit keeps windows off the ground: the lowest edge of a row stays more than 5 units above
  // y = 0. A height of 150 gives eight rows, the last from -19 to -10.
  for (let row = 0; row * 17 < height - 26; row++) {
    for (let column = 0; column < columns; column++) {
      // A fixed pattern instead of a random one, so the same arguments give the same picture. With
      // lit = 0.2 the remainders 0 and 1 are bright: at width 46, row 0, column 0 gives 6 (dim)
      // and column 1 gives 51 % 10 = 1 (bright). Whole-number widths are expected.
      const on = (row * 7 + column * 5 + width) % 10 < lit * 10;
      windows.push(
        box(
          -width / 2 + 8 + column * 14,
          -height + 12 + row * 17,
          7,
          9,
          1.5,
          light,
          `opacity="${on ? 0.9 : 0.28}"`,
        ),
      );
    }
  }
  return (
    box(-width / 2, -height, width, height + 2, 3, fill) +
    box(-width / 2 + 8, -height - 11, 18, 12, 3, fill) +
    windows.join('')
  );
}

/** The stepped tower of a temple. */
function temple(fill: string): string {
  return (
    shape(
      'M-26 0 V-30 H-22 C-20 -64 -10 -84 -5 -92 V-98 H5 V-92 C10 -84 20 -64 22 -30 H26 V0Z',
      fill,
    ) +
    line('M0 -98 V-112', fill, 2.4) +
    shape('M0 -112 L14 -107 L0 -102Z', fill)
  );
}

export function palm(height: number, trunk: string, leaf: string): string {
  // A frond is drawn along the positive x axis and then turned around the trunk's top, whose
  // middle is x = 6. Angles run clockwise, so -55 points up to the right and 20 droops. Frond
  // length does not follow the palm's height.
  const frond = (degrees: number, length: number) =>
    `<g transform="translate(6 ${-height}) rotate(${degrees})">${shape(`M0 0 Q${length * 0.5} ${-length * 0.34} ${length} ${length * 0.12} Q${length * 0.5} ${-length * 0.06} 0 0Z`, leaf)}</g>`;
  return (
    shape(`M-5 0 Q-2 ${-height * 0.6} 4 ${-height} L8 ${-height} Q5 ${-height * 0.6} 5 0Z`, trunk) +
    [-160, -125, -200, -55, -20, 20].map((degrees, i) => frond(degrees, 38 - (i % 2) * 5)).join('')
  );
}

/** Two rows of the city, the farther one paler. Tones run from far to near; `lit` is the share of windows with light. */
export function skyline(
  width: number,
  far: string,
  near: string,
  light: string,
  lit = 0.2,
  turn = 0,
): string {
  const put = (x: number, fragment: string, scale = 1) =>
    `<g transform="translate(${x} 0) scale(${scale})">${fragment}</g>`;
  // Positions are laid out for a width of 360 and stretched with it; the buildings keep their
  // size, so a wider picture gets wider gaps.
  const w = width / 360;
  const fars = [
    put(30 * w, flats(46, 150, far, light, lit)),
    put(84 * w, temple(far), 1.3),
    put(136 * w, flats(58, 186, far, light, lit)),
    put(236 * w, flats(44, 168, far, light, lit)),
    put(290 * w, flats(60, 134, far, light, lit)),
    put(345 * w, flats(40, 178, far, light, lit)),
  ];
  // turn % 3 picks the landmark and turn % 2 the arrangement, so turns 0 to 5 all differ. Turn 1
  // puts the gate at 250 and moves the small flats to 96. Pass a whole number from 0 up: a
  // remainder of -1 finds no landmark.
  const landmarks = [palace(near, far), gate(near, far), temple(near)];
  const nears = [
    put(16 * w, flats(54, 92, near, light, lit)),
    put((turn % 2 ? 250 : 118) * w, landmarks[turn % 3]!, 0.98),
    put((turn % 2 ? 96 : 232) * w, flats(52, 74, near, light, lit)),
    put((turn % 2 ? 150 : 292) * w, temple(near), 0.8),
    put(346 * w, flats(50, 104, near, light, lit)),
  ];
  return fars.join('') + nears.join('');
}

/** Scalloped, striped cloth over a stall: the origin is the middle of its top edge. */
export function awning(
  width: number,
  height: number,
  colour: string,
  other = '#FFFFFF',
  stripes = 9,
): string {
  const step = width / stripes;
  const parts: string[] = [];
  for (let i = 0; i < stripes; i++) {
    const x = -width / 2 + i * step;
    const top = (value: number) => value * 0.86;
    // The arc spans exactly one stripe, so it forms a half ellipse hanging below the edge: a step
    // of 10 gives radii 5 and about 4.5. An odd stripe count gives both outer stripes the main
    // colour.
    parts.push(
      shape(
        `M${top(x)} 0 H${top(x + step)} L${x + step} ${height} A${step / 2} ${step / 2.2} 0 0 1 ${x} ${height}Z`,
        i % 2 ? other : colour,
      ),
    );
  }
  return (
    shape(`M${-width / 2} ${height} h${width} v14 h${-width}Z`, '#2A0B3C', 'opacity="0.14"') +
    parts.join('') +
    shape(
      `M${-width * 0.43} 0 H${width * 0.43} L${width * 0.45} ${height * 0.3} H${-width * 0.45}Z`,
      '#FFFFFF',
      'opacity="0.18"',
    )
  );
}

/** Bulbs on a slack wire from one point to another. */
export function bulbs(
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  sag: number,
  count: number,
  colour = '#FBE84E',
): string {
  const lamps: string[] = [];
  for (let i = 0; i < count; i++) {
    const t = (i + 0.5) / count;
    const x = x1 + (x2 - x1) * t;
    // The added term is the same parabola as the wire's curve, whose control point lies 2 * sag
    // below the middle, so bulbs follow the wire for any sag. With sag 10 and t = 0.25 the drop is
    // 7.5. Change both together.
    const y = y1 + (y2 - y1) * t + 4 * sag * t * (1 - t);
    lamps.push(circle(x, y + 6, 12, glow(colour), 'opacity="0.6"') + circle(x, y + 6, 4, colour));
  }
  return (
    line(`M${x1} ${y1} Q${(x1 + x2) / 2} ${(y1 + y2) / 2 + sag * 2} ${x2} ${y2}`, '#3A1750', 1.6) +
    lamps.join('')
  );
}

/** Marigolds on a string. */
export function garland(x1: number, x2: number, y: number, sag: number, count: number): string {
  const flowers: string[] = [];
  // Runs to count inclusive, so count + 1 flowers are drawn and both ends get one. The count must
  // be at least 1, or t becomes 0 / 0.
  for (let i = 0; i <= count; i++) {
    const t = i / count;
    flowers.push(
      circle(x1 + (x2 - x1) * t, y + 4 * sag * t * (1 - t), 5, i % 2 ? '#F9A119' : '#FBC02D'),
    );
  }
  return flowers.join('');
}

export function cloud(x: number, y: number, size: number, fill = '#FFFFFF', opacity = 0.8): string {
  // Opacity sits on the group, so the overlaps of the three shapes do not show.
  return `<g opacity="${opacity}">${oval(x, y, size, size * 0.3, fill)}${circle(x - size * 0.3, y - size * 0.2, size * 0.32, fill)}${circle(x + size * 0.22, y - size * 0.28, size * 0.42, fill)}</g>`;
}

/** A table with a printed cloth that fills the lower part of a picture; its top edge is the origin. */
export function table(width: number, depth: number, colour: string, edge: string): string {
  const rim = 48;
  const print: string[] = [];
  for (let row = 0; row * 44 < depth - rim; row++) {
    for (let x = (row % 2) * 30; x <= width + 30; x += 60) {
      const y = rim + 34 + row * 44;
      print.push(
        `<g transform="translate(${x} ${y})">${[0, 90, 180, 270].map((turn) => `<ellipse rx="3" ry="6.5" cy="-8" transform="rotate(${turn})"/>`).join('')}<circle r="2.4"/></g>`,
      );
    }
  }
  // The cloth starts at x = -10 and overhangs both sides by 10, so x = 0 is the picture's left
  // edge, not the table's middle. The rim and its shadow come after the print and cover it.
  return (
    box(-10, 0, width + 20, depth, 0, colour) +
    `<g fill="#FFFFFF" opacity="0.07">${print.join('')}</g>` +
    box(-10, 0, width + 20, rim, 0, edge) +
    box(-10, rim, width + 20, 12, 0, blend('#2A0B3C', colour), 'opacity="0.35"')
  );
}

export function sun(x: number, y: number, r: number, colour: string): string {
  return circle(x, y, r * 2.1, glow(colour), 'opacity="0.75"') + circle(x, y, r, colour);
}

/** A narrow table to stand before people; the origin is the middle of its top edge. */
export function counter(width: number, height = 22): string {
  // The highlight is inset by 10 at both ends, so the width has to exceed 20.
  return (
    oval(0, height, width / 2, height * 0.5, glow('#2A0B3C'), 'opacity="0.45"') +
    box(-width / 2, 0, width, height, height / 2, blend('#8F35BD', '#7520A1')) +
    box(-width / 2 + 10, 4, width - 20, 3, 1.5, '#FFFFFF', 'opacity="0.18"')
  );
}

/*
 * Chooses which place names the map shows and writes those of one tile as SVG text. Candidates
 * come in order of importance, and each is kept only if it collides with none kept before. That
 * choice is made for the whole map at a zoom and then remembered, so neighbouring tiles agree on a
 * name that crosses their edge.
 */
import { greens } from '../../data/landscape';
import { cities, localities } from '../../data/places';
import { streetSpot } from '../../data/streetSpots';
import { project, type Frame, type Spot } from './worldMap';

const styles = {
  city: { size: 15, look: 'fill="#333" font-weight="700"' },
  locality: { size: 13, look: 'fill="#4A4845" font-weight="600"' },
  street: { size: 10.5, look: 'fill="#827D74" font-weight="500"' },
  park: { size: 11, look: 'fill="#4B7F43" font-weight="500"' },
  lake: { size: 11, look: 'fill="#3E7FA3" font-weight="500" font-style="italic"' },
} as const;

interface Name {
  text: string;
  kind: keyof typeof styles;
  spot: Spot;
}

const named = (text: string, kind: Name['kind'], lat: number, lon: number): Name => ({
  text,
  kind,
  spot: project(lat, lon),
});

/** The important ones first: they get the room. */
function candidates(zoom: number): Name[] {
  // A city has no position of its own here; it borrows that of its first locality.
  if (zoom < 11)
    return cities.map(({ name, localities: [first] }) => named(name, 'city', first![2], first![3]));
  const names = localities.map(({ name, lat, lon }) => named(name, 'locality', lat, lon));
  // The smaller reach doubles in weight with each zoom: 0.5 counts as 0.5 at zoom 13 and stays
  // hidden, but as 1 at zoom 14 and is named.
  const nature = greens
    .filter(({ reach }) => Math.min(...reach) * 2 ** (zoom - 13) > 0.9)
    .map(({ name, kind, lat, lon }) => named(name, kind, lat, lon));
  const streets = localities.flatMap((locality) =>
    locality.streets.map((street) => {
      const { lat, lon } = streetSpot(street, locality);
      return named(street, 'street', lat, lon);
    }),
  );
  return [...names, ...nature, ...(zoom >= 15 ? streets : [])];
}

/** A name stands under its spot, where a pin leaves it in sight. */
const BELOW_SPOT = 18;

/** Half of the room that a name takes, in pixels. */
const halfSize = ({ text, kind }: Name) => ({
  x: text.length * styles[kind].size * 0.3 + 6,
  y: styles[kind].size * 0.8 + 4,
});

/**
 * Keyed by zoom alone, so one zoom must always come with the same scale.
 */
const placed = new Map<number, Name[]>();

/** The names that fit without touching each other: the same ones for every tile of a zoom. */
function namesAt(zoom: number, scale: number): Name[] {
  const known = placed.get(zoom);
  if (known) return known;
  const free: Name[] = [];
  for (const name of candidates(zoom)) {
    const own = halfSize(name);
    // Names collide only when they are too close on both axes. Two localities of six letters need
    // 58.8 pixels between them across or 28.8 down.
    const isTaken = free.some((other) => {
      const room = halfSize(other);
      return (
        Math.abs(other.spot.x - name.spot.x) * scale < own.x + room.x &&
        Math.abs(other.spot.y - name.spot.y) * scale < own.y + room.y
      );
    });
    if (!isTaken) free.push(name);
  }
  placed.set(zoom, free);
  return free;
}

/**
 * The ampersand goes first, or the one in "&lt;" would be escaped again. Quotes stay, so this
 * suits text between tags, not attributes.
 */
export const escape = (text: string): string => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

export function namesIn(frame: Frame): string {
  // The margin also admits names whose spot lies outside the tile but whose letters reach in.
  return namesAt(frame.zoom, frame.scale)
    .filter((name) => frame.shows([name.spot], halfSize(name).x + BELOW_SPOT))
    .map(({ text, kind, spot }) => {
      const [x, y] = frame.at(spot).split(' ');
      const { size, look } = styles[kind];
      return `<text x="${x}" y="${y}" dy="${BELOW_SPOT}" font-size="${size}" ${look}>${escape(text)}</text>`;
    })
    .join('');
}

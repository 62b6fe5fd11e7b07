/*
 * Draws one map tile as an SVG string, layer upon layer. Order is what makes the picture right:
 * parks cover the small streets, main roads and highways run over parks, water covers any road
 * that leads into it, and names come last so that nothing hides them. A single Frame does the
 * placing for all layers, and a layer with an empty path adds no element.
 */
import type { Green } from '../../data/landscape';
import { coasts, greenShapes } from './landShapes';
import { namesIn } from './mapNames';
import { streetsIn } from './streets';
import { Frame, roundedPath, TILE, type Spot } from './worldMap';

const colours = {
  ground: '#F5F2EB',
  park: '#CFE8C1',
  water: '#AEDAF0',
  shore: '#93C9E4',
  house: '#E9E4D9',
  houseEdge: '#DDD6C8',
  street: '#FFFFFF',
  kerb: '#DDD7CA',
  mainRoad: '#FFF0B8',
  mainKerb: '#E6CE86',
  highway: '#FBD77F',
  highwayKerb: '#DDB04E',
};

/**
 * Shapes outside the frame are dropped, and the rest join into one path.
 */
const outlines = (frame: Frame, all: readonly (readonly Spot[])[]) =>
  all
    .filter((corners) => frame.shows(corners))
    .map((corners) => roundedPath(frame, corners))
    .join('');

/** A road is a line on a slightly wider, darker one; the darker one alone where both are too thin. */
const roads = (path: string, width: number, colour: string, kerb: string) =>
  path &&
  `<path d="${path}" stroke="${kerb}" stroke-width="${(width + 1.4).toFixed(1)}"/>` +
    (width < 1 ? '' : `<path d="${path}" stroke="${colour}" stroke-width="${width.toFixed(1)}"/>`);

/**
 * An empty path is returned as it is, which leaves no trace in the joined tile.
 */
const filled = (path: string, colour: string, edge?: string) =>
  path && `<path d="${path}" fill="${colour}"${edge ? ` stroke="${edge}"` : ''}/>`;

/** One piece of the map, of the zooms that maps use, as SVG. */
export function drawTile(zoom: number, x: number, y: number): string {
  const frame = new Frame(zoom, x, y);
  const { scale } = frame;
  const { highways, mainRoads, streets, gardens, houses } = streetsIn(frame);
  const of = (kind: Green['kind']) =>
    outlines(
      frame,
      greenShapes.filter((shape) => shape.kind === kind).map(({ corners }) => corners),
    );
  // The minimum widths keep roads visible from a certain zoom on. At scale 0.1 a main road would
  // be 0.6 wide: below zoom 13 that is under 1, so only its darker line is drawn, 2.0 wide, while
  // from zoom 13 on it gets at least 2 and both lines.
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}" viewBox="0 0 ${TILE} ${TILE}">`,
    `<rect width="${TILE}" height="${TILE}" fill="${colours.ground}"/>`,
    filled(gardens, colours.park),
    filled(houses, colours.house, zoom >= 17 ? colours.houseEdge : undefined),
    '<g fill="none" stroke-linejoin="round" stroke-linecap="round">',
    roads(streets, Math.max(1.4, 3.4 * scale), colours.street, colours.kerb),
    '</g>',
    filled(of('park'), colours.park),
    '<g fill="none" stroke-linejoin="round" stroke-linecap="round">',
    roads(mainRoads, Math.max(zoom < 13 ? 0 : 2, 6 * scale), colours.mainRoad, colours.mainKerb),
    roads(highways, Math.max(zoom < 12 ? 0 : 1.6, 8 * scale), colours.highway, colours.highwayKerb),
    '</g>',
    filled(of('lake') + outlines(frame, coasts), colours.water, colours.shore),
    '<g font-family="Poppins,system-ui,sans-serif" text-anchor="middle" dominant-baseline="middle" stroke="#FFFFFFE6" stroke-width="3" stroke-linejoin="round" paint-order="stroke">',
    namesIn(frame),
    '</g></svg>',
  ].join('');
}

/*
 * Checks that roads meet at tile edges: what crosses the right edge of a tile has to cross the
 * left edge of the next at the same heights, rounded to whole pixels.
 */
import { drawTile } from './mapTile';
import { project, TILE } from './worldMap';

/** Where the roads of a tile cross one of its upright edges. */
function crossings(svg: string, edge: number): string[] {
  const found: string[] = [];
  // Only stroked paths match, so filled shapes are ignored.
  for (const [, path] of svg.matchAll(/<path d="([^"]+)" stroke="#\w+" stroke-width/g)) {
    for (const line of path!.split('M').slice(1)) {
      const spots = line.split('L').map((spot) => spot.split(' ').map(Number));
      spots.slice(1).forEach(([x, y], i) => {
        const [fromX, fromY] = spots[i]! as [number, number];
        // Pieces with both ends on one side are skipped, which also rules out a division by zero
        // below.
        if (fromX < edge === x! < edge) return;
        const crossing = fromY + ((edge - fromX) / (x! - fromX)) * (y! - fromY);
        if (crossing > 0 && crossing < TILE) found.push(crossing.toFixed(0));
      });
    }
  }
  return found.sort((a, b) => Number(a) - Number(b));
}

test.each([11, 13, 14, 15, 16, 18])('at zoom %i roads go on in the next tile', (zoom) => {
  const { x, y } = project(19.0596, 72.8395);
  const [column, row] = [x, y].map((at) => Math.floor((at * 2 ** (zoom - 15)) / TILE)) as [
    number,
    number,
  ];
  let roads = 0;
  for (let next = 0; next < 12; next++) {
    const leaving = crossings(drawTile(zoom, column + next, row), TILE);
    expect(crossings(drawTile(zoom, column + next + 1, row), 0)).toEqual(leaving);
    roads += leaving.length;
  }
  // Without this, tiles that have no roads at all would pass.
  expect(roads).toBeGreaterThan(0);
});

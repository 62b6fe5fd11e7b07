import { notFound } from '../http/refusal';
import { drawTile } from '../rules/map/mapTile';
import type { Feature } from '../sandbox';

/** Ground for the browser's map: streets that nobody has built, under the names of real places. */
export const tiles: Feature = async (app) => {
  app.get<{ Params: { z: string; x: string; y: string } }>(
    '/map/:z/:x/:y.svg',
    async ({ params }, reply) => {
      const [z, x, y] = [Number(params.z), Number(params.x), Number(params.y)] as const;
      const isThere = [z, x, y].every(Number.isInteger) && z >= 0 && z <= 20;
      if (!isThere || Math.min(x, y) < 0 || Math.max(x, y) >= 2 ** z)
        throw notFound('This piece of the map');
      return reply
        .type('image/svg+xml')
        .header('cache-control', 'public, max-age=86400')
        .send(drawTile(z, x, y));
    },
  );
};

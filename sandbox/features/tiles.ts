import { notFound } from '../http/refusal';
import { drawTile } from '../rules/streets';
import type { Feature } from '../sandbox';

/** Ground for the browser's map: streets that nobody has built, under the names of real places. */
export const tiles: Feature = async (app) => {
  app.get<{ Params: { z: string; x: string; y: string } }>(
    '/tiles/:z/:x/:y',
    async ({ params }, reply) => {
      const [z, x, y] = [params.z, params.x, params.y].map((value) => parseInt(value, 10));
      if (!(z! >= 0 && z! <= 20 && x! >= 0 && y! >= 0)) throw notFound('This piece of the map');
      return reply
        .type('image/svg+xml')
        .header('cache-control', 'public, max-age=86400')
        .send(drawTile(z!, x!, y!));
    },
  );
};

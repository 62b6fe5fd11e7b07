import type { FastifyInstance } from 'fastify';

const PATH = /"(?=\/(?:pictures|uploads|pages|posts|questions|lists|profiles)\/)/g;

/** The data names pictures, uploads and pages by path. Out in the world they need the host that the app has reached. */
export function completeAddresses(app: FastifyInstance): void {
  app.addHook('onSend', async (request, _reply, payload) => {
    if (typeof payload !== 'string' || !/^\/(v[12]|api)\//.test(request.url)) return payload;
    const origin = `${request.protocol}://${request.host}`;
    return payload.replace(PATH, `"${origin}`);
  });
}

import type { FastifyInstance } from 'fastify';

const FILES = /"(?=\/(?:pictures|uploads|pages)\/)/g;
const LINKS = /"(?=\/(?:posts|questions|lists|profiles)\/)/g;

/**
 * The data names pictures, uploads and pages by path. Out in the world they need the host that the
 * app has reached. Links lead to the app itself, which `npm run dev` serves from another one.
 */
export function completeAddresses(app: FastifyInstance): void {
  app.addHook('onSend', async (request, _reply, payload) => {
    if (typeof payload !== 'string' || !/^\/(v[12]|api)\//.test(request.url)) return payload;
    const origin = `${request.protocol}://${request.host}`;
    const app = request.headers.origin ?? origin;
    return payload.replace(FILES, `"${origin}`).replace(LINKS, `"${app}`);
  });
}

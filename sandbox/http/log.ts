import type { FastifyInstance } from 'fastify';

/** One short line for each request of the app. Bodies and headers stay out of it: they hold tokens and codes. */
export function logRequests(app: FastifyInstance, write: (line: string) => void): void {
  app.addHook('onResponse', async (request, reply) => {
    if (request.method === 'OPTIONS' || !/^\/(v[12]|api|sandbox|uploads)\//.test(request.url))
      return;
    const [path, query = ''] = request.url.split('?');
    const shown = query.replace(/(token|signature|mobile)=[^&]*/g, '$1=…').slice(0, 90);
    const time = `${Math.round(reply.elapsedTime)} ms`;
    write(`${reply.statusCode} ${request.method} ${path}${shown && `?${shown}`} ${time}`);
  });
}

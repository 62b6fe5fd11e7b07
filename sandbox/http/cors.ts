import type { FastifyInstance } from 'fastify';

const THIS_COMPUTER = ['localhost', '127.0.0.1', '[::1]'];

/** The host of a page's origin, without its port. */
export const hostOf = (origin: string): string => origin.replace(/^https?:\/\/|:\d+$/g, '');

/**
 * Opens the sandbox to pages on other ports, as Metro's are in development. A website that is open in
 * the same browser gets nothing: the sandbox may hold a real address book.
 */
export function openToOtherPorts(app: FastifyInstance): void {
  app.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers;
    if (!origin || ![request.hostname, ...THIS_COMPUTER].includes(hostOf(origin))) return;
    reply.headers({ 'access-control-allow-origin': origin, vary: 'Origin' });
    if (request.method !== 'OPTIONS') return;
    return reply
      .headers({
        'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
        'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
        'access-control-max-age': '600',
      })
      .code(204)
      .send();
  });
}

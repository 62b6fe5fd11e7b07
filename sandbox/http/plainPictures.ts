import { readFileSync } from 'node:fs';

import type { FastifyInstance } from 'fastify';

import { masterFile } from '../data/masters';

/**
 * Answers with one plain ground for all pictures. Drawing the town's photos takes seconds, in which a
 * browser's few connections have no room for anything else.
 */
export function answerPlainPictures(app: FastifyInstance): void {
  const ground = readFileSync(masterFile('grounds', 'slate')!);
  app.addHook('onRequest', async (request, reply) => {
    if (request.url.startsWith('/pictures/')) return reply.type('image/webp').send(ground);
  });
}

/*
 * Keeps a log of service calls in the sandbox's world, which can be added to, read back by service
 * and emptied.
 */
import type { Feature } from '../sandbox';
import type { ServiceCall } from '../types/services';

/** Where the browser's adapters of outside services leave their calls. */
export const services: Feature = async (app, { sandbox }) => {
  app.post<{ Body?: ServiceCall | ServiceCall[] }>('/services/calls', async ({ body }, reply) => {
    // One call, a list of calls and a missing body all become a flat list; a missing body adds
    // nothing.
    sandbox.world.calls.push(...[body ?? []].flat());
    return reply.code(204).send();
  });

  app.get<{ Querystring: { service?: string } }>('/services/calls', async ({ query }) =>
    sandbox.world.calls.filter(({ service }) => !query.service || service === query.service),
  );

  app.delete('/services/calls', async (_request, reply) => {
    // Empties the array in place, so whoever holds it sees it empty too.
    sandbox.world.calls.length = 0;
    return reply.code(204).send();
  });
};

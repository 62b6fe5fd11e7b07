import { isIP } from 'node:net';

import type { FastifyInstance } from 'fastify';

import { Refusal } from './refusal';

/** What no website can be called: an address, this computer, or a name that only the own network knows. */
const isLocal = (host: string): boolean =>
  isIP(host.replace(/^\[|\]$/g, '')) !== 0 || !host.includes('.') || host.endsWith('.local');

/**
 * A website could have its name mean this computer, and would then read the sandbox as its own pages. So
 * it answers to no other name than those it was given.
 */
export function answerKnownHosts(app: FastifyInstance, named: readonly string[]): void {
  app.addHook('onRequest', async ({ hostname }) => {
    const host = hostname.toLowerCase();
    if (isLocal(host) || named.includes(host)) return;
    throw new Refusal(
      403,
      `The sandbox doesn't answer to the name ${host}, unless SANDBOX_HOST or BASE_URL gives it.`,
    );
  });
}

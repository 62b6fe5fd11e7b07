import fastifyStatic from '@fastify/static';
import Fastify, { type FastifyInstance } from 'fastify';

import { Clock } from './clock';
import { features } from './features/features';
import { completeAddresses } from './http/addresses';
import { openToOtherPorts } from './http/cors';
import { Failures, installFailures } from './http/failures';
import { answerKnownHosts } from './http/knownHosts';
import { logRequests } from './http/log';
import { answerPlainPictures } from './http/plainPictures';
import { Refusal } from './http/refusal';
import { guardBackend } from './http/session';
import type { Sandbox } from './sandbox';
import { createWorld, type SeedName } from './seeds/seeds';

export interface SandboxOptions {
  seed?: SeedName;
  /** Epoch milliseconds at which the clock starts; the real time when absent. */
  now?: number;
  /** The clock stands still. */
  frozen?: boolean;
  /** The one-time code that signs everybody in. */
  code?: string;
  /** The names to which it answers, beside those of the own network. */
  hosts?: readonly string[];
  /** Answer pages on other ports. */
  dev?: boolean;
  /** For tests that look at no picture. */
  plainPictures?: boolean;
  /** Folder of the built app, served beside the backend. */
  app?: string;
  /** Where the line of each request goes; nowhere when absent. */
  log?: (line: string) => void;
}

export async function createSandbox(options: SandboxOptions = {}): Promise<FastifyInstance> {
  const log = options.log ?? (() => {});
  const clock = new Clock(options.now ?? Date.now(), options.frozen ?? false);
  const sandbox: Sandbox = {
    world: createWorld(options.seed ?? 'everyone', clock),
    code: options.code ?? '123456',
    failures: new Failures(),
  };
  const server = Fastify({ bodyLimit: 60 * 1024 * 1024, forceCloseConnections: true });

  readEmptyBodies(server);
  answerKnownHosts(server, options.hosts ?? []);
  if (options.dev) openToOtherPorts(server);
  if (options.plainPictures) answerPlainPictures(server);
  logRequests(server, log);
  completeAddresses(server);
  installFailures(server, sandbox.failures);
  guardBackend(server, sandbox);

  server.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    if (error instanceof Refusal) return reply.code(error.statusCode).send(error.body);
    const status = error.statusCode ?? 500;
    if (status >= 500) log(error.stack ?? error.message);
    return reply.code(status).send({ message: error.message });
  });

  for (const feature of features) await server.register(feature, { sandbox });
  if (options.app) {
    await server.register(fastifyStatic, {
      root: options.app,
      preCompressed: true,
      setHeaders: (reply, path) => {
        // These carry a hash of their content in their names.
        if (/[.-][0-9a-f]{32}\./.test(path)) {
          reply.setHeader('cache-control', 'public, max-age=31536000, immutable');
        }
      },
    });
  }

  server.setNotFoundHandler((request, reply) => {
    const path = request.url.split('?')[0]!;
    const isPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    if (options.app && isPage && !/^\/(v[12]|api|sandbox|services)\//.test(path)) {
      return reply.sendFile('index.html');
    }
    const message = `The sandbox has no reply for ${request.method} ${path}.`;
    log(message);
    return reply.code(404).send({ message });
  });
  return server;
}

/** Clients may name a JSON body and then send none. */
function readEmptyBodies(server: FastifyInstance): void {
  const parse = server.getDefaultJsonParser('ignore', 'ignore');
  server.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) => {
    if (body === '') return done(null, {});
    return parse(request, body as string, done);
  });
}

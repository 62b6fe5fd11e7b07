import type { FastifyInstance } from 'fastify';

export interface Failure {
  /** Path without the query, `*` stands for anything: "/v1/listings", "/v1/orders/*". */
  path: string;
  method?: string;
  /** Answer with this status and body in place of the real reply. */
  status?: number;
  body?: unknown;
  /** Hold the reply back. What it says is settled when the request comes in. */
  delay_ms?: number;
  /** How many replies it is for; 1 when absent. */
  times?: number;
}

/** Replies that a test wants to fail or to be late. */
export class Failures {
  #waiting: Failure[] = [];

  add(failure: Failure): void {
    this.#waiting.push({ times: 1, ...failure });
  }

  clear(): void {
    this.#waiting = [];
  }

  take(method: string, path: string): Failure | undefined {
    const found = this.#waiting.find(
      (failure) =>
        (failure.method ?? method).toUpperCase() === method && matches(failure.path, path),
    );
    if (found && --found.times! <= 0)
      this.#waiting = this.#waiting.filter((failure) => failure !== found);
    return found;
  }
}

const matches = (pattern: string, path: string): boolean =>
  new RegExp(
    `^${pattern
      .split('*')
      .map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'))
      .join('.*')}$`,
  ).test(path);

export function installFailures(app: FastifyInstance, failures: Failures): void {
  const delays = new WeakMap<object, number>();
  app.addHook('onRequest', async (request, reply) => {
    const path = request.url.split('?')[0]!;
    if (request.method === 'OPTIONS' || path.startsWith('/sandbox/')) return;
    const failure = failures.take(request.method, path);
    if (!failure) return;
    if (failure.delay_ms) delays.set(request, failure.delay_ms);
    if (failure.status) {
      return reply
        .code(failure.status)
        .send(failure.body ?? { message: 'This reply was made to fail.' });
    }
  });
  app.addHook('onSend', async (request) => {
    const delay = delays.get(request);
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  });
}

import { Clock } from '../../sandbox/clock';
import { Failures } from '../../sandbox/http/failures';
import { notFound, Refusal } from '../../sandbox/http/refusal';
import type { Feature, Sandbox } from '../../sandbox/sandbox';
import { createWorld } from '../../sandbox/seeds/seeds';

/** What a request says, as far as the sandbox reads it. */
interface Call {
  method: string;
  /** With the slash in front, without the query. */
  path: string;
  query?: Record<string, string>;
  body?: unknown;
  token?: string;
}

/**
 * Features of the sandbox without a server: answers take no time and come in the same order in every run, so
 * that a test can be the clock and the network.
 */
export async function openBackend(features: readonly Feature[], now: number) {
  const sandbox: Sandbox = {
    world: createWorld('everyone', new Clock(now, true)),
    code: '123456',
    failures: new Failures(),
  };
  const routes: { method: string; path: RegExp; handle: (request: object) => unknown }[] = [];
  const on = (method: string) => (path: string, handle: (request: object) => unknown) => {
    // "/v1/carts/:id(^\\d+$)"
    const pattern = path.replace(
      /:(\w+)(?:\(\^(.+?)\$\))?/g,
      (_, name: string, is = '[^/]+') => `(?<${name}>${is})`,
    );
    routes.push({ method, path: new RegExp(`^${pattern}$`), handle });
  };
  const methods = ['get', 'post', 'put', 'patch', 'delete'];
  const app = Object.fromEntries(methods.map((method) => [method, on(method)]));
  for (const feature of features) await feature(app as never, { sandbox });
  // "/v1/feed/posts/user_lists" goes before "/v1/feed/posts/:slug".
  const wildness = ({ path }: { path: RegExp }) => path.source.split('(?<').length;
  routes.sort((a, b) => wildness(a) - wildness(b));

  async function answer({ method, path, query = {}, body, token = '' }: Call) {
    try {
      const route = routes.find((one) => one.method === method && one.path.test(path));
      if (!route) throw notFound(path);
      const person = sandbox.world.personByToken(token) ?? null;
      const params = { ...route.path.exec(path)!.groups };
      const request = { params, query, body, person, headers: {}, url: path };
      // What was answered stays as it was, whatever happens before it arrives.
      return { status: 200, body: structuredClone(await route.handle(request)) };
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return { status: error.statusCode, body: error.body as unknown };
    }
  }
  return { world: sandbox.world, answer };
}

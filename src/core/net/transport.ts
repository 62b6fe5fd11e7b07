import { config } from '@/platform/config';
import { appVersion } from '@/platform/device';

const LONGEST_WAIT_MS = 60_000;

export interface WireRequest {
  method: string;
  /** With the version in front. */
  path: string;
  params?: object;
  body?: unknown;
  headers?: Record<string, string>;
  signal?: AbortSignal;
}

export interface WireReply {
  status: number;
  /** The body as JSON, or its text where it isn't any. */
  data: unknown;
  isPage: boolean;
}

/** Why there is no reply at all. */
export class NoReply extends Error {
  constructor(readonly reason: 'timeout' | 'offline' | 'cancelled') {
    super(reason);
  }
}

/** The last step before the network; tests put their own in its place. */
export const wire = { fetch: (address: string, init: RequestInit) => fetch(address, init) };

/** Lists travel as `key[]=a&key[]=b`; what has no value stays at home. */
export function writeQuery(params: object = {}): string {
  const pairs = Object.entries(params).flatMap(([key, value]) =>
    Array.isArray(value) ? value.map((item) => [`${key}[]`, item]) : [[key, value]],
  );
  return pairs
    .filter(([, value]) => value !== undefined && value !== null)
    .map((pair) => pair.map((text) => encodeURIComponent(String(text))).join('='))
    .join('&');
}

function readBody(text: string): unknown {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return text;
  }
}

/** Sends a request to the backend and waits a minute at most. Throws `NoReply` when nothing comes. */
export async function exchange(request: WireRequest): Promise<WireReply> {
  const { method, path, params, body, headers, signal } = request;
  const query = writeQuery(params);
  const joint = path.includes('?') ? '&' : '?';
  const abort = new AbortController();
  const cancel = () => abort.abort();
  const timer = setTimeout(cancel, LONGEST_WAIT_MS);
  signal?.addEventListener('abort', cancel);
  if (signal?.aborted) cancel();
  const started = Date.now();

  try {
    const reply = await wire.fetch(`${config.BASE_URL}${path}${query && joint + query}`, {
      method: method.toUpperCase(),
      headers: {
        langId: '1',
        Accept: 'application/json',
        'x-api-key': config.X_API_KEY,
        'app-version': appVersion,
        ...(body !== undefined && { 'Content-Type': 'application/json' }),
        ...headers,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: abort.signal,
    });
    const data = readBody(await reply.text());
    const isPage = (reply.headers.get('content-type') ?? '').includes('text/html');
    return { status: reply.status, data, isPage };
  } catch (cause) {
    if (cause instanceof NoReply) throw cause;
    if (signal?.aborted) throw new NoReply('cancelled');
    throw new NoReply(Date.now() - started >= LONGEST_WAIT_MS ? 'timeout' : 'offline');
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
}

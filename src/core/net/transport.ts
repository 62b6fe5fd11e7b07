import { config } from '@/platform/config';
import { appVersion } from '@/platform/device';
import { untilAborted } from '@/platform/untilAborted';

import { untilReplied } from './afterReplies';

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
  /** A page, or data that broke off halfway. */
  isUnreadable: boolean;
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

function readBody(text: string, type: string): Pick<WireReply, 'data' | 'isUnreadable'> {
  try {
    return { data: text ? JSON.parse(text) : null, isUnreadable: false };
  } catch {
    return { data: text, isUnreadable: /json|html/.test(type) };
  }
}

async function ask(request: WireRequest, signal: AbortSignal): Promise<WireReply> {
  const { method, path, params, body, headers } = request;
  const query = writeQuery(params);
  const joint = path.includes('?') ? '&' : '?';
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
    signal,
  });
  const text = await untilAborted(signal, reply.text());
  return { status: reply.status, ...readBody(text, reply.headers.get('content-type') ?? '') };
}

/** Sends a request to the backend and waits a minute at most. Throws `NoReply` when nothing comes. */
export async function exchange(request: WireRequest): Promise<WireReply> {
  const { signal } = request;
  const abort = new AbortController();
  let reason: NoReply['reason'] = 'offline';
  const giveUp = (why: NoReply['reason']) => {
    reason = why;
    abort.abort();
  };
  const timer = setTimeout(() => giveUp('timeout'), LONGEST_WAIT_MS);
  const cancel = () => giveUp('cancelled');
  signal?.addEventListener('abort', cancel);
  if (signal?.aborted) cancel();

  try {
    return await untilReplied(ask(request, abort.signal));
  } catch (cause) {
    throw cause instanceof NoReply ? cause : new NoReply(reason);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
}

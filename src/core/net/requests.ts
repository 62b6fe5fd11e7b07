import { send, SERVER_TROUBLE, type ApiRequest, type Outcome } from './client';
import type { EndpointPath } from './endpoints';
import type { Read, Reader } from './records';
import { isRefused, type ReadResult, type WriteResult } from './results';

/**
 * The way to the backend. A failure is a result with `status` false; nothing here ever throws.
 * `read` cleans the reply and gives it its type; a reply that it can't use is a failure. Without it
 * the reply is of no known type, and nobody can read it:
 *
 *     getRequestCall(apiEndpoints.GET_LISTING, { lat, lon }, 'v1/', { read: readListingPage });
 */

export type ApiVersion = 'v1/' | 'v2/';

/** Sent as they are, lists as `key[]=a&key[]=b`; what is null or undefined is left out. */
export type QueryParams = Record<string, unknown>;

export interface RequestOptions {
  /** A stored token replaces an "Authorization" given here. */
  headers?: Record<string, string>;
  /** Calls the request off; it then fails without an HTTP status. */
  signal?: AbortSignal;
}

type AnyReader = Reader<unknown>;

interface WithReader<From extends AnyReader> extends RequestOptions {
  /** Made of the readers of `core/net/records`. */
  read?: From;
}

export async function getRequestCall<From extends AnyReader = AnyReader>(
  path: EndpointPath,
  params: QueryParams = {},
  version: ApiVersion = 'v1/',
  options: WithReader<From> = {},
): Promise<ReadResult<Read<From>>> {
  return read({ method: 'get', path: version + path, params }, options);
}

/** POST */
export async function requestCall<From extends AnyReader = AnyReader>(
  path: EndpointPath,
  body?: object,
  version: ApiVersion = 'v1/',
  options: WithReader<From> = {},
): Promise<ReadResult<Read<From>>> {
  return read({ method: 'post', path: version + path, body }, options);
}

export async function deleteRequestCall<From extends AnyReader = AnyReader>(
  path: EndpointPath,
  params: QueryParams = {},
  version: ApiVersion = 'v1/',
  options: WithReader<From> = {},
): Promise<ReadResult<Read<From>>> {
  return read({ method: 'delete', path: version + path, params }, options);
}

export async function requestCallPut<From extends AnyReader = AnyReader>(
  path: EndpointPath,
  body?: object,
  version: ApiVersion = 'v1/',
  options: WithReader<From> = {},
): Promise<WriteResult<Read<From>>> {
  return write({ method: 'put', path: version + path, body }, options);
}

export async function requestCallPatch<From extends AnyReader = AnyReader>(
  path: EndpointPath,
  body?: object,
  version: ApiVersion = 'v1/',
  options: WithReader<From> = {},
): Promise<WriteResult<Read<From>>> {
  return write({ method: 'patch', path: version + path, body }, options);
}

async function read<From extends AnyReader>(
  request: ApiRequest,
  options: WithReader<From>,
): Promise<ReadResult<Read<From>>> {
  const outcome = await ask(request, options);
  return outcome.ok
    ? { status: true, message: '', data: outcome.data }
    : { status: false, message: outcome.error, data: null };
}

async function write<From extends AnyReader>(
  request: ApiRequest,
  options: WithReader<From>,
): Promise<WriteResult<Read<From>>> {
  const outcome = await ask(request, options);
  if (outcome.ok) {
    return { status: true, message: '', data: outcome.data, statusCode: outcome.status };
  }
  const { error } = outcome;
  return {
    status: false,
    message: error.message,
    data: error.data,
    statusCode: error.status,
    isRefused: isRefused(error),
  };
}

async function ask<From extends AnyReader>(
  request: ApiRequest,
  { read: clean, ...options }: WithReader<From>,
): Promise<Outcome<Read<From>>> {
  const outcome = await send({ ...request, ...options });
  if (!outcome.ok) return outcome;
  const data = clean ? clean(outcome.data) : outcome.data;
  return clean && data === undefined
    ? { ok: false, error: { message: SERVER_TROUBLE, status: outcome.status } }
    : { ...outcome, data: data as Read<From> };
}

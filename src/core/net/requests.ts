import { send, SERVER_TROUBLE, type ApiRequest, type Outcome } from './client';
import type { EndpointPath } from './endpoints';
import type { Reader } from './records';
import type { ReadResult, WriteResult } from './results';

/**
 * The way to the backend. A failure is a result with `status` false; nothing here ever throws.
 * `read` cleans the reply and gives it its type; a reply that it can't use is a failure:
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

interface WithReader<Data> extends RequestOptions {
  /** One of the readers of `core/net/records`. Leave it out only where nobody reads the reply. */
  read?: Reader<Data | undefined>;
}

export async function getRequestCall<Data>(
  path: EndpointPath,
  params: QueryParams = {},
  version: ApiVersion = 'v1/',
  options: WithReader<Data> = {},
): Promise<ReadResult<Data>> {
  return read({ method: 'get', path: version + path, params }, options);
}

/** POST */
export async function requestCall<Data>(
  path: EndpointPath,
  body?: object,
  version: ApiVersion = 'v1/',
  options: WithReader<Data> = {},
): Promise<ReadResult<Data>> {
  return read({ method: 'post', path: version + path, body }, options);
}

export async function deleteRequestCall<Data>(
  path: EndpointPath,
  params: QueryParams = {},
  version: ApiVersion = 'v1/',
  options: WithReader<Data> = {},
): Promise<ReadResult<Data>> {
  return read({ method: 'delete', path: version + path, params }, options);
}

export async function requestCallPut<Data>(
  path: EndpointPath,
  body?: object,
  version: ApiVersion = 'v1/',
  options: WithReader<Data> = {},
): Promise<WriteResult<Data>> {
  return write({ method: 'put', path: version + path, body }, options);
}

export async function requestCallPatch<Data>(
  path: EndpointPath,
  body?: object,
  version: ApiVersion = 'v1/',
  options: WithReader<Data> = {},
): Promise<WriteResult<Data>> {
  return write({ method: 'patch', path: version + path, body }, options);
}

async function read<Data>(
  request: ApiRequest,
  options: WithReader<Data>,
): Promise<ReadResult<Data>> {
  const outcome = await ask(request, options);
  return outcome.ok
    ? { status: true, message: '', data: outcome.data }
    : { status: false, message: outcome.error, data: null };
}

async function write<Data>(
  request: ApiRequest,
  options: WithReader<Data>,
): Promise<WriteResult<Data>> {
  const outcome = await ask(request, options);
  return outcome.ok
    ? { status: true, message: '', data: outcome.data, statusCode: outcome.status }
    : { status: false, message: outcome.error.message, data: outcome.error.data };
}

async function ask<Data>(
  request: ApiRequest,
  { read: clean, ...options }: WithReader<Data>,
): Promise<Outcome<Data>> {
  const outcome: Outcome<Data> = await send({ ...request, ...options });
  if (!outcome.ok || !clean) return outcome;
  const data = clean(outcome.data);
  return data === undefined
    ? { ok: false, error: { message: SERVER_TROUBLE } }
    : { ...outcome, data };
}

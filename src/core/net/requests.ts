import { send, type ApiRequest, type Outcome } from './client';
import type { EndpointPath } from './endpoints';
import type { ReadResult, WriteResult } from './results';

/**
 * The way to the backend. A failure is a result with `status` false; nothing here ever throws.
 * `Data` is the type of a successful reply: `getRequestCall<ListingPage>(apiEndpoints.GET_LISTING)`.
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

export async function getRequestCall<Data>(
  path: EndpointPath,
  params: QueryParams = {},
  version: ApiVersion = 'v1/',
  options: RequestOptions = {},
): Promise<ReadResult<Data>> {
  return read({ method: 'get', path: version + path, params, ...options });
}

/** POST */
export async function requestCall<Data>(
  path: EndpointPath,
  body?: object,
  version: ApiVersion = 'v1/',
  options: RequestOptions = {},
): Promise<ReadResult<Data>> {
  return read({ method: 'post', path: version + path, body, ...options });
}

export async function deleteRequestCall<Data>(
  path: EndpointPath,
  params: QueryParams = {},
  version: ApiVersion = 'v1/',
): Promise<ReadResult<Data>> {
  return read({ method: 'delete', path: version + path, params });
}

export async function requestCallPut<Data>(
  path: EndpointPath,
  body?: object,
  version: ApiVersion = 'v1/',
): Promise<WriteResult<Data>> {
  return write({ method: 'put', path: version + path, body });
}

export async function requestCallPatch<Data>(
  path: EndpointPath,
  body?: object,
  version: ApiVersion = 'v1/',
): Promise<WriteResult<Data>> {
  return write({ method: 'patch', path: version + path, body });
}

async function read<Data>(request: ApiRequest): Promise<ReadResult<Data>> {
  const outcome: Outcome<Data> = await send(request);
  return outcome.ok
    ? { status: true, message: '', data: outcome.data }
    : { status: false, message: outcome.error, data: null };
}

async function write<Data>(request: ApiRequest): Promise<WriteResult<Data>> {
  const outcome: Outcome<Data> = await send(request);
  return outcome.ok
    ? { status: true, message: '', data: outcome.data, statusCode: outcome.status }
    : { status: false, message: outcome.error.message, data: outcome.error.data };
}

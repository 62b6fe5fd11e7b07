import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { http } from './client';

/** For tests: answers what the app sends, below everything that the app itself does with requests. */

export interface SentRequest {
  method: string;
  /** With the version, without the query. */
  path: string;
  query: URLSearchParams;
  headers: Record<string, unknown>;
  body: unknown;
}

export type Answer = { status: number; body?: unknown; type?: string } | 'timeout' | 'offline';

/** Returns the list of requests, which grows as they arrive. */
export function answerRequests(
  answer: (request: SentRequest) => Answer | Promise<Answer>,
): SentRequest[] {
  const requests: SentRequest[] = [];
  http.defaults.adapter = async (config) => {
    const request = readRequest(config);
    requests.push(request);
    const reply = await answer(request);
    if (reply === 'timeout') throw new AxiosError('timeout', 'ECONNABORTED', config);
    if (reply === 'offline') throw new AxiosError('Network Error', 'ERR_NETWORK', config);

    const { status, body = null, type = 'application/json' } = reply;
    const response: AxiosResponse = {
      status,
      statusText: '',
      headers: { 'content-type': type },
      data: type === 'application/json' ? JSON.stringify(body) : body,
      config,
    };
    if (status >= 200 && status < 300) return response;
    throw new AxiosError(`Status ${status}`, undefined, config, null, response);
  };
  return requests;
}

function readRequest(config: InternalAxiosRequestConfig): SentRequest {
  const { pathname, searchParams } = new URL(http.getUri(config), 'http://backend');
  return {
    method: config.method ?? '',
    path: pathname.slice(1),
    query: searchParams,
    headers: config.headers.toJSON(),
    body: typeof config.data === 'string' ? JSON.parse(config.data) : undefined,
  };
}

import { config } from '@/platform/config';
import { untilAborted } from '@/platform/untilAborted';

import { NoReply, wire } from './transport';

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

/** What no test has answered ends with the last one, and so does what the app does next: Jest would wait for it. */
const theEnd = new Promise<Answer>((resolve) => {
  afterAll(() => {
    jest.useFakeTimers();
    resolve('offline');
  });
});

/** Returns the list of requests, which grows as they arrive. */
export function answerRequests(
  answer: (request: SentRequest) => Answer | Promise<Answer>,
): SentRequest[] {
  const requests: SentRequest[] = [];
  wire.fetch = async (address, { method = 'GET', headers, body, signal }) => {
    const { pathname, searchParams } = new URL(
      address.slice(config.BASE_URL.length),
      'http://backend',
    );
    const request: SentRequest = {
      method: method.toLowerCase(),
      path: pathname.slice(1),
      query: searchParams,
      headers: { ...(headers as Record<string, string>) },
      body: typeof body === 'string' ? JSON.parse(body) : undefined,
    };
    requests.push(request);
    const answered = Promise.race([answer(request), theEnd]);
    // A request that is called off ends at once, as in the app: nothing waits for its answer.
    const reply = await (signal ? untilAborted(signal, answered) : answered);
    if (signal?.aborted) throw new Error('Aborted');
    if (reply === 'timeout') throw new NoReply('timeout');
    if (reply === 'offline') throw new TypeError('Network request failed');

    const { status, body: data = null, type = 'application/json' } = reply;
    return {
      status,
      headers: new Headers({ 'content-type': type }),
      text: async () => (type === 'application/json' ? JSON.stringify(data) : String(data)),
    } as Response;
  };
  return requests;
}

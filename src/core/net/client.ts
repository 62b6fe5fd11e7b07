import { create, isAxiosError, isCancel } from 'axios';

import { sessionNumber } from '@/core/session/sessionEnd';
import { getToken } from '@/core/session/tokenStorage';
import {
  checkFeedCreationIncentives,
  checkRestaurantMentionIncentives,
  makeCallForFirstFeedCreation,
  type CreatedComment,
  type CreatedPost,
} from '@/core/tokens/incentives';
import { config } from '@/platform/config';
import { appVersion } from '@/platform/device';

import { withCartFields } from './cartFields';
import { apiEndpoints } from './endpoints';
import type { ApiError, ErrorBody } from './results';
import { meetUnauthorized } from './unauthorized';

/** Only `send` uses it; tests put their own adapter in. */
export const http = create({
  baseURL: config.BASE_URL,
  timeout: 60_000,
  responseType: 'json',
  headers: {
    langId: 1,
    Accept: 'application/json',
    'x-api-key': config.X_API_KEY,
    'app-version': appVersion,
  },
});

export interface ApiRequest {
  method: 'get' | 'post' | 'put' | 'patch' | 'delete';
  /** With the version in front. */
  path: string;
  params?: object;
  body?: unknown;
  headers?: Record<string, string>;
  signal?: AbortSignal;
}

export type Outcome<Data> =
  { ok: true; data: Data; status: number } | { ok: false; error: ApiError };

/** Sends a request with all that every request carries, and acts on what concerns the whole app. */
export async function send<Data>(request: ApiRequest): Promise<Outcome<Data>> {
  const { method, path, params, headers, signal } = request;
  let credentials: Credentials = { token: null, session: sessionNumber() };
  try {
    credentials = await presentCredentials();
    const { token } = credentials;
    const reply = await http.request<Data>({
      method,
      url: path,
      params,
      data: withCartFields(path, request.body),
      headers: token ? { ...headers, Authorization: token } : headers,
      signal,
    });
    if (isOutdated(credentials)) return { ok: false, error: { message: 'You are signed out.' } };
    if (String(reply.headers['content-type']).includes('text/html')) {
      // A page instead of data: a hotel's sign-in page, or a server that doesn't know the path.
      return { ok: false, error: { message: SERVER_TROUBLE, status: reply.status } };
    }
    if (method === 'post') afterPost(path, reply.data);
    return { ok: true, data: reply.data, status: reply.status };
  } catch (cause) {
    const error = describeFailure(cause);
    if (error.status === 401 && !isOutdated(credentials)) {
      await meetUnauthorized(error.data, credentials.token).catch(() => {
        // The token can't be read, so nobody can say that it was this one that was refused.
      });
    }
    return { ok: false, error };
  }
}

interface Credentials {
  token: string | null;
  session: number;
}

async function presentCredentials(): Promise<Credentials> {
  const session = sessionNumber();
  const token = await getToken();
  return session === sessionNumber() ? { token, session } : presentCredentials();
}

/** What a session asked for is of no use after its end. Guests' requests belong to no session. */
const isOutdated = ({ token, session }: Credentials): boolean =>
  token !== null && session !== sessionNumber();

/** Whatever happens in here, the request itself has succeeded. */
function afterPost(path: string, body: unknown): void {
  try {
    if (path.endsWith(apiEndpoints.FEED_POST) || path.endsWith(apiEndpoints.FEED_QUESTIONS)) {
      void makeCallForFirstFeedCreation(body as CreatedPost);
      checkFeedCreationIncentives(body as CreatedPost);
    } else if (path.endsWith(apiEndpoints.COMMENTS)) {
      checkRestaurantMentionIncentives(body as CreatedComment);
    }
  } catch {
    // A reward that can't be announced is still credited.
  }
}

const SERVER_TROUBLE = 'Something went wrong. Please try again.';

function describeFailure(cause: unknown): ApiError {
  if (isCancel(cause)) return { message: 'The request was cancelled.' };
  if (!isAxiosError(cause)) return { message: SERVER_TROUBLE };
  if (!cause.response) {
    return {
      message:
        cause.code === 'ECONNABORTED' || cause.code === 'ETIMEDOUT'
          ? 'This is taking too long. Please try again.'
          : 'No connection. Please check your internet and try again.',
    };
  }
  const { data: reply, status } = cause.response;
  const data: ErrorBody | undefined = typeof reply === 'object' && reply ? reply : undefined;
  const words = [data?.message, data?.error_message].find(
    (text) => typeof text === 'string' && text.trim(),
  );
  return { message: words ?? SERVER_TROUBLE, data, status };
}

import { sessionNumber } from '@/core/session/sessionEnd';
import { getToken } from '@/core/session/tokenStorage';
import { strings } from '@/core/tables/strings';
import {
  checkFeedCreationIncentives,
  checkRestaurantMentionIncentives,
  makeCallForFirstFeedCreation,
  type CreatedComment,
  type CreatedPost,
} from '@/core/tokens/incentives';

import { apiEndpoints } from './endpoints';
import { meetUnauthorized } from './meetUnauthorized';
import { readErrorBody, type ApiError } from './results';
import { exchange, NoReply, type WireReply, type WireRequest } from './transport';

export interface ApiRequest extends WireRequest {
  method: 'get' | 'post' | 'put' | 'patch' | 'delete';
}

export type Outcome<Data> =
  { ok: true; data: Data; status: number } | { ok: false; error: ApiError };

/** Sends a request with all that every request carries, and acts on what concerns the whole app. */
export async function send(request: ApiRequest): Promise<Outcome<unknown>> {
  const { method, path, headers } = request;
  let credentials: Credentials = { token: null, session: sessionNumber() };
  try {
    credentials = await presentCredentials();
    const { token } = credentials;
    const reply = await exchange({
      ...request,
      headers: token ? { ...headers, Authorization: token } : headers,
    });
    const error = refusalIn(reply);
    if (error) {
      if (error.status === 401 && !isOutdated(credentials)) {
        await meetUnauthorized(error.data, token).catch(() => {
          // The token can't be read, so nobody can say that it was this one that was refused.
        });
      }
      return { ok: false, error };
    }
    if (isOutdated(credentials)) return { ok: false, error: { message: strings.msgSignedOut } };
    if (method === 'post') afterPost(path, reply.data);
    return { ok: true, data: reply.data, status: reply.status };
  } catch (cause) {
    const reason = cause instanceof NoReply ? cause.reason : 'trouble';
    return { ok: false, error: { message: withoutReply[reason] } };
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

export const SERVER_TROUBLE = 'Something went wrong. Please try again.';

const withoutReply = {
  timeout: 'This is taking too long. Please try again.',
  offline: 'No connection. Please check your internet and try again.',
  cancelled: 'The request was cancelled.',
  trouble: SERVER_TROUBLE,
};

/** What went wrong by the backend's account, or undefined when nothing did. */
function refusalIn({ status, data: body, isUnreadable }: WireReply): ApiError | undefined {
  const isFine = status >= 200 && status < 300;
  // Such as a hotel's sign-in page, or the page of a server that doesn't know the path.
  if (isFine) return isUnreadable ? { message: SERVER_TROUBLE, status } : undefined;
  const data = readErrorBody(body);
  const words = [data?.message, data?.error_message].find((text) => text?.trim());
  return { message: words ?? SERVER_TROUBLE, data, status };
}

import { isPersonAway } from '../session/person';
import { asSent, flag, id, number, record, text, type Read } from './records';

/** What the backend says about a refusal, as far as anybody reads it. */
export type ErrorBody = Read<typeof readErrorBody>;
export const readErrorBody = record({
  message: text,
  error_message: text,
  error_code: id,
  error: asSent,
  /** On a 401: whether the account is blocked, or only the token refused. */
  status: text,
  cart_info: record({ gross_amount: number }),
  pos_item_id: id,
  cart_operations_in_progress: flag,
});

export interface ApiError {
  /** Fit to be shown: the backend's own words where it has any. */
  message: string;
  /** The reply's body; missing when no usable reply came. */
  data?: ErrorBody;
  /** The HTTP status; missing when no reply came. */
  status?: number;
}

/**
 * Whether the backend has said no to what was asked. After no reply, one that can't be used, trouble on
 * its side or a refused token, the request may have done its work all the same.
 */
export const isRefused = ({ status = 0 }: ApiError): boolean =>
  status >= 400 && status < 500 && ![401, 408, 429].includes(status);

/**
 * Why a GET has brought nothing: "gone" when there is no such thing, or not for this person; null when
 * nobody could say. After a refused token a guest is told nothing of what the person may see.
 */
export const whyMissing = (message: ApiError | ''): 'gone' | null =>
  message && isRefused(message) && !isPersonAway() ? 'gone' : null;

/** Outcome of a GET, POST or DELETE: a failure comes as a record in `message`. */
export type ReadResult<Data> =
  { status: true; message: ''; data: Data } | { status: false; message: ApiError; data: null };

/**
 * Outcome of a PUT or PATCH: a failure comes as a text in `message`, its reply's body in `data`.
 * `isRefused` when the backend has said no; `statusCode` is missing when no reply came.
 */
export type WriteResult<Data> =
  | { status: true; message: ''; data: Data; statusCode: number }
  | {
      status: false;
      message: string;
      data: ErrorBody | undefined;
      statusCode?: number;
      isRefused: boolean;
    };

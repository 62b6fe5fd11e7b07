import type { ErrorBody } from '@/core/net/results';

/** Thrown by a reply that says no. The app shows `message` or `error_message`. */
export class Refusal extends Error {
  readonly body: ErrorBody;

  constructor(
    readonly statusCode: number,
    message: string,
    more: Omit<ErrorBody, 'message' | 'error_message'> = {},
  ) {
    super(message);
    this.body = { message, error_message: message, ...more };
  }
}

export const notFound = (what: string) =>
  new Refusal(404, `${what} was not found.`, { error_code: 'not_found' });

import { config, isSandbox } from '../config';
import { isCardNumber, isUpiId, networkOf } from './instruments';
import type { CheckoutFailure, CheckoutResult, PaymentGateway } from './types';

/** A checkout that waits for the person's yes or no. */
export interface OpenCheckout {
  id: string;
  /** What they pay with, in words. */
  title: string;
  /** Rupees. */
  amount: number;
}

/** How a checkout ended; neither when the person closed it. */
export interface CheckoutEnd {
  proof?: CheckoutResult;
  failure?: object;
}

export const bankAddress = (path: string): string => `${config.BASE_URL}bank/${path}`;

/** Asks the sandbox, which stands in the gateway's place. */
export async function askBank<Reply>(path: string, body?: object): Promise<Reply> {
  if (!isSandbox()) throw { description: 'No payments here' } satisfies CheckoutFailure;
  const reply = await fetch(
    bankAddress(path),
    body && {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    },
  );
  const data = await reply.json();
  if (!reply.ok) throw { description: data.message } satisfies CheckoutFailure;
  return data;
}

/** Puts an end in the gateway's words. */
export function endCheckout({ proof, failure }: CheckoutEnd): CheckoutResult {
  if (proof) return proof;
  const error = failure ?? { code: 'BAD_REQUEST_ERROR', description: 'Payment cancelled' };
  throw { description: JSON.stringify({ error }) } satisfies CheckoutFailure;
}

/** All of a gateway that needs nobody to look at it. */
export const sandboxBank: Omit<PaymentGateway, 'openCheckout' | 'listUpiApps'> = {
  start: () => undefined,
  listMethods: (keyId) => askBank(`v1/methods?key_id=${encodeURIComponent(keyId)}`),
  isCardNumber: async (number) => isCardNumber(number),
  networkOf: async (number) => networkOf(number),
  isUpiId: async (id) => isUpiId(id),
};

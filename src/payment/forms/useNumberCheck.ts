import { useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import { paymentGateway } from '@/platform/paymentGateway/paymentGateway';
import { wait } from '@/platform/wait';

import type { NumberCheck } from './cardRules';
import { LEAST_DIGITS } from './cardTyping';

/** Most numbers have a last digit after these: who is still typing is told of no mistake. */
const LAST_DIGIT_MS = 700;

/** Asks the gateway about a card's number while it is being typed. */
export function useNumberCheck(): [check: NumberCheck, ask: (digits: string) => Promise<void>] {
  const [check, setCheck] = useState<NumberCheck>({ network: '' });
  const turns = useLatestOnly();

  async function ask(digits: string): Promise<void> {
    const signal = turns.next();
    if (digits.length < LEAST_DIGITS) return setCheck({ network: '' });
    setCheck(({ network }) => ({ network }));
    try {
      const isValid = await paymentGateway.isCardNumber(digits);
      if (!isValid && digits.length === LEAST_DIGITS) await wait(LAST_DIGIT_MS);
      if (signal.aborted) return;
      setCheck(({ network }) => ({ isValid, network: isValid ? network : '' }));
      if (!isValid) return;
      const network = await paymentGateway.networkOf(digits);
      if (!signal.aborted) setCheck({ isValid, network });
    } catch {
      // Without an answer the number counts as it stands: the checkout will tell.
    }
  }

  return [check, ask];
}

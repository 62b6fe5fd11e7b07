import { useEffect, useEffectEvent, useState } from 'react';

import type { PaymentError } from '@/core/store/paymentTypes';
import { wait } from '@/platform/wait';

import { knowsMethods, prepareGateway, type UpiApps } from './prepareGateway';

const SHOWN_AFTER_MS = 500;
/** Then the page opens with what is there: most ways to pay need no list. */
const LONGEST_WAIT_MS = 10_000;

/** Readies the gateway when the page opens. The store then has what it offers, this the device's apps. */
export function usePaymentMethods(onRefused: (why: PaymentError) => void) {
  const [isLoading, setLoading] = useState(() => !knowsMethods());
  const [apps, setApps] = useState<UpiApps>({ installed: [], remembered: null });
  const refuse = useEffectEvent(onRefused);

  useEffect(() => {
    const stopWaiting = () => setLoading(false);
    const limit = setTimeout(stopWaiting, LONGEST_WAIT_MS);
    void prepareGateway({ onApps: setApps, onRefused: (why) => refuse(why) })
      .then(() => wait(SHOWN_AFTER_MS))
      .then(stopWaiting);
    return () => clearTimeout(limit);
  }, []);

  return { isLoading, ...apps };
}

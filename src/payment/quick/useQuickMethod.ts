import { useEffect, useState } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import type { UpiApp } from '@/platform/paymentGateway/types';

import { prepareGateway } from '../prepareGateway';
import { newestMethod, type QuickMethod } from './quickMethod';

/**
 * Readies the gateway whenever the cart comes to the front. What the person paid with last can then
 * pay in one touch; null while nothing is known of it.
 */
export function useQuickMethod(isFocused: boolean): QuickMethod | null {
  const [app, setApp] = useState<UpiApp | null>(null);
  const { paymentGatewayKey: key, methodsHavingDowntime: downtime } = useAppSelector(
    ({ paymentReducer }) => paymentReducer,
  );
  useEffect(() => {
    if (!isFocused) return;
    void prepareGateway({
      onApps: ({ remembered }) => setApp(remembered),
      // The page with all ways to pay says why.
      onRefused: () => undefined,
    });
  }, [isFocused]);
  return app ?? newestMethod(key?.tokens, downtime);
}

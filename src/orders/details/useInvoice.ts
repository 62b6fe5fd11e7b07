import { useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { openPdf } from '@/platform/files/pdf';

import { fetchInvoice, invoiceName } from './fetchInvoice';

/** The app takes no touches meanwhile, so an invoice that doesn't come is given up. */
const LONGEST_WAIT_MS = 20_000;
/** The overlay has gone by then. */
const OPENS_AFTER_MS = 500;

/** Fetches the invoice of an order and shows it. */
export function useInvoice(orderId: number) {
  const turns = useLatestOnly();
  const [isLoading, setIsLoading] = useState(false);

  /** Resolves to false when nothing came of it. */
  const downloadInvoice = async (): Promise<boolean> => {
    const signal = turns.next();
    const limit = setTimeout(turns.stop, LONGEST_WAIT_MS);
    setIsLoading(true);
    const place = await fetchInvoice(orderId, signal);
    clearTimeout(limit);
    setIsLoading(false);
    if (place === null) return false;
    void combinedEvents('download_invoice', { Order_ID: orderId });
    setTimeout(() => openPdf(place, invoiceName(orderId)), OPENS_AFTER_MS);
    return true;
  };

  return { isLoading, downloadInvoice };
}

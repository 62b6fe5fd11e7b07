import { useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { askForDownloads } from '@/platform/files/askForDownloads';
import { findPdf, openPdf } from '@/platform/files/pdf';
import { useBriefly } from '@/ui/frame/useBriefly';

import { fetchInvoice, invoiceName } from './fetchInvoice';

/** The app takes no touches meanwhile, so an invoice that doesn't come is given up. */
const LONGEST_WAIT_MS = 20_000;
/** The overlay has gone by then. */
const OPENS_AFTER_MS = 500;
const REFUSAL_SHOWN_MS = 2000;

/** Fetches the invoice of an order and shows it. */
export function useInvoice(orderId: number) {
  const turns = useLatestOnly();
  const [isLoading, setIsLoading] = useState(false);
  const [isRefused, showRefusal] = useBriefly(REFUSAL_SHOWN_MS);

  /** Resolves to false when the invoice didn't come. */
  const downloadInvoice = async (): Promise<boolean> => {
    const answer = await askForDownloads();
    if (answer === 'refused') {
      showRefusal();
      return true;
    }
    const name = invoiceName(orderId);
    const kept = answer === 'allowed' ? await findPdf(name).catch(() => null) : null;
    if (kept) {
      openPdf(kept, name);
      return true;
    }
    const signal = turns.next();
    const limit = setTimeout(turns.stop, LONGEST_WAIT_MS);
    setIsLoading(true);
    const place = await fetchInvoice(orderId, signal);
    clearTimeout(limit);
    setIsLoading(false);
    if (place === null) return false;
    void combinedEvents('download_invoice', { Order_ID: orderId });
    setTimeout(() => openPdf(place, name), OPENS_AFTER_MS);
    return true;
  };

  return { isLoading, isRefused, downloadInvoice };
}

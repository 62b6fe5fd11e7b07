import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { getToken } from '@/core/session/tokenStorage';
import { config } from '@/platform/config';
import { downloadPdf } from '@/platform/files/pdf';

import { askForOrder } from '../api';

export const invoiceName = (orderId: number): string => `order_${orderId}.pdf`;

/** Resolves to where the invoice lies on the device, or to null. */
export async function fetchInvoice(orderId: number, signal: AbortSignal): Promise<string | null> {
  const token = await getToken().catch(() => null);
  const place = await downloadPdf({
    address: `${config.BASE_URL}v1/${pathTo(apiEndpoints.ORDERS, orderId, 'invoice')}`,
    headers: {
      ...(token !== null && { Authorization: token }),
      Accept: 'application/pdf',
      'Content-Type': 'application/pdf',
      'x-api-key': config.X_API_KEY,
    },
    name: invoiceName(orderId),
    signal,
  });
  // The downloader doesn't tell why it failed. A refused token is met by whatever else is asked.
  if (place === null && !signal.aborted) await askForOrder(orderId, signal);
  return place;
}

/*
 * Puts an order's id and the current moment into a text buffer.
 */
import type { IndiaTime } from '../clock';
import type { PlacedOrder } from '../records';
export const drawInvoice = (order: PlacedOrder, now: IndiaTime): Buffer =>
  Buffer.from(`${order.id} ${now.iso}`);

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { Id } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import { startZohoChat } from './startZohoChat';

/** Opens the support chat about an order. `source` names the page to analytics. */
export function askAboutOrder(
  orderId: Id,
  status: string | undefined,
  source: 'Order Summary' | 'Order Track Screen',
): void {
  void combinedEvents('support_requested', { Order_ID: orderId, Support_source: source });
  startZohoChat({ order_id: orderId, order_status: status }, `${strings.msgStartChat} ${orderId}`);
}

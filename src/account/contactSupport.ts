import { combinedEvents } from '@/core/analytics/combinedEvents';
import { strings } from '@/core/tables/strings';
import { startZohoChat } from '@/orders/startZohoChat';

/** Opens the support chat, about no order in particular. */
export function contactSupport(source: 'Side Menu' | 'Block Screen'): void {
  void combinedEvents('support_requested', { Support_source: source });
  startZohoChat(null, strings.msgStartCommanChat);
}

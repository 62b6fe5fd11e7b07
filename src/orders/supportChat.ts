import { globalSession } from '@/core/session/globalSession';
import { supportChat } from '@/platform/services/supportChat';

interface OrderInQuestion {
  id: number | string;
  status: string;
}

/**
 * Opens the support chat: the conversation that is still open, else a new one that begins with
 * this message. The team sees who asks, and about which order.
 */
export function startZohoChat(order: OrderInQuestion | null, message: string): void {
  const { id, name, country_code, mobile } = globalSession.userObject ?? {};
  if (id && name && country_code && mobile) {
    supportChat.setVisitor({
      name,
      contactNumber: `${country_code}${mobile}`,
      info: order
        ? { 'User id': String(id), 'Order status': order.status, 'Order id': String(order.id) }
        : {},
    });
  }
  supportChat.show(message);
}

import { viewer } from '@/core/session/viewer';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import { supportChat } from '@/platform/services/supportChat';

interface OrderInQuestion {
  order_id: Id;
  order_status?: string;
}

/**
 * Opens the support chat: the conversation that is still open, else a new one that begins with
 * this message. The team sees who asks, and about which order.
 */
export function startZohoChat(order: OrderInQuestion | null, message: string): void {
  const { id, name, country_code, mobile } = viewer() ?? {};
  if (id && name && country_code && mobile) {
    supportChat.setVisitor({
      name,
      contactNumber: `${country_code}${mobile}`,
      info: order
        ? {
            user_id: String(id),
            order_status: order.order_status ?? '',
            order_id: String(order.order_id),
          }
        : {},
    });
  }
  supportChat.show(message, store.getState().cartReducer.staticUrl.support_url);
}

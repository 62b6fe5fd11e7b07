/*
 * Describes an order under way, whose `redirect_url` is a page name with ids, not an address.
 */
import type { OrderingType } from '@/core/store/types';

export interface ActiveOrder {
  name: string;
  image: string;
  message: string;
  redirect_url: {
    page: 'order_status' | 'track_order' | 'view_cart';
    id: number;
    merchant_id: number;
    name: string;
    ordering_type: OrderingType;
  };
}

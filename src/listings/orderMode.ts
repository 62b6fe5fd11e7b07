import type { OrderingType } from '@/core/store/types';

/** The order type as screens hand it on: in the backend's words, or 1 for delivery and 2 for pickup. */
export type OrderMode = OrderingType | 0 | 1 | 2;

export const orderingTypeOf = (mode: OrderMode | undefined): OrderingType =>
  mode === 2 || mode === 'take_away' ? 'take_away' : 'delivery';

import { sameId } from '@/core/sameId';
import type { Id } from '@/core/store/types';

import type { PlacedOrder } from './api';
import type { KeptPayment } from './keptPayments';
import { dishesText } from './shownOrder';

const dishesOf = ({ item_details: lines }: PlacedOrder): string =>
  dishesText(lines.map(({ item_name: name, quantity }) => ({ name, quantity })));

type Wanted = Pick<KeptPayment, 'merchant_id' | 'dishes' | 'orders_before'>;

/**
 * What has become of a cart, as the list of orders tells: one of its restaurant, with its dishes, that
 * wasn't there before. Null when there is none, "unknown" when nobody can say.
 */
export function orderOf(
  { merchant_id: merchantId, dishes, orders_before: before }: Wanted,
  orders: readonly PlacedOrder[] | null,
): Id | null | 'unknown' {
  if (!orders || dishes === '') return 'unknown';
  const alike = orders.filter(
    (order) => sameId(order.merchant_id, merchantId) && dishesOf(order) === dishes,
  );
  if (!before && alike.length > 0) return 'unknown';
  return alike.find(({ id }) => !before?.some((one) => sameId(one, id)))?.id ?? null;
}

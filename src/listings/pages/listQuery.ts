import type { FilterGroup, Id, OrderingType, PreOrderFilter, SortChoice } from '@/core/store/types';

import { createPayloadForSearch } from './createPayloadForSearch';
import { queryKeyOf } from '../filters/filterSelection';

interface Narrowed {
  groups: readonly FilterGroup[];
  orderType: OrderingType;
  /** What the list was opened for. */
  filters?: Readonly<Record<string, unknown>>;
  sort?: SortChoice | null;
  preOrder?: PreOrderFilter | null;
  chainId?: Id;
}

/**
 * The query of a list. Of the filters that it was opened for, those that the user can see and change
 * count as they are chosen now; only the rest goes along as it came.
 */
export function listQuery(list: Narrowed): Record<string, unknown> {
  const { groups, orderType, filters = {}, sort, preOrder, chainId } = list;
  const shown = new Set(groups.map(queryKeyOf));
  const unseen = Object.entries(filters).filter(([key]) => !shown.has(key));
  return {
    ...Object.fromEntries(unseen),
    order_type: orderType,
    ...createPayloadForSearch(groups, sort, preOrder, chainId),
  };
}

/** Distance is no way to sort deliveries, nor delivery time a way to sort pickups. */
export const sortsFor = <Sort extends { id: string }>(
  sorts: readonly Sort[],
  orderType: OrderingType,
): Sort[] => {
  const pointless = orderType === 'delivery' ? 'distance' : 'delivery_time';
  return sorts.filter(({ id }) => id !== pointless);
};

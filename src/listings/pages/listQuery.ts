import type { FilterGroup, Id, OrderingType, PreOrderFilter, SortChoice } from '@/core/store/types';

import { queryKeyOf } from '../filters/filterSelection';
import type { SortOption } from '../filters/filterTypes';
import { createPayloadForSearch } from './createPayloadForSearch';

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
const POINTLESS: Record<OrderingType, string> = {
  delivery: 'distance',
  take_away: 'delivery_time',
};

export const sortsFor = (sorts: readonly SortOption[], orderType: OrderingType): SortOption[] =>
  sorts.filter(({ id }) => id !== POINTLESS[orderType]);

/** The chosen order, unless it has become pointless with a change to delivery or pickup. */
export const sortInForce = (sort: SortChoice | null, orderType: OrderingType): SortChoice | null =>
  sort?.sort_by === POINTLESS[orderType] ? null : sort;

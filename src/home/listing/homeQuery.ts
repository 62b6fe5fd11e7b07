import type { FilterGroup, OrderingType, PreOrderFilter, SortChoice } from '@/core/store/types';
import { queryKeyOf } from '@/listings/filters/filterSelection';
import { listQuery } from '@/listings/pages/listQuery';

interface Chosen {
  groups: readonly FilterGroup[];
  orderType: OrderingType;
  sort: SortChoice | null;
  preOrder: PreOrderFilter | null;
}

/** What the Home listing asks for. Here every group counts, also those with a single choice. */
export function homeQuery({ groups, ...chosen }: Chosen): Record<string, unknown> {
  const single = groups.flatMap((group) => {
    const option = !group.is_multiselect && group.options?.find(({ isSelected }) => isSelected);
    return option ? [[queryKeyOf(group), option.id]] : [];
  });
  return { ...listQuery({ groups, ...chosen }), ...Object.fromEntries(single) };
}

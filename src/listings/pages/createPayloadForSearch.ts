import type { FilterGroup, Id, PreOrderFilter, SortChoice } from '@/core/store/types';

/** What one filter group adds to a search. */
function fieldsOf(group: FilterGroup): Record<string, unknown> {
  if (!group.options) return group.isSelected === true ? group.filters : {};
  const [key] = Object.keys(group.filters);
  if (key === undefined) return {};
  const chosen = group.options.filter(({ isSelected }) => isSelected === true).map(({ id }) => id);
  if (chosen.length === 0) return {};
  if (group.is_multiselect) return { [key]: chosen };
  return group.name === 'Ordering Mode' ? { [key]: chosen.at(-1) } : {};
}

/** The query of a search for the chosen filters, sort, time and restaurant chain. */
export const createPayloadForSearch = (
  groups: readonly FilterGroup[] | null | undefined,
  sort?: SortChoice | null,
  preOrder?: PreOrderFilter | null,
  chainId?: Id | null,
  subChainId?: Id | null,
): Record<string, unknown> => ({
  ...Object.assign({}, ...(groups ?? []).map(fieldsOf)),
  ...sort,
  ...preOrder,
  ...(chainId != null && { chain_id: chainId }),
  ...(subChainId != null && { sub_chain_id: subChainId }),
});

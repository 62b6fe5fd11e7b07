/*
 * Describes how the reply with sort orders and filter groups is read, each list falling back to an
 * empty one.
 */
import { listOf, needed, or, record, text, type Read } from '@/core/net/records';
import { readFilterGroup } from '@/core/store/types';

export interface SortOption extends Read<typeof readSort> {
  /**
   * Set by useListFilters, from the sort in force.
   */
  isSelected?: boolean;
}
const readSort = record({ id: needed(text), name: or(text, '') });

export type SortsAndFilters = Read<typeof readSortsAndFilters>;
export const readSortsAndFilters = record({
  sorts: or(listOf(readSort), []),
  filters: or(listOf(readFilterGroup), []),
});

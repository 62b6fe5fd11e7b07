import type { FilterGroup } from '@/core/store/types';

declare module '@/core/store/types' {
  interface FilterGroup {
    /** Whether a switch has a chip above the list, besides its row on the filter screen. */
    show_on_filters?: boolean;
  }
}

export interface SortOption {
  id: string;
  name: string;
  isSelected?: boolean;
}

export interface SortsAndFilters {
  sorts: SortOption[];
  filters: FilterGroup[];
}

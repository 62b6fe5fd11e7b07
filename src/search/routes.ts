import type { ScreenTable } from '@/core/navigation/screens';
import type { Id } from '@/core/store/types';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { LinkedFilters } from './filterSelection';
import type { OrderMode } from './orderMode';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** A list of restaurants, narrowed from the start. */
    CuisinesScreen:
      | {
          orderType?: OrderMode;
          /** Fields of the listing's query, such as {cuisines: [3, 7]}. */
          filters?: Record<string, unknown>;
          /** The heading, or the cuisine whose name is the heading. */
          titleType?: Id;
          /** Only the outlets of this chain, headed by its name. */
          chain_id?: Id;
          objFilterData?: LinkedFilters;
          /** What the menus that are opened from the list look for. */
          search_query?: string;
        }
      | undefined;
    /** Edits the filters of Home, or of the list that opened it. */
    FilterScreen: { isFromHome?: boolean; onReturn?: () => void } | undefined;
    SearchItem: { orderType?: OrderMode; isFrom?: 'food' | 'feed' } | undefined;
  }
}

export const searchScreens = {
  CuisinesScreen: lazyScreen(() => import('./CuisineScreen')),
  FilterScreen: lazyScreen(() => import('./FilterScreen')),
  SearchItem: lazyScreen(() => import('./SearchItemScreen')),
} satisfies ScreenTable;

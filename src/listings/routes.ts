import type { ScreenTable } from '@/core/navigation/screens';
import type { Id } from '@/core/store/types';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { Opened } from './filters/filterSelection';
import type { OrderMode } from './orderMode';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** A list of restaurants, narrowed from the start. */
    CuisinesScreen:
      | (Opened & {
          orderType?: OrderMode;
          /** The heading, when the names of the filters don't say it. */
          titleType?: string;
          /** Only the outlets of this chain, headed by its name. */
          chain_id?: Id;
          /** What the menus that are opened from the list look for. */
          search_query?: string;
        })
      | undefined;
    /** Edits the filters of Home, or of the list that opened it. */
    FilterScreen: { isFromHome?: boolean; onReturn?: () => void } | undefined;
  }
}

export const listingScreens = {
  CuisinesScreen: lazyScreen(() => import('./pages/CuisinesScreen')),
  FilterScreen: lazyScreen(() => import('./filters/FilterScreen')),
} satisfies ScreenTable;

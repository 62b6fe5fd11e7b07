/*
 * Registers the search page as a lazily imported screen and adds its parameters to the app's
 * shared route types; they may be left out altogether.
 */
import type { ScreenTable } from '@/core/navigation/screens';
import type { OrderMode } from '@/listings/orderMode';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { SearchedFrom } from './searchTypes';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SearchItem: { orderType?: OrderMode; isFrom?: SearchedFrom } | undefined;
  }
}

export const searchScreens = {
  SearchItem: lazyScreen(() => import('./SearchItemScreen')),
} satisfies ScreenTable;

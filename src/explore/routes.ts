import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** Where friends eat, on a map or in a list. */
    ExploreMapListScreen: undefined;
    /** Finds the friends whose places the map shows. */
    ExploreFriendsScreen: undefined;
  }
}

export const exploreScreens = {
  ExploreMapListScreen: lazyScreen(() => import('./map/ExploreMapListScreen')),
  ExploreFriendsScreen: lazyScreen(() => import('./friends/ExploreFriendsScreen')),
} satisfies ScreenTable;

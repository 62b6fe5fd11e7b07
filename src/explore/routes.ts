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

const ExploreFriendsScreen = lazyScreen(() => import('./friends/ExploreFriendsScreen'));

export const exploreScreens = {
  ExploreFriendsScreen,
  // The way to friends until there is a map.
  ExploreMapListScreen: ExploreFriendsScreen,
} satisfies ScreenTable;

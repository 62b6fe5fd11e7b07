/*
 * Registers Home as a route without parameters, in the shared route types and as a lazily loaded
 * screen.
 */
import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    Home: undefined;
  }
}

export const homeScreens = {
  Home: lazyScreen(() => import('./HomeScreen')),
} satisfies ScreenTable;

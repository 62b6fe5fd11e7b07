import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** On the way into the app. */
    ZeroState: undefined;
    /** Inside a tab, over the listing that has nothing to list. */
    ZeroStateListing: undefined;
  }
}

const ZeroStateScreen = lazyScreen(() => import('./ZeroStateScreen'));

export const landingScreens = {
  ZeroState: ZeroStateScreen,
  ZeroStateListing: ZeroStateScreen,
} satisfies ScreenTable;

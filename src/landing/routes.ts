import type { ScreenTable } from '@/core/navigation/screens';
import type { OrderMode } from '@/listings/orderMode';
import type { CustomExploreInfo } from '@/listings/pages/exploreInfo';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { JoinedFriend } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    Landing: undefined;
    JoinedFriendsModal: { message: string; totalTokens: number; friends: readonly JoinedFriend[] };
    /** On the way into the app. */
    ZeroState: undefined;
    /** Inside a tab, over the listing that has nothing to list. */
    ZeroStateListing: undefined;
    OffersDealsScreen: { deliveryMethod?: OrderMode } | undefined;
    /** "New" lists the newest restaurants, any other type the gourmet ones. */
    ExploreListScreen: { deliveryMethod?: OrderMode; listType?: string } | undefined;
    /** A link may bring anything along. */
    CustomExploreScreen: { customInfo?: Partial<CustomExploreInfo> | string | null } | undefined;
  }
}

const ZeroStateScreen = lazyScreen(() => import('./ZeroStateScreen'));

export const landingScreens = {
  Landing: lazyScreen(() => import('./LandingScreen')),
  JoinedFriendsModal: lazyScreen(() => import('./JoinedFriendsScreen'), 'transparent'),
  ZeroState: ZeroStateScreen,
  ZeroStateListing: ZeroStateScreen,
  OffersDealsScreen: lazyScreen(() => import('./OffersDealsScreen')),
  ExploreListScreen: lazyScreen(() => import('./ExploreListScreen')),
  CustomExploreScreen: lazyScreen(() => import('./CustomExploreScreen')),
} satisfies ScreenTable;

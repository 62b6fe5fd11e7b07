import type { ScreenTable } from '@/core/navigation/screens';
import type { Id, PageId } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import type { PressedRestaurant } from '@/core/util/mentionPress';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { RestaurantPhoto } from './photos/createCustomImageArray';
import type { PicturedMenu } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** Opened by `navigateToRestaurantDetails`. */
    RestaurantInfo: { restaurantInfo: PressedRestaurant } | undefined;
    /** Lies over the map of friends, for the restaurant that stands in the store as it opens. */
    RestaurantInfoModal: undefined;
    /** What friends think of a restaurant, or which of them saved it. */
    FriendRatingsForRestaurant: {
      merchantId: PageId;
      merchantName: string;
      wishlistedOnly?: boolean;
    };
    /** All photos of a restaurant, from one of them on. */
    PreviewImage: {
      restaurantId: Id;
      arrMediaFiles: readonly RestaurantPhoto[];
      currentIndex: number;
    };
    /** The pages of one menu. */
    MenuImagePreview: {
      arrMediaFiles: PicturedMenu;
      restaurantId: Id;
      restaurantName: string;
      restaurantPicture: string | undefined;
    };
  }
}

const RestaurantInfo = lazyScreen(() => import('./page/RestaurantInfoScreen'));

export const restaurantScreens = {
  RestaurantInfo,
  RestaurantInfoModal: RestaurantInfo,
  FriendRatingsForRestaurant: lazyScreen(
    () => import('./friends/FriendRatingsForRestaurantScreen'),
    colorPalette.modalBackground,
  ),
  PreviewImage: lazyScreen(() => import('./photos/PreviewImageScreen'), colorPalette.darkBlack),
  MenuImagePreview: lazyScreen(
    () => import('./menus/MenuImagePreviewScreen'),
    colorPalette.darkBlack,
  ),
} satisfies ScreenTable;

import type { ScreenTable } from '@/core/navigation/screens';
import type { Id, MerchantId, OrderingType } from '@/core/store/types';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** The menu of an outlet. */
    RestaurantsDetails: {
      merchantId: MerchantId<number>;
      /** What the list that led here was for. The menu itself opens as the person ordered last. */
      orderType?: OrderingType;
      /** The name of what led here, as analytics knows it. */
      source?: string;
      /** Opens the nearest outlet of the restaurant instead. */
      favOutlet?: unknown;
      /** Changes the outlet of a menu that is open already. */
      forceChange?: boolean;
      /** The cart was opened from elsewhere, and back leads there. */
      isFromBumper?: boolean;
      /** Home shows similar restaurants afterwards. */
      showSimilarMerchant?: boolean;
      /** What the dishes were found by. */
      search_query?: string;
      search_pos_item_id?: Id;
      /** Begins at the first category. */
      jump_to_category?: unknown;
    };
    /** The search for a dish of the outlet whose menu is open. */
    RestaurantItemSearch: {
      merchantId: MerchantId<number>;
      orderType: OrderingType;
      /** What the menu is narrowed to: "Vegetarian" … */
      selectedAttributes: readonly string[];
      chainId?: number;
      kitchenName: string;
    };
  }
}

export const menuScreens = {
  RestaurantsDetails: lazyScreen(() => import('./RestaurantScreen')),
  RestaurantItemSearch: lazyScreen(() => import('./search/RestaurantItemSearchScreen')),
} satisfies ScreenTable;

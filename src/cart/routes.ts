import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** The cart that the store names. */
    CartScreen:
      | {
          /** It wasn't opened from the outlet's menu: the way back opens that anew. */
          isFromBumper?: boolean;
        }
      | undefined;
    /** The coupons for that cart. */
    CouponsList: undefined;
    /** All saved addresses, to have the cart delivered to one of them. */
    ServiceableAddressess: undefined;
    /** Explains what tokens take off the bill. */
    TokenDiscountInfoPopup: {
      tokens: number;
      tokensValueInRupees: number;
      /** Tokens for one rupee, whatever the name says. */
      tokenToRupeesConversationInPercentage: number;
      /** "40%" */
      maxRedemptionTokenPercentage: string;
    };
  }
}

export const cartScreens = {
  CartScreen: lazyScreen(() => import('./page/CartScreen')),
  CouponsList: lazyScreen(() => import('./offers/CouponListScreen')),
  ServiceableAddressess: lazyScreen(() => import('./address/ServiceableAddressesScreen')),
  TokenDiscountInfoPopup: lazyScreen(() => import('./offers/TokenDiscountScreen'), 'transparent'),
} satisfies ScreenTable;

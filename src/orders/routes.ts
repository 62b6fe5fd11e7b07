import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { Verdict } from '@/ui/rating/ratings';

import type { OrderReviewData } from './reviews/visit';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** The order that was just paid. */
    OrderConfirmation: undefined;
    /** `sourceScreen` names to analytics where the review began. */
    FeedbackCard: OrderReviewData & { sourceScreen: string };
    RestaurantFeedback: OrderReviewData & { ratingId: Verdict; sourceScreen: string };
  }
}

export const orderScreens = {
  OrderConfirmation: lazyScreen(() => import('./OrderConfirmationScreen')),
  FeedbackCard: lazyScreen(() => import('./reviews/FeedbackCardScreen'), 'transparent'),
  RestaurantFeedback: lazyScreen(() => import('./reviews/RestaurantFeedbackScreen')),
} satisfies ScreenTable;

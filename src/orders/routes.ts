import type { ScreenTable } from '@/core/navigation/screens';
import type { Id } from '@/core/store/types';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { Verdict } from '@/ui/rating/ratings';

import type { OrderReviewData } from './reviews/visit';
import type { OrderSummary } from './summaryTypes';

interface OrderDetailsParams {
  item: OrderSummary;
  /** "reset" after an order that was followed to its end: back then leads to the tab's first screen. */
  type?: 'reset' | '';
}

/** Without them: the order that was paid last. */
interface TrackedOrder {
  isTrackOrder?: boolean;
  orderId?: Id;
}

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** The order that was just paid. */
    OrderConfirmation: undefined;
    /** `sourceScreen` names to analytics where the review began. */
    FeedbackCard: OrderReviewData & { sourceScreen: string };
    RestaurantFeedback: OrderReviewData & { ratingId: Verdict; sourceScreen: string };
    OrderStatusNoMap: TrackedOrder | undefined;
    /** Where an order is, from the profile's side, which has order details of its own. */
    OrderStatusNoMapProfile: TrackedOrder | undefined;
    OrderHistory: undefined;
    OrderDetails: OrderDetailsParams;
    /** An order's details where the profile's tab has them. */
    OrderDetailsProfile: OrderDetailsParams;
  }
}

const tracking = lazyScreen(() => import('./tracking/OrderTrackingScreen'));
const details = lazyScreen(() => import('./details/OrderDetailsScreen'));

export const orderScreens = {
  OrderConfirmation: lazyScreen(() => import('./OrderConfirmationScreen')),
  FeedbackCard: lazyScreen(() => import('./reviews/FeedbackCardScreen'), 'transparent'),
  RestaurantFeedback: lazyScreen(() => import('./reviews/RestaurantFeedbackScreen')),
  OrderStatusNoMap: tracking,
  OrderStatusNoMapProfile: tracking,
  OrderHistory: lazyScreen(() => import('./history/OrderHistoryScreen')),
  OrderDetails: details,
  OrderDetailsProfile: details,
} satisfies ScreenTable;

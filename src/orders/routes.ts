import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** The order that was just paid. */
    OrderConfirmation: undefined;
  }
}

export const orderScreens = {
  OrderConfirmation: lazyScreen(() => import('./OrderConfirmationScreen')),
} satisfies ScreenTable;

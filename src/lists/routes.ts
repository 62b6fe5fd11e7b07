import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { TrackableRestaurant } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    AddRestaurantPopup: { merchant: TrackableRestaurant };
  }
}

export const listScreens = {
  AddRestaurantPopup: lazyScreen(() => import('./track/AddRestaurantPopup')),
} satisfies ScreenTable;

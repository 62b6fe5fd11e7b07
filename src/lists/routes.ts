import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { TrackableRestaurant } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    AddRestaurantPopup: { merchant: TrackableRestaurant };
    TrackRestaurant: undefined;
  }
}

export const listScreens = {
  AddRestaurantPopup: lazyScreen(() => import('./track/AddRestaurantPopup')),
  TrackRestaurant: lazyScreen(() => import('./trackSearch/TrackRestaurantScreen')),
} satisfies ScreenTable;

import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { TrackableRestaurant } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    AddRestaurantPopup: { merchant: TrackableRestaurant };
    TrackRestaurant: undefined;
    /** A new list: its name, its restaurants, and who may see it. */
    NameYourList: undefined;
    AddRestaurant: undefined;
    /** For a saved list opened by `editSavedList`, as are its restaurants. */
    ListSettings: { from: 'New' } | { from: 'Edit'; slug: string };
    EditRestaurant: { from: 'Edit'; list_id: number; slug: string };
    EditListDetails: undefined;
  }
}

export const listScreens = {
  AddRestaurantPopup: lazyScreen(() => import('./track/AddRestaurantPopup')),
  TrackRestaurant: lazyScreen(() => import('./trackSearch/TrackRestaurantScreen')),
  NameYourList: lazyScreen(() => import('./build/NameYourListScreen')),
  AddRestaurant: lazyScreen(() => import('./build/AddRestaurantScreen')),
  EditRestaurant: lazyScreen(() => import('./build/AddRestaurantScreen')),
  ListSettings: lazyScreen(() => import('./build/ListSettingsScreen')),
  EditListDetails: lazyScreen(() => import('./build/EditListDetailsScreen')),
} satisfies ScreenTable;

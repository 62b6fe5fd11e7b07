import type { ScreenTable } from '@/core/navigation/screens';
import type { Id } from '@/core/store/types';
import type { HorizontalFeedParams } from '@/post/types';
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
    /** The pager of posts, for a list. Nothing opens it by this name. */
    MyPostList: Omit<HorizontalFeedParams, 'type'>;
    /** What people say about the list with this slug. Nothing reads the rest. */
    ListComments: { slug: string; feedId?: Id; type?: 'list'; isSelectComment?: boolean };
    /** All lists of a person; `eventPayload` is what its opener reports of itself. */
    CuratedList: { userId: Id; isSelfProfile?: boolean; eventPayload?: Record<string, unknown> };
  }
}

export const listScreens = {
  AddRestaurantPopup: lazyScreen(() => import('./track/AddRestaurantPopup'), 'transparent'),
  TrackRestaurant: lazyScreen(() => import('./trackSearch/TrackRestaurantScreen')),
  NameYourList: lazyScreen(() => import('./build/NameYourListScreen')),
  AddRestaurant: lazyScreen(() => import('./build/AddRestaurantScreen')),
  EditRestaurant: lazyScreen(() => import('./build/AddRestaurantScreen')),
  ListSettings: lazyScreen(() => import('./build/ListSettingsScreen')),
  ListComments: lazyScreen(() => import('./details/ListCommentsScreen')),
  CuratedList: lazyScreen(() => import('./profile/CuratedListScreen')),
} satisfies ScreenTable;

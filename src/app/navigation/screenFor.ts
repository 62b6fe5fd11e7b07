/*
 * Gathers the screen tables of the features into one lookup from route name to component. The
 * tables are spread into a single object, so when two of them bring the same name the later one
 * wins, and the entries written out at the end win over all the tables. `screenFor` reads that
 * object and refuses a name that has no entry.
 */
import type { ComponentType } from 'react';

import { accountScreens } from '@/account/routes';
import { authScreens } from '@/auth/routes';
import { cartScreens } from '@/cart/routes';
import { composeScreens } from '@/compose/routes';
import type { RouteName } from '@/core/navigation/routeParams';
import type { ScreenTable } from '@/core/navigation/screens';
import { exploreScreens } from '@/explore/routes';
import { feedScreens } from '@/feed/routes';
import { homeScreens } from '@/home/routes';
import { landingScreens } from '@/landing/routes';
import { listingScreens } from '@/listings/routes';
import { listScreens } from '@/lists/routes';
import { locationScreens } from '@/location/routes';
import { menuScreens } from '@/menu/routes';
import { notificationScreens } from '@/notifications/routes';
import { orderScreens } from '@/orders/routes';
import { paymentScreens } from '@/payment/routes';
import { profileScreens } from '@/profile/routes';
import { restaurantScreens } from '@/restaurant/routes';
import { rewardScreens } from '@/rewards/routes';
import { searchScreens } from '@/search/routes';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { unopenedScreens } from '@/unopened/routes';

/**
 * Four routes below share this one component. The import stands inside a function, so the module
 * isn't loaded along with this table, only once that function is called.
 */
export const PostPager = lazyScreen(() => import('./PostPager'));

/** Every feature's screens. A feature that brings new ones adds its table here. */
const screens: ScreenTable = {
  ...accountScreens,
  ...authScreens,
  ...cartScreens,
  ...composeScreens,
  ...exploreScreens,
  ...feedScreens,
  ...homeScreens,
  ...locationScreens,
  ...menuScreens,
  ...notificationScreens,
  ...orderScreens,
  ...paymentScreens,
  ...profileScreens,
  ...restaurantScreens,
  ...rewardScreens,
  ...searchScreens,
  ...unopenedScreens,
  ...landingScreens,
  ...listingScreens,
  ...listScreens,
  HorizontalFeed: PostPager,
  PostDetails: PostPager,
  SingleFeed: PostPager,
  MyPostList: PostPager,
  BlockedUserModal: lazyScreen(() => import('../overlays/BlockedUserScreen'), 'transparent'),
};

/** The screen of a route. */
export function screenFor(name: RouteName): ComponentType<any> {
  const screen = screens[name];
  // Failing here names the route at fault. An undefined component would fail only later, when
  // React tries to render it.
  if (!screen) throw new Error(`No feature brings the screen of ${name}: see its routes.ts.`);
  return screen;
}

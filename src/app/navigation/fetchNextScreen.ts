import { afterInteractions } from '@/core/afterInteractions';
import type { RouteName } from '@/core/navigation/routeParams';
import { feedScreens } from '@/feed/routes';
import { homeScreens } from '@/home/routes';
import { profileScreens } from '@/profile/routes';
import { restaurantScreens } from '@/restaurant/routes';

import { PostPager } from './screenFor';

/** Where people go from these screens so often that the code of it may come before they do. */
const next: Partial<Record<RouteName, readonly { fetchAhead: () => Promise<void> }[]>> = {
  Landing: [homeScreens.Home],
  Home: [feedScreens.Feed],
  Feed: [PostPager, profileScreens.PublicProfile, restaurantScreens.RestaurantInfo],
};

/** The pictures and replies of the screen itself come first. */
const SETTLED_AFTER_MS = 3000;

let callOff = () => {};

/** For whoever stays on a screen a moment, and not while they scroll. */
export function fetchNextScreen(current: string): void {
  callOff();
  const screens = next[current as RouteName];
  if (!screens) return;
  const timer = setTimeout(() => {
    callOff = afterInteractions(() => {
      for (const screen of screens) void screen.fetchAhead();
    }, Infinity);
  }, SETTLED_AFTER_MS);
  callOff = () => clearTimeout(timer);
}

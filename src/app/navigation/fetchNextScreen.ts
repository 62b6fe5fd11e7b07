import { afterInteractions } from '@/core/afterInteractions';
import type { RouteName } from '@/core/navigation/routeParams';
import { feedScreens } from '@/feed/routes';
import { homeScreens } from '@/home/routes';

import { PostPager } from './screenFor';

/** Where people go from these screens so often that the code of it may come before they do. */
const next: Partial<Record<RouteName, { fetchAhead: () => Promise<void> }>> = {
  Landing: homeScreens.Home,
  Home: feedScreens.Feed,
  Feed: PostPager,
};

/** The pictures and replies of the screen itself come first. */
const SETTLED_AFTER_MS = 3000;

let callOff = () => {};

/** For whoever stays on a screen a moment, and not while they scroll. */
export function fetchNextScreen(current: string): void {
  callOff();
  const screen = next[current as RouteName];
  if (!screen) return;
  const timer = setTimeout(() => {
    callOff = afterInteractions(() => void screen.fetchAhead(), Infinity);
  }, SETTLED_AFTER_MS);
  callOff = () => clearTimeout(timer);
}

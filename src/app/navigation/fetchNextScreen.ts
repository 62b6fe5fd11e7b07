import type { RouteName } from '@/core/navigation/routeParams';
import { feedScreens } from '@/feed/routes';

import { PostPager } from './screenFor';

/** Where people go from these screens so often that the code of it may come before they do. */
const next: Partial<Record<RouteName, { fetchAhead: () => void }>> = {
  Home: feedScreens.Feed,
  Feed: PostPager,
};

/** The pictures and replies of the screen itself come first. */
const SETTLED_AFTER_MS = 3000;

let timer: ReturnType<typeof setTimeout> | undefined;

/** For whoever stays on a screen a moment. */
export function fetchNextScreen(current: string): void {
  clearTimeout(timer);
  const screen = next[current as RouteName];
  if (screen) timer = setTimeout(screen.fetchAhead, SETTLED_AFTER_MS);
}

import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native';

import { stack } from '@/core/tables/routes';

/** Every other screen has the whole window. */
const TAB_ROOTS = ['Landing', 'Home', 'ZeroStateListing', 'Feed'];
const PROFILE_ROOTS = ['OwnProfile'];

/**
 * Whether the tab bar shows, by the screen in front of the tab's stack. Asked whenever the tabs are
 * drawn: an effect in the stack would miss a change that is made while something lies over the tabs.
 */
export function tabBarStyle(tab: RouteProp<Record<string, object | undefined>>) {
  const roots = tab.name === stack.TAB_PROFILE ? PROFILE_ROOTS : TAB_ROOTS;
  const screen = getFocusedRouteNameFromRoute(tab);
  return { display: !screen || roots.includes(screen) ? 'flex' : 'none' } as const;
}

import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native';

import { tabRoots } from './tabRoots';

/**
 * Whether the tab bar shows, by the screen in front of the tab's stack. Asked whenever the tabs are
 * drawn: an effect in the stack would miss a change that is made while something lies over the tabs.
 */
export function tabBarStyle(tab: RouteProp<Record<string, object | undefined>>) {
  const screen = getFocusedRouteNameFromRoute(tab);
  return { display: !screen || tabRoots[tab.name]?.includes(screen) ? 'flex' : 'none' } as const;
}

import {
  getFocusedRouteNameFromRoute,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/**
 * Shows the tab bar on the roots of a tab and hides it on every other screen of its stack. The
 * bar reads the option `tabBarStyle.display` of the focused tab; there is no other channel.
 */
export function useTabBarRule(tabRoots: readonly string[]): void {
  const navigation = useNavigation();
  const { key } = useRoute();
  // The route itself stays the same object while the screens inside it change.
  const focused = useNavigationState(({ routes }) => {
    const tab = routes.find((route) => route.key === key);
    return tab && getFocusedRouteNameFromRoute(tab);
  });
  const display = !focused || tabRoots.includes(focused) ? 'flex' : 'none';

  useLayoutEffect(() => {
    navigation.setOptions({ tabBarStyle: { display } });
  }, [navigation, display]);
}

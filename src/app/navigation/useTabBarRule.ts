import { getFocusedRouteNameFromRoute, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/**
 * Shows the tab bar on the roots of a tab and hides it on every other screen of its stack. The
 * bar reads the option `tabBarStyle.display` of the focused tab; there is no other channel.
 */
export function useTabBarRule(tabRoots: readonly string[]): void {
  const navigation = useNavigation();
  const focused = getFocusedRouteNameFromRoute(useRoute());
  const display = !focused || tabRoots.includes(focused) ? 'flex' : 'none';

  useLayoutEffect(() => {
    navigation.setOptions({ tabBarStyle: { display } });
  }, [navigation, display]);
}

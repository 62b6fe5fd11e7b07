import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fontRatio } from '@/core/tables/fontRatio';

/** Without what the phone keeps clear at the bottom. */
export const TAB_BAR_HEIGHT = fontRatio(59);

/**
 * Leaves room for the tab bar, which lies over the tabs. The room stays while another screen hides the
 * bar: a list that grew and shrank would lose its place.
 */
export function AboveTabBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ flex: 1, marginBottom: TAB_BAR_HEIGHT + bottom }}>{children}</View>;
}

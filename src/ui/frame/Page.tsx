import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets, type EdgeInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';

import { ScreenStatusBar } from './ScreenStatusBar';

type Edge = keyof EdgeInsets;

interface Props {
  children: ReactNode;
  color?: string;
  /** Sides on which the content keeps clear of notches and system bars. */
  clearOf?: readonly Edge[];
  style?: StyleProp<ViewStyle>;
}

const ALL_SIDES: readonly Edge[] = ['top', 'bottom', 'left', 'right'];

/**
 * For a page above the tab bar, and for one whose list scrolls behind the bar at the bottom and keeps
 * its last row clear of it.
 */
export const TOP_AND_SIDES: readonly Edge[] = ['top', 'left', 'right'];

/** What every screen stands in: its ground, the safe area, clock and battery in a colour that reads. */
export function Page({
  children,
  color = colorPalette.pureWhite,
  clearOf = ALL_SIDES,
  style,
}: Props) {
  const insets = useSafeAreaInsets();
  const inset = (edge: Edge) => (clearOf.includes(edge) ? insets[edge] : 0);
  const padding = {
    paddingTop: inset('top'),
    paddingBottom: inset('bottom'),
    paddingLeft: inset('left'),
    paddingRight: inset('right'),
  };
  return (
    <View style={[{ flex: 1, backgroundColor: color }, padding, style]}>
      <ScreenStatusBar backgroundColor={color} />
      {children}
    </View>
  );
}

import type { PressableProps, ViewStyle } from 'react-native';

/** Phones know what `hitSlop` means. */
export const touchReach = (_hitSlop: PressableProps['hitSlop']): ViewStyle | undefined => undefined;

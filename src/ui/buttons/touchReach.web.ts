import type { PressableProps, ViewStyle } from 'react-native';

/** Says in a browser's way how far around a button touches count: scripts/web/index.html heeds it. */
export function touchReach(hitSlop: PressableProps['hitSlop']): ViewStyle | undefined {
  if (!hitSlop) return undefined;
  const all = typeof hitSlop === 'number' ? hitSlop : 0;
  const { top = all, right = all, bottom = all, left = all } = Object(hitSlop);
  return { '--reach': `${-top}px ${-right}px ${-bottom}px ${-left}px` } as ViewStyle;
}

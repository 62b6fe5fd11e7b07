import type { NavigationState, PartialState } from '@react-navigation/native';

/** How often "back" leads to another screen before there is none left. */
export function screensToLeave(
  state: NavigationState | PartialState<NavigationState> | undefined,
): number {
  if (!state) return 0;
  const { index = 0, routes, type } = state;
  // From any tab it leads to the first one.
  const here = type === 'tab' ? Math.min(index, 1) : index;
  return here + screensToLeave(routes[index]?.state);
}

import type { NavigationState, PartialState } from '@react-navigation/native';

/** How many times "back" can be pressed before there is no screen left to return to. */
export function screensToLeave(
  state: NavigationState | PartialState<NavigationState> | undefined,
): number {
  if (!state) return 0;
  const { index = 0, routes, type } = state;
  // From every other tab, "back" leads to the first one.
  const here = type === 'tab' ? Math.min(index, 1) : index;
  return here + screensToLeave(routes[index]?.state);
}

import type { NavigationState, PartialState } from '@react-navigation/native';

/** How many times "back" can be pressed before there is no screen left to return to. */
export function screensToLeave(
  state: NavigationState | PartialState<NavigationState> | undefined,
): number {
  if (!state) return 0;
  const { index = 0, routes, type, history = [] } = state;
  // "Back" leads through the tabs in the order of their last visits.
  const here = type === 'tab' ? Math.max(history.length - 1, 0) : index;
  return here + screensToLeave(routes[index]?.state);
}

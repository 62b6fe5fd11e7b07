import { CommonActions } from '@react-navigation/native';

import { navigationRef } from './navigationRef';
import type { RouteParams } from './routeParams';

/**
 * Puts the tabs in place of everything that was open. Only the root stack knows the route "App",
 * so it is the one that is reset, however deep the calling screen lies.
 */
export function resetAppStack(isNewUser = false): void {
  resetRoot('App', { isNewUser });
}

/** Replaces everything that is open by one route of the root stack. */
export function resetRoot<
  Name extends 'App' | 'OnBoardAuth' | 'Auth' | 'LocationOnBoard' | 'ZeroState',
>(name: Name, params?: RouteParams[Name]): void {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({
    ...CommonActions.reset({ index: 0, routes: [{ name, params }] }),
    target: navigationRef.getRootState()?.key,
  });
}

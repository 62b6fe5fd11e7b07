import { CommonActions } from '@react-navigation/native';

import { navigationRef } from './navigationRef';

/**
 * Puts the tabs in place of everything that was open. Only the root stack knows the route "App",
 * so it is the one that is reset, however deep the calling screen lies.
 */
export function resetAppStack(isNewUser = false): void {
  resetRoot('App', { isNewUser });
}

/** Replaces everything that is open by one route of the root stack. */
export function resetRoot(
  name: 'App' | 'OnBoardAuth' | 'Auth' | 'LocationOnBoard' | 'ZeroState',
  params?: object,
): void {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({
    ...CommonActions.reset({ index: 0, routes: [{ name, params }] }),
    target: navigationRef.getRootState()?.key,
  });
}

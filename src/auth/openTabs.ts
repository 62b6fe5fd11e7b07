import { StackActions } from '@react-navigation/native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { resetAppStack } from '@/core/navigation/resetAppStack';
import { store } from '@/core/store/store';

/**
 * The way out of the sign-in. A guest who came here with a cart finds the tabs as they were, and the
 * menu opens the cart; for everybody else they begin anew.
 */
export function openTabs(isNewUser = false): void {
  if (store.getState().cartReducer.cartRedirection) navigate('App');
  else resetAppStack(isNewUser);
}

/**
 * The way out for who came from a social page: the feed, laid over that page. One step back it is as
 * it was left, with what was typed there.
 */
export function openFeed(): void {
  navigate('App');
  navigationRef.dispatch(StackActions.push('Feed'));
}

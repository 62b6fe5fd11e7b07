import { StackActions } from '@react-navigation/native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { resetAppStack } from '@/core/navigation/resetAppStack';
import type { RouteParams } from '@/core/navigation/routeParams';
import { store } from '@/core/store/store';

const comesBack = (): boolean => {
  const signIn = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Auth');
  return Boolean((signIn?.params as RouteParams['Auth'])?.comesBack);
};

/**
 * The way out of the sign-in. A guest who came here for a button finds the tabs as they were, and so does
 * one with a cart, which the menu then opens; for everybody else they begin anew.
 */
export function openTabs(isNewUser = false): void {
  if (store.getState().cartReducer.cartRedirection || comesBack()) navigate('App');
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

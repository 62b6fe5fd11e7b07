import { StackActions } from '@react-navigation/native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { resetAppStack } from '@/core/navigation/resetAppStack';
import type { RouteParams } from '@/core/navigation/routeParams';
import { sameId } from '@/core/sameId';
import { onSessionEnd } from '@/core/session/sessionEnd';
import { isViewer, viewer } from '@/core/session/viewer';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { Id, UserInfo } from '@/core/store/types';

/** Who used the app last in this run before somebody signed in. */
let lastViewer: Id | undefined;
onSessionEnd(() => {
  lastViewer = viewer()?.id ?? lastViewer;
});

/** A guest came for a button and has signed up on the way. */
const hasButtonWaiting = (): boolean => {
  const signIn = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Auth');
  return lastViewer === undefined && Boolean((signIn?.params as RouteParams['Auth'])?.leadsBack);
};

/**
 * The way out of the sign-in. A guest who came here for a button finds the tabs as they were, and so does
 * one with a cart, which the menu then opens; for everybody else they begin anew.
 */
export function openTabs(isNewUser = false): void {
  if (store.getState().cartReducer.cartRedirection || hasButtonWaiting()) navigate('App');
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

/**
 * The way out for whose session ended over something that they were writing: back to it, with
 * everything typed. False for somebody else, who must neither see nor send it.
 */
export function returnToPage(user: UserInfo): boolean {
  if (lastViewer !== undefined && !sameId(lastViewer, user.id)) return false;
  // They may send it before their profile is there.
  if (!isViewer(user.id)) store.dispatch(setUserProfile(user));
  navigate('App');
  return true;
}

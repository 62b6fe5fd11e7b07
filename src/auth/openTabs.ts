import { CommonActions, StackActions } from '@react-navigation/native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { resetAppStack, resetRoot } from '@/core/navigation/resetAppStack';
import type { RouteParams } from '@/core/navigation/routeParams';
import { store } from '@/core/store/store';

const openRoutes = () => navigationRef.getRootState()?.routes ?? [];

/** The tabs below the sign-in are those of a guest, or of who signs in again: see `closeTabs`. */
const areTabsOpen = (): boolean => openRoutes().some(({ name }) => name === 'App');

/**
 * For somebody else than the last person, who finds nothing of what that one had open. Who signs in on
 * the feed's own page stays there.
 */
export function closeTabs(): void {
  const state = navigationRef.getRootState();
  const routes = openRoutes().filter(({ name }) => name !== 'App');
  if (!state || routes.length === 0) return openFeedTab();
  const signIn = { ...state, routes, index: routes.length - 1 };
  navigationRef.dispatch({ ...CommonActions.reset(signIn), target: state.key });
}

const openFeedTab = () => resetRoot('App', { screen: 'FeedTab' });

/**
 * The way out of the sign-in. A guest who came here for a button finds the tabs as they were, and so does
 * one with a cart, which the menu then opens; for everybody else they begin anew.
 */
export function openTabs(isNewUser = false): void {
  const signIn = openRoutes().find(({ name }) => name === 'Auth');
  const { leadsBack } = (signIn?.params as RouteParams['Auth']) ?? {};
  const { cartRedirection: hasCart } = store.getState().cartReducer;
  if ((leadsBack || hasCart) && returnToPage()) return;
  if (hasCart) resetRoot('App', { screen: 'FoodTab', params: toCart });
  else resetAppStack(isNewUser);
}

const toCart = { screen: 'CartScreen', initial: false };

/**
 * The way out for who came from a social page: the feed, laid over that page. One step back it is as
 * it was left, with what was typed there.
 */
export function openFeed(): void {
  if (returnToPage()) navigationRef.dispatch(StackActions.push('Feed'));
  else openFeedTab();
}

/** Back to the page where somebody was asked to sign in. False when it isn't theirs. */
export function returnToPage(): boolean {
  if (!areTabsOpen()) return false;
  navigate('App');
  return true;
}

import { CommonActions } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { HorizontalFeedParams } from '@/post/types';

const STEPS = ['NameYourList', 'AddRestaurant', 'ListSettings'];

/**
 * Puts the page of the new list in the place of the screens that made it: the way back leads to where
 * it all began. Who has gone on to another screen stays there.
 */
export function leaveCreation(navigation: AppNavigation, slug: string | undefined): void {
  const state = navigation.getState();
  const last = state.routes.findLastIndex(({ name }) => STEPS.includes(name));
  if (last < 0) return;
  const start = state.routes.slice(0, last).findLastIndex(({ name }) => !STEPS.includes(name)) + 1;
  const params: HorizontalFeedParams = { slug: slug ?? '', type: 'list', isCreateNew: 'New' };
  const routes = [
    ...state.routes.slice(0, start),
    ...(slug ? [{ name: 'HorizontalFeed', params }] : []),
    ...state.routes.slice(last + 1),
  ];
  navigation.dispatch({
    ...CommonActions.reset({ ...state, routes, index: routes.length - 1 } as typeof state),
    target: state.key,
  });
}

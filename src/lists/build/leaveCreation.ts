import { CommonActions } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { HorizontalFeedParams } from '@/post/types';

const STEPS = ['NameYourList', 'AddRestaurant', 'ListSettings'];

/**
 * Puts the page of the new list in the place of the screens that made it: the way back leads to where
 * it all began. Who has gone on to another screen stays there.
 */
export function leaveCreation(navigation: AppNavigation, slug: string | undefined): void {
  const page: HorizontalFeedParams = { slug: slug ?? '', type: 'list', isCreateNew: 'New' };
  navigation.dispatch((state) => {
    const last = state.routes.findLastIndex(({ name }) => STEPS.includes(name));
    const first = state.routes.findLastIndex(
      ({ name }, index) => index < last && !STEPS.includes(name),
    );
    const routes = [
      ...state.routes.slice(0, first + 1),
      ...(slug ? [{ name: 'HorizontalFeed', params: page }] : []),
      ...state.routes.slice(last + 1),
    ];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

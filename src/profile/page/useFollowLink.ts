/*
 * Waits for a deep link to the page of followers, then opens either the person it names or the
 * viewer's own list of followers. The link lives in the store, where more than one mounted profile
 * can see it. Whoever acts first clears it, and the others find it changed and leave it alone.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import { setDeepLinking } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { stringKeys } from '@/core/tables/enums';
import { isStringNonEmpty } from '@/core/util/values';

/** Acts on a link or notification about followers: it names a new one, or leads to the list of them. */
export function useFollowLink(navigation: AppNavigation): void {
  const dispatch = useAppDispatch();
  const target = useAppSelector(({ homeReducer }) => homeReducer.deepLinking);

  useEffect(() => {
    if (target?.params.page !== stringKeys.FOLLOWING) return;
    // What this returns becomes the cleanup of the effect, which runs when the target changes or
    // the screen goes.
    return afterInteractions(() => {
      const user = viewer();
      // Another tab may have a profile open, too.
      if (!user || store.getState().homeReducer.deepLinking !== target) return;
      // Cleared before navigating, so that the same link can't be acted on twice.
      dispatch(setDeepLinking(null));
      const { userId } = target.params;
      if (isStringNonEmpty(userId)) return openProfile(navigation, userId);
      navigation.dispatch(
        StackActions.push('ProfileFollowersFollowing', {
          user_id: user.id,
          for_screen: 'followers',
          profileData: user,
        }),
      );
    });
  }, [target, dispatch, navigation]);
}

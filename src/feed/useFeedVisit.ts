import { useEffect } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import type { AppNavigation } from '@/core/navigation/screens';
import { setNavigationToCreateRecooPostList } from '@/core/store/feedSlice';
import { setDeepLinking } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { resetOrderSource } from '@/core/store/orderSourceSlice';
import { stringKeys } from '@/core/tables/enums';
import { stack } from '@/core/tables/routes';
import { rememberInstalledApps } from '@/core/util/installedApps';

import { beginPost } from './beginPost';
import { followTarget } from './followTarget';
import { forgetSuggestedPeople } from './progressive/suggestedPeople';

/** What somebody was sent to the feed for, and what comes and goes with their visit. */
export function useFeedVisit(navigation: AppNavigation): void {
  const dispatch = useAppDispatch();
  const target = useAppSelector(({ homeReducer }) => homeReducer.deepLinking);
  const postToBegin = useAppSelector(
    ({ feedReducer }) => feedReducer.navigationToCreateRecooPostList,
  );

  useEffect(() => {
    void rememberInstalledApps();
    return () => {
      forgetSuggestedPeople();
      dispatch(resetOrderSource());
    };
  }, [dispatch]);

  // A stack that has only just appeared forgets what its first screen opens at once.
  useEffect(() => {
    if (!postToBegin) return;
    return afterInteractions(() => {
      dispatch(setNavigationToCreateRecooPostList(null));
      beginPost(navigation, postToBegin);
    });
  }, [postToBegin, dispatch, navigation]);

  // The other tabs see to theirs. A sign-in can leave the feed open in one of them, which is about to go.
  useEffect(() => {
    if (target?.route !== stack.TAB_FEED || target.params.page === stringKeys.FOLLOWING) return;
    const tab = navigation.getParent();
    let forget: (() => void) | undefined;
    const follow = () => {
      const tabs = tab?.getState();
      if (tabs && tabs.routes[tabs.index]?.name !== stack.TAB_FEED) return;
      forget?.();
      forget = afterInteractions(() => {
        dispatch(setDeepLinking(null));
        followTarget(navigation, target.params);
      });
    };
    follow();
    // The feed may be there already while its tab has yet to come to the front.
    const stopWaiting = tab?.addListener('focus', follow);
    return () => {
      forget?.();
      stopWaiting?.();
    };
  }, [target, dispatch, navigation]);
}

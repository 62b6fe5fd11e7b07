import { CommonActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { linkTab } from '@/core/navigation/linkTab';
import type { ScreenProps } from '@/core/navigation/screens';
import { setDeepLinking } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { DeepLinkTarget } from '@/core/store/types';
import { stringKeys } from '@/core/tables/enums';
import { stack } from '@/core/tables/routes';
import { checkForFeedbackModal, setModalAlreadyShownToFalse } from '@/orders/reviews/reviewNudge';

/**
 * Opens what a link or notification asks the food tab for. True while one may lead away from here:
 * the restaurants needn’t be fetched yet.
 */
export function useFoodLink(navigation: ScreenProps<'Home'>['navigation']): boolean {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const target = useAppSelector(({ homeReducer }) => homeReducer.deepLinking);
  const tab = useAppSelector(linkTab);
  // Another tab acts on it, and the user can be back before it has.
  const [leftToOthers, leaveToOthers] = useState<DeepLinkTarget>();

  useEffect(() => {
    if (!target) return;
    // Somebody without a profile is asked for one on the way, and may come back without it.
    const isOthers = target.route === stack.TAB_FEED || target.route === stack.TAB_PROFILE;
    const isBack = isFocused && target === leftToOthers;
    if (isOthers || (tab !== stack.TAB_FOOD && !isBack)) {
      return afterInteractions(() => leaveToOthers(target));
    }
    dispatch(setDeepLinking(null));
    const { route, params } = target;
    // A link to the food tab asks for this very screen.
    if (route !== stack.TAB_FOOD) navigation.dispatch(CommonActions.navigate(route, params));
    else if (params.page === stack.HOME) navigation.navigate('Home');
    else if (params.page === stringKeys.ORDER_REVIEW) {
      navigation.navigate('Home');
      setModalAlreadyShownToFalse();
      void checkForFeedbackModal(stack.HOME);
    }
  }, [target, tab, isFocused, leftToOthers, dispatch, navigation]);

  return target !== null && target !== leftToOthers;
}

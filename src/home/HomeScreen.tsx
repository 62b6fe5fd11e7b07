import { CommonActions, useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { linkTab } from '@/core/navigation/linkTab';
import type { ScreenProps } from '@/core/navigation/screens';
import { setDeepLinking } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { DeepLinkTarget } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { stringKeys } from '@/core/tables/enums';
import { stack } from '@/core/tables/routes';
import { checkForFeedbackModal, setModalAlreadyShownToFalse } from '@/orders/reviews/reviewNudge';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';

import { Listing } from './listing/Listing';
import { watchForReviewTime } from './openOrders/reviewPrompt';
import { LazyReferralPopUp } from './referral/LazyReferralPopUp';

/** The first screen of the food tab: the restaurants around the active location. */
export default function HomeScreen({ navigation }: ScreenProps<'Home'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const target = useAppSelector(({ homeReducer }) => homeReducer.deepLinking);
  const tab = useAppSelector(linkTab);
  const isUnserved = useAppSelector(
    ({ addressReducer }) => addressReducer.activeLocation[0]?.serviceable === false,
  );
  // Another tab acts on it, and the user can be back before it has.
  const [leftToOthers, leaveToOthers] = useState<DeepLinkTarget>();
  const [isShown, setIsShown] = useState(false);
  // The question whether the last place still holds lies over the restaurants, which load meanwhile.
  const isUnderQuestion = useNavigationState(
    ({ routes }) => routes.at(-1)?.name === 'LocationUpdateModal' && routes.at(-2)?.name === 'Home',
  );
  const isWanted = (isFocused || isUnderQuestion) && (!target || target === leftToOthers);
  if (isWanted && !isUnserved && !isShown) setIsShown(true);

  useEffect(watchForReviewTime, []);

  useEffect(() => {
    if (isFocused && isWanted && isUnserved) navigation.navigate('ZeroStateListing');
  }, [isFocused, isWanted, isUnserved, navigation]);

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

  return (
    <Page color={colorPalette.white} clearOf={TOP_AND_SIDES}>
      {isShown && <Listing />}
      <LazyReferralPopUp />
    </Page>
  );
}

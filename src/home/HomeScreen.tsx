import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { useEver } from '@/ui/frame/useEver';

import { Listing } from './listing/Listing';
import { watchForReviewTime } from './openOrders/reviewPrompt';
import { LazyReferralPopUp } from './referral/LazyReferralPopUp';
import { useFoodLink } from './useFoodLink';

/** The first screen of the food tab: the restaurants around the active location. */
export default function HomeScreen({ navigation }: ScreenProps<'Home'>) {
  const isFocused = useIsFocused();
  const isLedAway = useFoodLink(navigation);
  const isUnserved = useAppSelector(
    ({ addressReducer }) => addressReducer.activeLocation[0]?.serviceable === false,
  );
  // The question whether the last place still holds lies over the restaurants, which load meanwhile.
  const isUnderQuestion = useNavigationState(
    ({ routes }) => routes.at(-1)?.name === 'LocationUpdateModal' && routes.at(-2)?.name === 'Home',
  );
  const isWanted = (isFocused || isUnderQuestion) && !isLedAway;
  const isShown = useEver(isWanted && !isUnserved);

  useEffect(watchForReviewTime, []);

  useEffect(() => {
    if (!isFocused || !isWanted || !isUnserved) return;
    // A link may have opened a page over this one at this very moment.
    if (navigation.isFocused()) navigation.navigate('ZeroStateListing');
  }, [isFocused, isWanted, isUnserved, navigation]);

  return (
    <Page color={colorPalette.white} clearOf={TOP_AND_SIDES}>
      {isShown && <Listing />}
      <LazyReferralPopUp />
    </Page>
  );
}

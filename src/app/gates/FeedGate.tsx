import { useEffect, useEffectEvent } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { setUserNudgeStatus } from '@/core/store/feedSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

import { screenFor } from '../navigation/screenFor';
import { SocialAuthStack } from '../navigation/signInStacks';
import { ProfileWait } from './ProfileWait';
import { reportFeedPage } from './reportFeedPage';
import { useProfileStage } from './useProfileStage';

const FeedScreen = screenFor('Feed');
const OnboardProfile = screenFor('OnboardProfile');

/** The feed, for who has a complete profile. Others sign in or fill it in right here. */
export function FeedGate({ navigation, route }: ScreenProps<'Feed'>) {
  const dispatch = useAppDispatch();
  const stage = useProfileStage();
  const profile = useAppSelector(({ cartReducer }) => cartReducer.userProfile);
  const nudge = useAppSelector(({ feedReducer }) => feedReducer.userNudgeStatus);

  const report = useEffectEvent(() => {
    if (stage === 'awaited') return;
    reportFeedPage(stage, nudge);
    // Seen now. That somebody is new to the feed is forgotten when they leave it.
    if (nudge && (nudge.count > 0 || nudge.dot)) dispatch(setUserNudgeStatus(null));
  });
  useEffect(() => report(), [stage, profile, nudge, route.params]);

  switch (stage) {
    case 'complete':
      return <FeedScreen navigation={navigation} route={route} />;
    case 'awaited':
      return <ProfileWait />;
    case 'guest':
      return <SocialAuthStack />;
    default:
      return <OnboardProfile navigation={navigation} />;
  }
}

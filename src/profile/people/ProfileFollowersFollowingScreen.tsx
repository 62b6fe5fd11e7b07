import { useEffect } from 'react';

import { MixpanelEvents } from '@/core/analytics/events';
import type { ScreenProps } from '@/core/navigation/screens';
import { mixpanel } from '@/platform/services/mixpanel';

import { FollowLists } from './FollowLists';
import { OnboardingFollowPage } from './OnboardingFollowPage';

/** Who follows somebody and whom they follow, or people to begin with for who has just come. */
export default function ProfileFollowersFollowingScreen({
  navigation,
  route,
}: ScreenProps<'ProfileFollowersFollowing'>) {
  const { user_id: userId, for_screen: side, profileData, mode } = route.params;
  const isOnboarding = side === 'contact_list';

  // The page view of the navigation leaves this service out.
  useEffect(() => {
    mixpanel.track(MixpanelEvents.page_view, {
      Page_name: isOnboarding ? 'Onboarding follow page' : 'Follower list',
      Page_source: 'direct',
    });
  }, [isOnboarding]);

  if (isOnboarding) {
    const leave = () => navigation.pop(mode === 'autoInvite' ? 1 : 2);
    return <OnboardingFollowPage userId={userId} onLeave={leave} />;
  }
  return <FollowLists userId={userId} firstSide={side} profile={profileData} />;
}

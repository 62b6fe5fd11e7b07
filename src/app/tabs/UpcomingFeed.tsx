import { useEffect } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { ComingSoon } from '@/ui/frame/ComingSoon';

/** Until the feed is built, with a sign-in of its own, it leads guests to that of the app. */
export function UpcomingFeed({ navigation }: ScreenProps<'Feed'>) {
  useEffect(() => {
    void isUserSessionActive().then((isSignedIn) => {
      if (!isSignedIn && navigation.isFocused()) navigation.navigate('Auth', { isFromFeed: true });
    });
  }, [navigation]);

  return <ComingSoon />;
}

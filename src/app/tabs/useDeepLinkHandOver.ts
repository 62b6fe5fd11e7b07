import { useEffect } from 'react';

import { navigate } from '@/core/navigation/navigationRef';
import { useAppSelector } from '@/core/store/hooks';
import { stack } from '@/core/tables/routes';

/**
 * Brings the tab to the front whose screens can open what a link or notification asked for. The
 * target stays in the store: the screen that acts on it clears it.
 */
export function useDeepLinkHandOver(): void {
  const target = useAppSelector(({ homeReducer }) => homeReducer.deepLinking);
  const hasProfile = useAppSelector(
    ({ cartReducer }) => cartReducer.userProfile?.profile_completed === true,
  );
  const hasHomeTab = useAppSelector(({ cartReducer }) => cartReducer.favOnboarding.homeTabVisible);

  useEffect(() => {
    if (!target) return;
    // Without a complete profile the feed's own gate asks for it first.
    navigate(!hasProfile || target.route === stack.TAB_FEED ? stack.TAB_FEED : stack.TAB_FOOD);
  }, [target, hasProfile, hasHomeTab]);
}

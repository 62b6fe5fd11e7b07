import { useEffect } from 'react';

import { linkTab } from '@/core/navigation/linkTab';
import { navigate } from '@/core/navigation/navigationRef';
import { useAppSelector } from '@/core/store/hooks';

/**
 * Brings the tab to the front whose screens can open what a link or notification asked for. The
 * target stays in the store: the screen that acts on it clears it.
 */
export function useDeepLinkHandOver(): void {
  const target = useAppSelector(({ homeReducer }) => homeReducer.deepLinking);
  const tab = useAppSelector(linkTab);
  const hasHomeTab = useAppSelector(({ cartReducer }) => cartReducer.favOnboarding.homeTabVisible);

  useEffect(() => {
    if (tab) navigate(tab);
  }, [target, tab, hasHomeTab]);
}

import { useEffect, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';

import { MenuSkeleton } from './MenuSkeletons';
import { RestaurantsDetails } from './RestaurantsDetails';
import { useMenuVisit } from './useMenuVisit';

/** The screen has slid in by then, and the first replies are there. */
const SKELETON_MS = 500;

/** The menu of an outlet. Its requests leave under the skeleton. */
export default function RestaurantScreen(props: ScreenProps<'RestaurantsDetails'>) {
  const menu = useMenuVisit(props);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), SKELETON_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Page color={colorPalette.white} clearOf={TOP_AND_SIDES}>
      {isReady ? (
        // Another outlet begins at the top, with its name.
        <RestaurantsDetails key={menu.state.merchantId} {...props} {...menu} />
      ) : (
        <MenuSkeleton />
      )}
    </Page>
  );
}

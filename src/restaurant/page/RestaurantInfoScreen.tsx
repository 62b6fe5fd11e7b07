import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { Page } from '@/ui/frame/Page';
import { useReturn } from '@/ui/frame/useReturn';

import { PendingRestaurant } from './PendingRestaurant';
import { RestaurantContent } from './RestaurantContent';
import { useCopyInStore } from './useCopyInStore';
import { useRestaurantPage } from './useRestaurantPage';

/** The page of a restaurant, which may be open several times. */
export default function RestaurantInfoScreen({
  navigation,
  route,
}: ScreenProps<'RestaurantInfo' | 'RestaurantInfoModal'>) {
  const [openedWith] = useState(
    () => route.params?.restaurantInfo.restaurantId ?? store.getState().feedReducer.restaurantId,
  );
  const page = useRestaurantPage(openedWith);
  const { restaurantId, restaurant } = page;
  useCopyInStore(restaurantId, restaurant?.details);
  // Whoever comes back may have told of more visits, or written a post about it.
  useReturn(useIsFocused(), page.reload);

  return (
    <Page color={colorPalette.accent} clearOf={SIDES}>
      {restaurant ? (
        <RestaurantContent
          // Another outlet begins at its top, and nothing of the last one stays.
          key={restaurantId}
          restaurant={restaurant}
          onPressBack={navigation.goBack}
          onPickOutlet={page.showOutlet}
        />
      ) : (
        <PendingRestaurant
          trouble={page.trouble}
          onRetry={page.retry}
          onPressBack={navigation.goBack}
        />
      )}
    </Page>
  );
}

const SIDES = ['left', 'right'] as const;

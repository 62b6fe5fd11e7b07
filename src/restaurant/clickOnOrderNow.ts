/*
 * Takes somebody from a restaurant's page to where they order for delivery. A restaurant of a
 * chain leads to the outlets, with the filters in the store reset beforehand, and another one with
 * a merchant leads straight to its menu.
 */
import type { AppNavigation } from '@/core/navigation/screens';
import { setReastaurantFilters, setSortCuision } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';
import { clearSelection, selectMode } from '@/listings/filters/filterSelection';

import { CTA_NAME, triggerCtaEvent } from './restaurantEvents';
import type { RestaurantSocialDetails } from './types';

/** Goes on from the page of a restaurant to its menu, or to the outlets of its chain. */
export function clickOnOrderNow(
  { merchant_id, merchant_info }: RestaurantSocialDetails,
  navigation: AppNavigation,
): void {
  const chain_id = merchant_info?.chain_id;
  // Both ids are needed here: a chain without `merchant_id` opens nothing.
  if (merchant_id && chain_id) {
    const { reastaurantFilters } = store.getState().filterReducer;
    store.dispatch(
      setReastaurantFilters(selectMode(clearSelection(reastaurantFilters), 'delivery')),
    );
    // Filters and sorting are set before navigating, so the next screen starts with them.
    store.dispatch(setSortCuision(null));
    navigation.navigate('CuisinesScreen', { orderType: 'delivery', chain_id });
  } else if (merchant_id) {
    navigation.navigate('RestaurantsDetails', {
      merchantId: Number(merchant_id),
      orderType: 'delivery',
      source: 'Feed',
    });
  }
  triggerCtaEvent(CTA_NAME.ORDER_FROM_RESTAURANT);
}

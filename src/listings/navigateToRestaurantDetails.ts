import { StackActions } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import { setRestaurantId } from '@/core/store/feedSlice';
import { setOrderSource, type OrderSourceState } from '@/core/store/orderSourceSlice';
import { store } from '@/core/store/store';
import type { PressedRestaurant } from '@/core/util/mentionPress';

/**
 * Opens the social page of a restaurant. An order that starts from there is owed to the `source`, such
 * as the recommendation that led to it.
 */
export function navigateToRestaurantDetails(
  navigation: AppNavigation,
  restaurant: PressedRestaurant,
  source?: OrderSourceState,
): void {
  if (source) store.dispatch(setOrderSource(source));
  store.dispatch(setRestaurantId(restaurant.restaurantId));
  navigation.dispatch(StackActions.push('RestaurantInfo', { restaurantInfo: restaurant }));
}

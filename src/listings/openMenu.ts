import type { RouteParams } from '@/core/navigation/routeParams';
import type { AppNavigation } from '@/core/navigation/screens';
import { setOrderingType } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { OrderingType } from '@/core/store/types';

type Way = RouteParams['RestaurantsDetails'] & { orderType: OrderingType };

/**
 * Opens the menu of a restaurant in the mode of the list that shows it, whatever mode another menu was left
 * in.
 */
export function openMenu(navigation: Pick<AppNavigation, 'navigate'>, way: Way): void {
  store.dispatch(setOrderingType(way.orderType));
  navigation.navigate('RestaurantsDetails', way);
}

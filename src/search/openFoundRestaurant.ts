import type { AppNavigation } from '@/core/navigation/screens';
import type { OrderingType } from '@/core/store/types';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { openMenu } from '@/listings/openMenu';

import type { SearchedFrom } from './searchTypes';

interface Search {
  orderType: OrderingType;
  isFrom: SearchedFrom;
  /** What it was found by. */
  text?: string;
}

/** Who comes from the feed wants to know what is said about a restaurant; others want its menu. */
export function openFoundRestaurant(
  navigation: AppNavigation,
  merchant: Pick<ListingMerchant, 'id' | 'feed_restaurant_id'>,
  { orderType, isFrom, text }: Search,
): void {
  const { id: merchantId, feed_restaurant_id: restaurantId } = merchant;
  if (isFrom === 'feed' && restaurantId !== undefined) {
    const merchantData = { ...merchant, merchant_id: merchantId };
    navigateToRestaurantDetails(navigation, { restaurantId, merchantData });
    return;
  }
  openMenu(navigation, { merchantId, orderType, source: 'Search', search_query: text });
}

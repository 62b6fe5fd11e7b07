/*
 * Makes the press handler of the banners. A banner with filters is first looked up in the listing,
 * and the number of restaurants found decides between a menu and a filtered list.
 */
import { useNavigation } from '@react-navigation/native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { globalSession } from '@/core/session/globalSession';
import type { OrderingType } from '@/core/store/types';
import { useTurns } from '@/ui/frame/useTurns';

import { fetchListing } from '../api';
import { useFilterActions } from '../filters/useFilterActions';
import { isMerchant } from '../merchantTypes';
import { openMenu } from '../openMenu';
import type { HomeBanner } from './banner';

/** Lists travel in one value here: "3,7". */
const asQuery = (filters: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(filters).map(([key, value]) => [
      key,
      Array.isArray(value) ? value.join(',') : value,
    ]),
  );

/** Opens what a banner stands for: a restaurant, when it is the only one, or a filtered list. */
export function useBannerPress(orderType: OrderingType) {
  const navigation = useNavigation();
  const turns = useTurns();
  const { openFilters } = useFilterActions(orderType);

  async function restaurantsOf(filters: Record<string, unknown>, signal: AbortSignal) {
    // The first page is enough to tell one restaurant from several. A failed request gives an
    // empty list, which leads to the filtered list.
    const query = { ...asQuery(filters), order_type: orderType, page_no: 1 };
    const { data } = await fetchListing(query, signal);
    return data?.merchants.filter(isMerchant) ?? [];
  }

  return async function press(banner: HomeBanner, position: number): Promise<void> {
    const { id, title, is_clickable: isClickable, filters } = banner;
    if (!isClickable || globalSession.latitude === 0) return;

    const turn = turns.next();
    // Without filters nothing is asked, and the unfiltered list opens.
    const found = filters ? await restaurantsOf(filters, turn) : [];
    // Someone may have moved on during the request; an aborted turn neither counts as a click nor
    // navigates.
    if (turn.aborted) return;

    void combinedEvents('banner_clicked', {
      Banner_ID: id,
      Banner_title: title,
      Banner_position: position,
    });
    const [only, ...others] = found;
    // [8] opens the menu of 8; [] and [8, 9] both open the list.
    if (!only || others.length > 0) return openFilters(filters ?? {});
    openMenu(navigation, { merchantId: only.id, orderType, source: 'Banner' });
  };
}

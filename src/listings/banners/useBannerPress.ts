import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useLatestOnly } from '@/core/paging/latestOnly';
import type { OrderingType } from '@/core/store/types';

import { fetchListing } from '../api';
import type { HomeBanner } from './banner';
import { useFilterActions } from '../filters/useFilterActions';
import { isMerchant } from '../merchantTypes';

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
  const turns = useLatestOnly();
  const { openBanner } = useFilterActions(orderType);
  /** Its restaurants are being looked up. */
  const [opening, setOpening] = useState<HomeBanner>();

  async function press(banner: HomeBanner, position: number): Promise<void> {
    if (!banner.is_clickable) return;
    if (!banner.filters) return openBanner(banner, position);

    const signal = turns.next();
    setOpening(banner);
    const query = { ...asQuery(banner.filters), order_type: orderType, page_no: 1 };
    const { data } = await fetchListing(query, signal);
    if (signal.aborted) return;
    setOpening(undefined);
    if (!navigation.isFocused()) return;

    const [first, ...others] = data?.merchants.filter(isMerchant) ?? [];
    if (!first || others.length > 0) return openBanner(banner, position);
    void combinedEvents('banner_clicked', {
      Banner_ID: banner.id,
      Banner_title: banner.title,
      Banner_position: position,
    });
    navigation.navigate('RestaurantsDetails', {
      merchantId: first.id,
      orderType,
      source: 'Banner',
    });
  }

  return { opening, press };
}

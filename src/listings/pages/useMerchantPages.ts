import { useState } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import { useAppSelector } from '@/core/store/hooks';

import { fetchListing } from '../api';
import { isMerchant, type ListingMerchant, type ZeroStateMessage } from '../merchantTypes';

/**
 * The restaurants around the active location that fit a query, and why there are none. The list waits
 * while there is no query. `onAsk` is called with every page that is asked for.
 */
export function useMerchantPages(query: Record<string, unknown> | null, onAsk?: () => void) {
  const placeChanges = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const [whyEmpty, setWhyEmpty] = useState<ZeroStateMessage>();

  const list = usePagedList<ListingMerchant>({
    // Sorted: the same query can be put together in several ways.
    query: query && JSON.stringify([Object.entries(query).sort(), placeChanges]),
    keyOf: ({ id }) => id,
    load: async (page, signal) => {
      onAsk?.();
      const { data } = await fetchListing({ ...query, page_no: page }, signal);
      if (!data) return null;
      if (!signal.aborted) setWhyEmpty(data.zero_state_message);
      return { items: data.merchants.filter(isMerchant), hasNextPage: data.has_next_page };
    },
  });
  return { list, whyEmpty };
}

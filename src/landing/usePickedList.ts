/*
 * Puts a single request for restaurants behind the controls of a paged list, so a page can use it
 * like one that has more pages.
 */
import type { EndpointPath } from '@/core/net/endpoints';
import { usePagedList, type PagedListControls } from '@/core/paging/usePagedList';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { fetchPicked } from '@/listings/api';
import type { ListingMerchant } from '@/listings/merchantTypes';

/** Restaurants that the backend picks. They come all at once, as a list of one page. */
export function usePickedList(
  path: EndpointPath,
  orderType: OrderingType,
): PagedListControls<ListingMerchant> {
  // Not sent with the request. It is part of the query so that a change of place gives a different
  // query, even when path and order type stay the same.
  const placeChanges = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  return usePagedList<ListingMerchant>({
    query: JSON.stringify([path, orderType, placeChanges]),
    keyOf: ({ id }) => id,
    load: async (_, signal) => {
      const items = await fetchPicked(path, { order_type: orderType }, signal);
      // A missing result is passed on as it is, not turned into an empty list. An empty array is
      // truthy and does become a page.
      return items && { items, hasNextPage: false };
    },
  });
}

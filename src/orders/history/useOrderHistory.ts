import { useEffect, useState } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import { useViewerId } from '@/core/session/viewer';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';
import { useWhenStale } from '@/ui/frame/useWhenStale';

import { fetchOrderFilters, fetchOrders } from './fetchOrders';

/** The orders with one status, page by page. All of them until a status is chosen. */
export function useOrderHistory() {
  // Who signs in, here or elsewhere, has orders of their own.
  const viewerId = useViewerId();
  const [filters, setFilters] = useState<readonly string[]>();
  const [status, setStatus] = useState('');
  const list = usePagedList({
    query: JSON.stringify([viewerId, status]),
    load: (page, signal) => fetchOrders(status, page, signal),
    keyOf: ({ id }) => id,
  });
  const { refresh, renew, failed } = list;

  // They come again with a list that failed.
  useEffect(() => {
    const request = new AbortController();
    void fetchOrderFilters(request.signal).then((names) => {
      if (request.signal.aborted) return;
      setFilters((before) => (names.length > 0 ? names : (before ?? [])));
    });
    return () => request.abort();
  }, [viewerId, failed]);

  // The cards then say what became of their reviews.
  useEffect(() => eventBus.on(EVENT_KEYS.ORDER_REVIEW_SUBMITTED, () => void refresh()), [refresh]);

  // What was on its way is there by now.
  useWhenStale(() => void renew());

  return {
    list,
    /** A guest has no orders to be asked for. */
    isForGuest: failed && viewerId === undefined,
    filters,
    selected: status || filters?.[0],
    select: setStatus,
  };
}

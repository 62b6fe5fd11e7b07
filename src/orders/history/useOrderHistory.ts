import { useEffect, useState } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';

import { fetchOrderFilters, fetchOrders } from './fetchOrders';

/** The orders with one status, page by page. All of them until a status is chosen. */
export function useOrderHistory() {
  const [filters, setFilters] = useState<readonly string[]>();
  const [status, setStatus] = useState('');
  const list = usePagedList({
    query: status,
    load: (page, signal) => fetchOrders(status, page, signal),
    keyOf: ({ id }) => id,
  });
  const { refresh } = list;

  useEffect(() => {
    const request = new AbortController();
    void fetchOrderFilters(request.signal).then((names) => {
      if (!request.signal.aborted) setFilters(names);
    });
    return () => request.abort();
  }, []);

  // The cards then say what became of their reviews.
  useEffect(() => eventBus.on(EVENT_KEYS.ORDER_REVIEW_SUBMITTED, () => void refresh()), [refresh]);

  return { list, filters, selected: status || filters?.[0], select: setStatus };
}

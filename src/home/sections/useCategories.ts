import { useRef } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import { setArrCategory } from '@/core/store/homeSlice';
import { useAppDispatch } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';

import { fetchCategories } from '../api';

/**
 * Fetches the categories of the Home listing into the store, which holds null until they are there.
 * They change with the place and the mode (`where`) only. What is returned asks for them unless that
 * is done; after a failure it asks again.
 */
export function useCategories(where: string, orderType: OrderingType): () => Promise<void> {
  const dispatch = useAppDispatch();
  const turns = useLatestOnly();
  const askedFor = useRef<string>(undefined);

  return async () => {
    if (askedFor.current === where) return;
    askedFor.current = where;
    dispatch(setArrCategory(null));
    const signal = turns.next();
    const categories = await fetchCategories(orderType, signal);
    if (signal.aborted) return;
    if (categories) dispatch(setArrCategory(categories));
    else askedFor.current = undefined;
  };
}

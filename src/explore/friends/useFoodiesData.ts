/*
 * Pages through foodies, with a pause before each page after the first, and pairs the list with an
 * action that pins them all and then reloads it.
 */
import { usePagedList } from '@/core/paging/usePagedList';

import type { ExploreFriend } from '../types';
import { fetchFoodies } from './api';
import { unhurried } from './unhurried';
import { usePinAll } from './usePinAll';

/** Popular members, page by page. */
export function useFoodiesData() {
  const foodies = usePagedList<ExploreFriend>({
    load: unhurried(fetchFoodies),
    keyOf: ({ id }) => id,
  });
  return { foodies, onPinAll: usePinAll('foodie', () => void foodies.reload()) };
}

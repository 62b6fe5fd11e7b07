import { useEffect, useEffectEvent } from 'react';

import { useCountedList } from '@/core/paging/useCountedList';
import { useDebounce } from '@/core/util/debounce';

import { onRestaurantSaved } from '../onRestaurantSaved';
import { fetchWishlist, type PlacesOf } from './api';

/** Several changes in a row are fetched once. */
const SAVE_PAUSE_MS = 500;

/** What somebody wants to try. */
export function useWishlist(owner: PlacesOf) {
  const list = useCountedList({
    query: String(owner.userId),
    load: (page, signal) => fetchWishlist(owner, page, signal),
    keyOf: ({ id }) => id,
  });

  const renewSoon = useDebounce(() => void list.renew(), SAVE_PAUSE_MS);
  const follow = useEffectEvent(renewSoon);
  useEffect(() => onRestaurantSaved(() => follow()), []);

  return list;
}

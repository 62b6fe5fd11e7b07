import { useEffect, useEffectEvent } from 'react';

import { EVENT_KEYS } from '@/core/tables/enums';
import { useDebounce } from '@/core/util/debounce';
import { eventBus } from '@/core/util/eventBus';

import { useCountedList } from '../useCountedList';
import { fetchWishlist, type PlacesOf } from './api';

/** The backend may have taken up a save by then. If not, its answer is waited for, too. */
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
  useEffect(() => {
    const endings = [
      eventBus.on(EVENT_KEYS.SAVE_RESTAURANT, () => follow()),
      eventBus.on('wishlistUpdated', () => follow()),
    ];
    return () => endings.forEach((end) => end());
  }, []);

  return list;
}

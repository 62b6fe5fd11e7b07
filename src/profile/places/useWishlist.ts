import { useEffect, useEffectEvent } from 'react';

import { useSaved } from '@/core/marks/marks';
import { useCountedList } from '@/core/paging/useCountedList';
import { useAppSelector } from '@/core/store/hooks';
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
  useEffect(
    () =>
      onRestaurantSaved((moment) => {
        if (moment === 'settled') follow();
      }),
    [],
  );

  const { isSelfProfile } = owner;
  const visits = useAppSelector(({ homeReducer }) => homeReducer.restaurantAddedInBeenToList);
  useEffect(() => {
    // Who has been there needs no reminder: the restaurant has left the list.
    if (isSelfProfile && visits.length > 0) follow();
  }, [isSelfProfile, visits]);

  const saved = useSaved(list.items);
  if (!isSelfProfile) return list;
  // What was taken off one's own list is gone at once, and back after a refusal.
  return { ...list, items: saved, total: list.total - (list.items.length - saved.length) };
}

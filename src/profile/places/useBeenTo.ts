/*
 * Keeps a paged list of visited places up to date. Pages come through fetchBeenTo, and the whole
 * list is renewed when a game is completed or, on one's own profile, when the store tells of a
 * visit.
 */
import { useEffect } from 'react';

import { useCountedList } from '@/core/paging/useCountedList';
import { useAppSelector } from '@/core/store/hooks';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';

import { fetchBeenTo, type PlacesOf } from './api';

/** Where somebody has been. */
export function useBeenTo(owner: PlacesOf) {
  const list = useCountedList({
    query: String(owner.userId),
    load: (page, signal) => fetchBeenTo(owner, page, signal),
    keyOf: ({ id }) => id,
  });

  const { renew } = list;
  // A score that was locked shows now.
  useEffect(() => eventBus.on(EVENT_KEYS.GAME_COMPLETION, () => void renew()), [renew]);

  const { isSelfProfile } = owner;
  const told = useAppSelector(({ homeReducer }) => homeReducer.restaurantAddedInBeenToList);
  useEffect(() => {
    // An empty array tells of no visit and starts no fetch.
    if (isSelfProfile && told.length > 0) void renew();
  }, [isSelfProfile, told, renew]);

  return list;
}

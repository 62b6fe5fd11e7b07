/*
 * Asks for the viewer's own profile again whenever something may have changed its counts: on
 * opening, after a restaurant is saved, a follow or a new list, and when visits are added. Some of
 * these also report the profile with its filter, others only fetch.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { followsChanged } from '@/feed/follow/toggleFollow';
import { listMade } from '@/lists/makeList';

import { fetchOwnProfile } from '../fetchOwnProfile';
import { onRestaurantSaved } from '../onRestaurantSaved';
import { reportOwnProfile } from '../profileEvents';
import type { ProfileFilter } from '../types';

/** Keeps the counts on the profile true while it is open. */
export function useFreshProfile(filter: ProfileFilter) {
  const visits = useAppSelector(({ homeReducer }) => homeReducer.restaurantAddedInBeenToList);
  // An effect event sees the latest `filter`, so the effects needn't run again when it changes.
  const view = useEffectEvent(async () => {
    const profile = await fetchOwnProfile();
    if (profile) reportOwnProfile(profile, filter);
  });

  useEffect(() => {
    void view();
    return onRestaurantSaved((moment) =>
      moment === 'asked' ? void view() : void fetchOwnProfile(),
    );
  }, []);
  useEffect(() => {
    const endings = [followsChanged, listMade].map((news) =>
      news.listen(() => void fetchOwnProfile()),
    );
    // Both listeners must end together with the screen, or they would go on fetching after it.
    return () => endings.forEach((end) => end());
  }, []);
  useEffect(() => {
    if (visits.length > 0) void view();
  }, [visits]);
}

/*
 * Loads the preview of a restaurant and loads it again after a told visit, a finished game or a
 * saved restaurant. Each answer is turned into a rating view, whose `openByDefault` drives the
 * bubble from `useRatingNudge`. A newer request aborts the one before, so a late answer can't
 * overwrite a fresher one.
 */
import { useEffect, useEffectEvent, useReducer, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { PageId } from '@/core/store/types';
import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';

import { fetchRestaurantPreview } from '../api';
import type { RestaurantSocialDetails } from '../types';
import { useToldVisit } from '../useToldVisit';
import { transformRestaurantData, type RestaurantRatingView } from './transformRestaurantData';
import { useRatingNudge } from './useRatingNudge';

/** A restaurant for its card on a map, up to date with what the person tells about restaurants. */
export function useRestaurantInfo({ merchantId }: { merchantId: PageId }) {
  const [data, setData] = useState<RestaurantRatingView<RestaurantSocialDetails> | null>(null);
  // Undefined until the first data arrives, which leaves the bubble as it is.
  const nudge = useRatingNudge(merchantId, data?.nudgeData.openByDefault);

  const visit = useToldVisit(merchantId);
  // The count only serves to run the request again. The event's payload reaches the reducer but is
  // ignored, so events about other restaurants count, too.
  const [changes, countChange] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const stops = [EVENT_KEYS.GAME_COMPLETION, EVENT_KEYS.SAVE_RESTAURANT].map((event) =>
      eventBus.on(event, countChange),
    );
    return () => stops.forEach((stop) => stop());
  }, []);

  // The visit and count that the last accepted answer belongs to. Loading is derived by comparing
  // them with the current ones, so it is already true in the render that brings a change. A failed
  // request is recorded as well: loading ends and the old data stays.
  const [answered, setAnswered] = useState<{ visit: typeof visit; changes: number }>();
  useEffect(() => {
    const request = new AbortController();
    void fetchRestaurantPreview(merchantId, request.signal).then((restaurant) => {
      if (request.signal.aborted) return;
      setAnswered({ visit, changes });
      if (restaurant) setData(transformRestaurantData(restaurant));
    });
    return () => request.abort();
  }, [merchantId, visit, changes]);

  // Reads the latest data without making it a dependency of the effect below. That effect depends
  // only on whether data is there, so a refresh isn't reported as another showing.
  const report = useEffectEvent(() => {
    void combinedEvents('restaurant_preview_shown', {
      Restaurant_ID: merchantId,
      Restaurant_name: data?.name,
      Rating: data?.ratingBadgeData.value,
      Rating_type: data?.ratingBadgeData.subtitle,
    });
  });
  const isShown = data !== null;
  useEffect(() => {
    if (isShown) report();
  }, [isShown]);

  return {
    /** Null until it has arrived. */
    data,
    isLoading: answered?.visit !== visit || answered?.changes !== changes,
    ...nudge,
  };
}

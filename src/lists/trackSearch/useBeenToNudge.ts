import { useEffect, useState } from 'react';

import { setRestaurantAddedInBeenToList } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { keyValueStore } from '@/platform/keyValueStore';

import { ADD_RESTAURANT_COACH_MARK } from './hintKeys';

const NUDGE_KEY = 'BeenToNudgeVisible';

/** Whether to say what the buttons of a row are for: on the first visit, until a restaurant is told of. */
export function useBeenToNudge(): boolean {
  const dispatch = useAppDispatch();
  const [beenToNudgeVisible, setBeenToNudgeVisible] = useState(false);
  const hasTold = useAppSelector(
    ({ homeReducer }) => homeReducer.restaurantAddedInBeenToList.length > 0,
  );
  if (beenToNudgeVisible && hasTold) setBeenToNudgeVisible(false);

  useEffect(() => {
    // What is told from now on counts.
    dispatch(setRestaurantAddedInBeenToList([]));
    void keyValueStore.set(ADD_RESTAURANT_COACH_MARK, 'shown');
    void (async () => {
      if (await keyValueStore.get(NUDGE_KEY)) return;
      setBeenToNudgeVisible(true);
      void keyValueStore.set(NUDGE_KEY, 'shown');
    })();
  }, [dispatch]);

  return beenToNudgeVisible;
}

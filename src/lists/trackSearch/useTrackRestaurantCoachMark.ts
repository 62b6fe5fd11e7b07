import { useEffect, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { useRoom } from '@/core/tables/room';
import { keyValueStore } from '@/platform/keyValueStore';

import { eventForTrackRestaurant } from '../track/eventForTrackRestaurant';
import { COACHMARK_KEY } from './hintKeys';

/** The hint comes back with each visit until it has been closed once. It waits for an upright phone. */
export function useTrackRestaurantCoachMark() {
  const { isTurned } = useRoom();
  const [isVisible, setVisible] = useState(false);

  useEffect(() => {
    if (isTurned) return;
    let isGone = false;
    // An iPhone may not show a window that opens while its screen still slides in.
    const callOff = afterInteractions(async () => {
      if ((await keyValueStore.get(COACHMARK_KEY)) || isGone) return;
      setVisible(true);
      eventForTrackRestaurant('track_restaurants_onboarding_viewed');
    });
    return () => {
      isGone = true;
      callOff();
    };
  }, [isTurned]);

  const close = () => {
    setVisible(false);
    void keyValueStore.set(COACHMARK_KEY, 'shown');
    eventForTrackRestaurant('close_track_restaurants_onboarding');
  };

  return { isVisible, close };
}

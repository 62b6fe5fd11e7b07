import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { ADD_RESTAURANT_COACH_MARK } from '@/lists/trackSearch/hintKeys';
import { keyValueStore } from '@/platform/keyValueStore';

import { ADD_FRIEND_COACH_MARK } from '../coachMarks';

/** Each screen stores its key when somebody first opens it. */
const HINTS = [
  { mark: 'friends', key: ADD_FRIEND_COACH_MARK },
  { mark: 'restaurants', key: ADD_RESTAURANT_COACH_MARK },
] as const;

type CoachMark = (typeof HINTS)[number]['mark'];

/** The first hint whose screen nobody has opened yet. */
async function checkForCoachMarkVisibility(): Promise<CoachMark | null> {
  for (const { mark, key } of HINTS) if (!(await keyValueStore.get(key))) return mark;
  return null;
}

/** Which button of the map to speak of; null for none, and until that is known. */
export function useCoachMark(): CoachMark | null {
  const [mark, setMark] = useState<CoachMark | null>(null);
  useFocusEffect(
    useCallback(() => {
      let isGone = false;
      checkForCoachMarkVisibility().then(
        (next) => {
          if (!isGone) setMark(next);
        },
        // A device that can't say gives no hints.
        () => undefined,
      );
      return () => {
        isGone = true;
      };
    }, []),
  );
  return mark;
}

import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';

type Moment = 'asked' | 'settled';

/**
 * For what counts or lists saved restaurants: tells when somebody saves one, or takes it back, and once
 * more when the backend has answered.
 */
export function onRestaurantSaved(listener: (moment: Moment) => void): () => void {
  const endings = [
    eventBus.on(EVENT_KEYS.SAVE_RESTAURANT, () => listener('asked')),
    eventBus.on(EVENT_KEYS.SAVE_SETTLED, () => listener('settled')),
  ];
  return () => endings.forEach((end) => end());
}

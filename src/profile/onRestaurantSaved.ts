import { EVENT_KEYS } from '@/core/tables/enums';
import { eventBus } from '@/core/util/eventBus';
import { savesSettled } from '@/lists/save/inTurn';

type Moment = 'asked' | 'settled';

/**
 * For what counts or lists saved restaurants: tells when somebody saves one, or takes it back, and once
 * more when the backend has answered.
 */
export const onRestaurantSaved = (listener: (moment: Moment) => void): (() => void) =>
  eventBus.on(EVENT_KEYS.SAVE_RESTAURANT, () => {
    listener('asked');
    // The save joins the queue right after it was told.
    setTimeout(() => void savesSettled().then(() => listener('settled')));
  });

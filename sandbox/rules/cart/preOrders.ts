import { dayNamed, minutesOf, type IndiaTime } from '../../clock';
import type { Restaurant } from '../../data/restaurants';
import { isOpen } from './opening';
import { slotDays } from './slots';

/** The moment that a day and a slot of it name, or null when they name none. */
export function slotMoment(day: string, slot: string, now: IndiaTime): IndiaTime | null {
  const midnight = dayNamed(day, now);
  const minutes = minutesOf(slot);
  return midnight && minutes !== null ? midnight.plusMinutes(minutes) : null;
}

/** The days and slots for which a restaurant takes orders. */
export function preOrderDays(restaurant: Restaurant, now: IndiaTime) {
  if (!restaurant.takesPreOrder) return [];
  return slotDays(now)
    .map(({ id, time_slots: slots }) => ({
      id,
      slots: slots
        .filter(({ active }) => active)
        .map((slot) => ({ id: slot.id, name: slot.title, at: slotMoment(id, slot.id, now)! }))
        .filter(({ at }) => isOpen(restaurant, at)),
    }))
    .filter(({ slots }) => slots.length > 0);
}

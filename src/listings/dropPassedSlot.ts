import { fromIndianClock } from '@/core/indianClock';
import { setPreOrderFilter } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';

/**
 * Phones keep apps alive overnight, while nobody can order for yesterday: a list that is renewed for
 * who comes back is no longer narrowed to a time that has passed. Reads the time without the library
 * for dates, which the first page does without.
 */
export function dropPassedSlot(): void {
  const slot = store.getState().filterReducer.preOrderFilter;
  if (!slot) return;
  const [day = 0, month = 0, year = 0, hour = 0, minute = 0] = (
    slot.pre_order_start_time.match(/\d+/g) ?? []
  ).map(Number);
  const start = fromIndianClock(new Date(year, month - 1, day, hour, minute));
  if (start.getTime() <= Date.now()) store.dispatch(setPreOrderFilter(null));
}

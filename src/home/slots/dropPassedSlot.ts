import { setPreOrderFilter } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';

/**
 * Phones keep apps alive overnight, while nobody can order for yesterday. Says whether the lists were
 * narrowed to a time that has passed: they no longer are. Reads the time without the dates' library,
 * which the first page does without.
 */
export function dropPassedSlot(): boolean {
  const slot = store.getState().filterReducer.preOrderFilter;
  const [day = 0, month = 0, year = 0, hour = 0, minute = 0] =
    slot?.pre_order_start_time.match(/\d+/g)?.map(Number) ?? [];
  if (!slot || new Date(year, month - 1, day, hour, minute).getTime() > Date.now()) return false;
  store.dispatch(setPreOrderFilter(null));
  return true;
}

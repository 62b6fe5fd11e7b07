import { setReastaurantFilters } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';
import { fetchSortsAndFilters } from '@/listings/api';

/** What lists of restaurants can be narrowed by, and the cuisines that people can name. */
export async function loadFilters(): Promise<void> {
  const reply = await fetchSortsAndFilters();
  if (reply) store.dispatch(setReastaurantFilters(reply.filters));
}

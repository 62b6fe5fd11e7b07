import { setPreOrderFilter } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';

const chosenSlot = () => store.getState().filterReducer.preOrderFilter;

/**
 * Phones keep apps alive overnight, while nobody can order for yesterday: a list that is renewed for
 * who comes back is no longer narrowed to a time that has passed. The backend knows, whatever the phone's
 * clock says. Few have chosen a time, so the code that asks comes only then.
 */
export function dropPassedSlot(): void {
  const slot = chosenSlot();
  if (!slot) return;
  import('./isSlotOffered')
    .then(({ isSlotOffered }) => isSlotOffered(slot))
    .then((isOffered) => {
      if (!isOffered && chosenSlot() === slot) store.dispatch(setPreOrderFilter(null));
    })
    // Without that code nobody can say.
    .catch(() => undefined);
}

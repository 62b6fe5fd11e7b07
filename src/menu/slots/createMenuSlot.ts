import { chosenSlotOf } from '@/cart/wishes';
import { wishFor } from '@/cart/wishFor';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setPreOrderFilter } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';
import type { OrderingType } from '@/core/store/types';

import { findSlotOfHome, isSlotGone, type At } from '../menuChecks';
import type { MenuState } from '../menuState';
import { isSameSlot, presentSlot } from './presentSlot';

/** The pop-up has left the screen by then. */
const SLOT_AFTER_MS = 1000;

interface Menu {
  put: (change: Partial<MenuState>) => void;
  load: (options?: { isForSlot: boolean; afterMs: number }) => Promise<void>;
}

/** When the order of a menu is for. */
export const createMenuSlot = ({ put, load }: Menu) => ({
  choose(slotId: string, dayId: string): void {
    const slot = { strDate: dayId, strTime: { id: slotId } };
    void combinedEvents('select_time_slot', {
      date_time: `${slotId} ${dayId}`,
      Select_time_source: 'Restaurant Screen',
    });
    put({ isScheduling: false, isLoading: true, isSlotMissed: false });
    void wishFor('slot', slot, SLOT_AFTER_MS);
    void load({ isForSlot: true, afterMs: SLOT_AFTER_MS });
  },

  /** A press on the clock takes a slot off, or offers the slots there are. */
  pressClock(): void {
    if (!presentSlot()) return put({ isScheduling: true });
    store.dispatch(setPreOrderFilter(null));
    put({ isLoading: true, isSlotMissed: false });
    void wishFor('slot', null);
    void load();
  },

  /**
   * Takes the outlet's slot for the time that Home is narrowed to. `listMode` is what its list was for. Resolves
   * to whether there is one.
   */
  async takeFromHome(at: At, listMode: OrderingType | undefined): Promise<boolean> {
    const slot = await findSlotOfHome(at, listMode);
    if (at.signal.aborted) return false;
    put({ isSlotMissed: slot === null });
    if (slot) void wishFor('slot', slot);
    return Boolean(slot);
  },

  /**
   * Nobody orders for a time that has passed. The backend knows, whatever the phone's clock says: it no
   * longer offers the slot, nor takes the cart that has it.
   */
  async dropPassed(at: At): Promise<void> {
    const slot = presentSlot();
    const { cart } = store.getState().cartReducer;
    const ofCart = cart.is_serviceable === false ? chosenSlotOf(cart) : null;
    const chosen = slot?.strDate === undefined ? slot && ofCart : slot;
    if (!chosen || !(await isSlotGone(at, chosen))) return;
    if (at.signal.aborted || !isSameSlot(presentSlot(), slot)) return;
    put({ isSlotMissed: true });
    void wishFor('slot', null);
    void load();
  },
});

/*
 * Runs the check on the real store under a fake clock, one minute before the slot and then at its
 * start.
 */
import { setPreOrderFilter } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';
import type { PreOrderFilter } from '@/core/store/types';

import { dropPassedSlot } from './dropPassedSlot';

afterEach(() => jest.useRealTimers());

// The start decides, not the end: at 19:30 the slot is dropped, though it lasts until 21:30.
test('a chosen time counts until it has come', () => {
  jest.useFakeTimers({ now: new Date('2027-03-05T19:29:00+05:30') });
  const slot: PreOrderFilter = {
    pre_order_start_time: '05/03/2027 19:30 +530',
    pre_order_end_time: '05/03/2027 21:30 +530',
    pre_order_available: true,
  };
  store.dispatch(setPreOrderFilter(slot));
  dropPassedSlot();
  expect(store.getState().filterReducer.preOrderFilter).toEqual(slot);
  jest.setSystemTime(new Date('2027-03-05T19:30:00+05:30'));
  dropPassedSlot();
  expect(store.getState().filterReducer.preOrderFilter).toBeNull();
});

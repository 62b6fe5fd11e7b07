/*
 * Puts a chosen slot in the store, lets the backend answer in three ways, and looks at what is
 * left. Only an answer that lacks the slot clears it; a failed request leaves it.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setPreOrderFilter } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';
import type { PreOrderFilter } from '@/core/store/types';

import { dropPassedSlot } from './dropPassedSlot';

const slot: PreOrderFilter = {
  pre_order_start_time: '05/03/2027 19:30 +530',
  pre_order_end_time: '05/03/2027 21:30 +530',
  pre_order_available: true,
};
/**
 * The day and "07:30 PM" together make the start time of `slot`, which is what gets compared.
 */
const offering = (...ids: string[]): Answer => {
  const slots = ids.map((id) => ({ id, active: true }));
  return { status: 200, body: [{ id: 'March 05 (Friday)', time_slots: slots }] };
};

afterEach(() => jest.useRealTimers());

// The phone's clock says that it is half an hour later.
test.each<[string, Answer, PreOrderFilter | null]>([
  ['is still offered', offering('07:30 PM', '08:00 PM'), slot],
  ['has passed', offering('08:00 PM'), null],
  ['nobody can tell of', { status: 500 }, slot],
])('a chosen time that %s', async (_, answer, left) => {
  jest.useFakeTimers({ now: new Date('2027-03-05T20:00:00+05:30') });
  answerRequests(() => answer);
  store.dispatch(setPreOrderFilter(slot));
  dropPassedSlot();
  // `dropPassedSlot` returns no promise to await, so time is moved on until its import, request
  // and dispatch are done.
  await jest.advanceTimersByTimeAsync(10);
  expect(store.getState().filterReducer.preOrderFilter).toEqual(left);
});
